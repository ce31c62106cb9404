/*
 * Draws the bracket of the final at full size, with the champion's plate, a look button at each
 * meeting and tabs for the groups. `city_duel7_unit` fills it and is told of the taps.
 */
import { prefab } from '../../../engine';
import { Filter } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { Bracket, type Measures, meetings } from './bracket';
import { city_duel7_unit } from './city_duel7_unit';

/**
 * The last column is half of the width, 360 of 720: there both sides meet.
 */
const MEASURES: Measures = {
  width: 720,
  height: 1280,
  top: 396,
  pitch: 84,
  margin: 12,
  plate: { width: 180, height: 66 },
  columns: [190, 224, 262, 308, 360],
  final: 606,
};
/**
 * One match at once, the first of its round: names are built like those of `matchesOf`.
 */
const FINAL = '1_1';
/** From the final up to the champion. */
const TRUNK = [
  { width: 14, color: '#7a3a12' },
  { width: 8, color: '#ffc23c' },
  { width: 2, color: '#fff6c8' },
];

/**
 * Anchored at the upper left corner, so y is negative inside. The class finds a button's match by
 * its `name` and swaps the frame of its sprite once there are battles to see.
 */
export default prefab(city_duel7_unit, ui => (
  <node width={MEASURES.width} height={MEASURES.height} anchor={[0, 1]}>
    <Bracket ui={ui} measures={MEASURES}>
      {TRUNK.map(({ width, color }) => (
        <fill width={width} height={116} x={MEASURES.width / 2} y={-546} color={color} />
      ))}
      <node frame="tourney-ding" scale={0.81} x={MEASURES.width / 2} y={-361} />
      <node frame="plate" width={206} height={58} x={MEASURES.width / 2} y={-467}>
        <label
          bind={ui.txtFirstName}
          left={24}
          right={24}
          height={36}
          centerY={1}
          align="center"
          overflow="shrink"
          {...look.accent}
        />
      </node>
      <node node={ui.ndShowBttle}>
        {meetings(MEASURES).map(({ name, x, y }) => {
          // Only the picture grows for the final; the button stays 72 wide and high.
          const size = name === FINAL ? 60 : 52;
          return (
            <button name={name} x={x} y={y} width={72} height={72}>
              <sprite frame="tourney-match-off" sizeMode="custom" width={size} height={size} />
            </button>
          );
        })}
      </node>
    </Bracket>
    <Filter
      bind={ui.ndButton}
      tabs={['天组', '地组', '人组']}
      choose={ui.didClickGroup}
      width={460}
      top={1057}
      left={130}
    />
  </node>
));
