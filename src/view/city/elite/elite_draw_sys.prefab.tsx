import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Panel, Plate } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { NamedCosts } from '../../../kit/things/costs';
import { CornerText, Window } from '../../../kit/window';
import { CampLeaf } from './camp_pieces';
import { CAMPS } from './camps';
import { elite_draw_sys } from './elite_draw_sys';

const OTHER = { width: 324, height: 140, bottom: 18 };
const LEAVES = { left: 10, step: 167 };

export default prefab(elite_draw_sys, ui => (
  <Window view={ui} title="精英招募" corner={<CornerText label={ui.txtItemCount} width={184} />}>
    <FramedScene picture="scene/elite-hall" width={684} height={760} top={12} centerX={0}>
      <Plate text="选择阵营，招募麾下名将" fontSize={27} width={410} height={58} bottom={684} centerX={0} />
      {CAMPS.map((_camp, place) => (
        <CampLeaf bind={ui.leaves[place]} camp={place} left={LEAVES.left + place * LEAVES.step} bottom={4} />
      ))}
    </FramedScene>
    <Panel top={786} bottom={12} centerX={0}>
      <NamedCosts bind={ui.cost} top={26} centerX={0} />
      <TextButton role="main" text="招募" width={340} top={78} centerX={0} click={ui.didClickDraw} />
      <node frame="row" left={18} {...OTHER}>
        <label {...look.note} fontSize={22} top={12} centerX={0} string="用精英积分换取武将" />
        <TextButton
          role="jade"
          text="积分兑换"
          width={220}
          height={78}
          bottom={12}
          centerX={0}
          click={ui.didClickExChange}
        />
      </node>
      <node frame="row" right={18} {...OTHER}>
        <label {...look.note} fontSize={22} top={12} centerX={0} string="以闲置武将换取所需" />
        <TextButton
          role="jade"
          text="武将置换"
          width={220}
          height={78}
          bottom={12}
          centerX={0}
          click={ui.didClickChange}
        />
      </node>
    </Panel>
  </Window>
));
