import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, type NodeProps, prefab, type Slot } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Heading, Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Costs } from '../../../kit/things/costs';
import { RuleButton, Window } from '../../../kit/window';
import { UpgradeFooter } from '../buildings/footer';
import type { city_campattr_unit } from '../camp/city_campattr_unit';
import attribute from '../camp/city_campattr_unit.prefab';
import { city_tong_sys } from './city_tong_sys';
import painting from './city_tong_unit.prefab';

const SCENE = { width: 688, height: 340 };

interface StepProps extends Pick<NodeProps, 'x' | 'frame'> {
  node: Slot<Node>;
  rank: Slot<Label>;
  attributes: Slot<ScrollView<city_campattr_unit>>;
  special: Slot<Label>;
}

/** What a painting gives at a level. */
const Step = ({ node, rank, attributes, special, ...place }: StepProps) => (
  <node node={node} width={288} height={174} y={146} {...place}>
    <label bind={rank} top={10} centerX={0} {...look.value} />
    <List bind={attributes} item={attribute} width={212} height={76} top={46} left={24} />
    <node frame="rule" width={250} height={12} y={-40} />
    <label bind={special} bottom={10} left={24} {...look.value} fontSize={22} color="#b92d24" />
  </node>
);

const BUTTON = { width: 234, height: 88 };

export default prefab(city_tong_sys, ui => (
  <Window view={ui} title="画院" corner={<RuleButton click={ui.didClickRule} />}>
    <FramedScene
      picture="scene/paintings"
      {...SCENE}
      top={12}
      centerX={0}
      front={<List bind={ui.vwTopTong} item={painting} horizontal spacing={4} width={680} height={290} bottom={14} />}
    />
    <Panel top={366} bottom={200} centerX={0}>
      <node width={696} height={618} centerX={0} centerY={0}>
        <Heading text="画卷属性" width={616} top={20} />
        <Step
          node={ui.ndAttrLeft}
          frame="panel-well"
          x={-183}
          rank={ui.txtLeftRankName}
          attributes={ui.vwLeftAttr}
          special={ui.txtLeftSpe}
        />
        <node node={ui.ndBotArrow} frame="arrow-next" y={146} />
        <Step
          node={ui.ndAttrRight}
          frame="panel-gain"
          x={183}
          rank={ui.txtRightRankName}
          attributes={ui.vwRightAttr}
          special={ui.txtRigthSpe}
        />
        <Costs bind={ui.cost} named width={300} y={24} />
        <layout type="horizontal" spacingX={22} y={-56}>
          <TextButton node={ui.ndUseBtn} role="silk" text="启用" {...BUTTON} click={ui.didClickUsePaint} />
          <TextButton node={ui.ndUpBtn} role="jade" text="提升" {...BUTTON} click={ui.didClickUpPaint} />
        </layout>
        <label bind={ui.txtNotOpen} y={-56} {...look.note} fontSize={26} />
        <Heading text="画卷总加成" y={-150} />
        <node frame="panel-well" width={656} height={96} bottom={16} centerX={0}>
          <List bind={ui.vwBotAllAttr} item={attribute} columns={3} width={640} top={10} bottom={8} centerX={4} />
        </node>
      </node>
    </Panel>
    <UpgradeFooter ui={ui} />
  </Window>
));
