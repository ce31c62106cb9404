import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { Bracket, type Measures } from './bracket';
import { city_duel7_unit } from './city_duel7_unit';

const MEASURES: Measures = {
  ...{ width: 548, height: 768, top: 58, pitch: 80, margin: 18 },
  plate: { width: 146, height: 64 },
  columns: [163, 188, 215, 242, 274],
  final: 140,
};
const ARROW = 124;

/** The same bracket in a popup, to choose one of the players. */
export default prefab(city_duel7_unit, ui => (
  <node frame="panel-lacquer" width={MEASURES.width} height={MEASURES.height}>
    <Bracket ui={ui} measures={MEASURES}>
      <node frame="tourney-ding" scale={0.38} x={MEASURES.width / 2} y={-108} />
    </Bracket>
    <label bind={ui.txtUnderButton} {...look.tabOff} y={-332} />
    {[-1, 1].map(step => (
      <button
        node={step < 0 ? ui.leftButton : ui.rightButton}
        frame="btn-mini"
        width={72}
        height={72}
        x={step * ARROW}
        y={-332}
        data={step}
        click={ui.didClickUnderTag}
      >
        <node frame="ico-arrow" scale={[0.6 * step, 0.6]} y={2} />
      </button>
    ))}
  </node>
));
