/*
 * Draws the bracket smaller, on a panel, with arrows instead of tabs. It binds no look buttons and
 * no champion's plate, slots that `city_duel7_unit` allows to be missing. The `data` of an arrow
 * is the step by which `didClickUnderTag` changes the group.
 */
import { prefab } from '../../../engine';
import { MiniButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { Bracket, type Measures } from './bracket';
import { city_duel7_unit } from './city_duel7_unit';

const MEASURES: Measures = {
  width: 548,
  height: 768,
  top: 58,
  pitch: 80,
  margin: 18,
  plate: { width: 146, height: 64 },
  columns: [163, 188, 215, 242, 274],
  final: 140,
};
/**
 * Placed from the middle of the panel, unlike what stands inside `Bracket`.
 */
const ARROW = { width: 72, height: 72, y: -332 };

/** The same bracket in a popup, to choose one of the players. */
export default prefab(city_duel7_unit, ui => (
  <node frame="panel-lacquer" width={MEASURES.width} height={MEASURES.height}>
    <Bracket ui={ui} measures={MEASURES}>
      <node frame="tourney-ding" scale={0.44} x={MEASURES.width / 2} y={-112} />
    </Bracket>
    <label bind={ui.txtUnderButton} {...look.plate} fontSize={28} y={-332} />
    <MiniButton node={ui.leftButton} text="‹" {...ARROW} x={-124} data={-1} click={ui.didClickUnderTag} />
    <MiniButton node={ui.rightButton} text="›" {...ARROW} x={124} data={1} click={ui.didClickUnderTag} />
  </node>
));
