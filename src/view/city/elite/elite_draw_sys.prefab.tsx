import { type NodeProps, prefab } from '../../../engine';
import { type Click, TextButton } from '../../../kit/button';
import { Panel, Plate } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { NamedCosts } from '../../../kit/things/costs';
import { CornerText, Window } from '../../../kit/window';
import { CampLeaf } from './camp_pieces';
import { CAMPS } from './camps';
import { elite_draw_sys } from './elite_draw_sys';

const LEAVES = { left: 10, step: 167 };

interface OtherWayProps extends Pick<NodeProps, 'left' | 'right'> {
  says: string;
  text: string;
  click: Click;
}

/** How else a hero is to be had. */
const OtherWay = ({ says, text, click, ...place }: OtherWayProps) => (
  <node frame="row" width={324} height={140} bottom={18} {...place}>
    <label {...look.note} fontSize={22} top={12} centerX={0} string={says} />
    <TextButton role="jade" text={text} width={220} height={78} bottom={12} centerX={0} click={click} />
  </node>
);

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
      <OtherWay says="用精英积分换取武将" text="积分兑换" left={18} click={ui.didClickExChange} />
      <OtherWay says="以闲置武将换取所需" text="武将置换" right={18} click={ui.didClickChange} />
    </Panel>
  </Window>
));
