/*
 * Lays out the camp's window: above, the drill ground with the list of tents before it, below, a
 * panel with what the guests add for everybody. The lists draw one prefab per entry that the
 * script hands them.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel, Plate } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { RuleButton, Window } from '../../../kit/window';
import { Upgrade } from '../buildings/upgrade';
import { city_camp_sys } from './city_camp_sys';
import tent from './city_camp_unit.prefab';
import attribute from './city_campattr_unit.prefab';

const SCENE = { width: 684, height: 720 };
/** Who drills there stands behind the tents. */
const FEET = 190;
/**
 * Three tents of 228 fill the 684 across, and three rows of 174 take 522 of the height.
 */
const TENTS = { width: 684, height: 524 };
/**
 * Those right of the middle are mirrored, so the two halves face opposite ways, and each gets a
 * different `after`.
 */
const SOLDIERS = [-294, -238, -182, 182, 238, 294];

/**
 * The panel begins at 756, 20 below the end of the scene at 16 + 720. Its attribute list stops 204
 * above the bottom, because the upgrade block takes up 14 + 182 = 196 there. `txtEmpty` lies over
 * the list's area, which is free as long as there are no gains to show.
 */
export default prefab(city_camp_sys, ui => (
  <Window view={ui} title="校场" corner={<RuleButton click={ui.didClickRule} />}>
    <FramedScene
      picture="scene/camp"
      {...SCENE}
      top={16}
      centerX={0}
      front={<List bind={ui.vwTank} item={tent} columns={3} {...TENTS} bottom={14} centerX={0} />}
    >
      {SOLDIERS.map((x, place) => (
        <Figure name="recruit" size={0.2} x={x} y={FEET} mirrored={x > 0} after={place * 0.2} />
      ))}
      <Figure name="zhangliao" size={0.23} x={-46} y={FEET} after={0.5} />
      <Figure name="zhaoyun" size={0.23} x={46} y={FEET} mirrored after={0.9} />
    </FramedScene>
    <Panel width={704} top={756} bottom={10} centerX={0}>
      <Plate label={ui.txtTopName} fontSize={28} width={296} height={60} top={-42} centerX={0} />
      <label bind={ui.txtBotDes} top={24} centerX={0} {...look.note} />
      <node width={652} top={62} bottom={204} centerX={0}>
        <List bind={ui.vwBotAttrs} item={attribute} columns={3} spacing={[8, 0]} {...full} />
      </node>
      <label
        bind={ui.txtEmpty}
        top={96}
        centerX={0}
        {...look.note}
        align="center"
        string={'派空闲的武将驻守营帐\n全队都会因此变强'}
      />
      <Upgrade node={ui.ndBotBtn} ui={ui} width={330} bottom={14} centerX={0} />
    </Panel>
  </Window>
));
