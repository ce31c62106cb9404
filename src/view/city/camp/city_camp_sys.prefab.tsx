import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel, Plate } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { RuleButton, Window } from '../../../kit/window';
import { Upgrade } from '../buildings/upgrade';
import { city_camp_sys } from './city_camp_sys';
import tent from './city_camp_unit.prefab';
import attribute from './city_campattr_unit.prefab';

const SCENE = { width: 684, height: 720 };
/** Of the tents behind the drill ground. */
const BACKDROP = 186;
const SOLDIERS = [-294, -238, -182, 182, 238, 294];

export default prefab(city_camp_sys, ui => (
  <Window view={ui} title="校场" corner={<RuleButton click={ui.didClickRule} />}>
    <node {...SCENE} top={16} centerX={0}>
      <sprite frame="camp-yard" type="tiled" {...full} />
      <sprite frame="scene/camp" sizeMode="custom" left={0} right={0} top={0} height={BACKDROP} />
      <node top={170} centerX={0} height={0}>
        {SOLDIERS.map((x, place) => (
          <Figure name="recruit" size={0.2} x={x} mirrored={x > 0} after={place * 0.2} />
        ))}
        <Figure name="zhangliao" size={0.23} x={-46} after={0.5} />
        <Figure name="zhaoyun" size={0.23} x={46} mirrored after={0.9} />
      </node>
      <List bind={ui.vwTank} item={tent} columns={3} width={SCENE.width} top={BACKDROP - 4} bottom={14} centerX={0} />
      <node frame="frame-scene" left={-8} right={-8} top={-8} bottom={-8} />
    </node>
    <Panel width={704} top={756} bottom={10} centerX={0}>
      <Plate label={ui.txtTopName} fontSize={28} width={296} height={60} top={-42} centerX={0} />
      <label bind={ui.txtBotDes} top={24} centerX={0} {...look.note} />
      <List
        bind={ui.vwBotAttrs}
        item={attribute}
        columns={3}
        spacing={[8, 0]}
        width={652}
        top={62}
        bottom={204}
        centerX={0}
      />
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
