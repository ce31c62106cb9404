/*
 * Lays out one floor: the storey with its number, who was first there, and the challenge button in
 * its three looks. They share one place, and their order in `buttons` is that of `Chance`, by
 * which `showChance` picks one.
 */
import { prefab } from '../../../engine';
import { look } from '../../../kit/text';
import { FightButtons } from './fight_buttons';
import { mostrank_rank_unit } from './mostrank_rank_unit';

export default prefab(mostrank_rank_unit, ui => (
  <node width={700} height={150}>
    <sprite bind={ui.spStorey} frame="tower-storey" />
    <label bind={ui.lbFloor} x={-190} y={-27} {...look.heading} />
    <fill left={223} width={2} top={76} height={54} color="#c99a55" opacity={170} />
    <label bind={ui.lbName} left={240} top={71} width={214} height={32} overflow="shrink" {...look.value} />
    <label bind={ui.lbNote} left={240} top={103} {...look.note} fontSize={22} />
    <FightButtons nodes={ui.buttons} width={150} height={70} x={183} y={-25} click={ui.didClickBattle} />
  </node>
));
