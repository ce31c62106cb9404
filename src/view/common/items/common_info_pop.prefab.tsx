/*
 * Lays out the item window from top to bottom: a showcase, two rows of facts, the attributes and
 * the special effect. The optional parts are bound as nodes of their own, so the view can switch
 * off what an item does not have.
 */
import { type Children, type Label, type Node, prefab, type Slot } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Showcase } from '../../../kit/things/showcase';
import { Attributes } from '../../../kit/values/attributes';
import { common_info_pop } from './common_info_pop';

/**
 * Shared by rows, headings and effect text, so their edges line up.
 */
const WIDTH = 540;

interface FactProps {
  node: Slot<Node>;
  icon: string;
  caption: string;
  value: Slot<Label>;
  children?: Children;
}

/**
 * One row with icon, caption and value. The value starts at 194 and is 326 wide, so it ends at
 * 520, 20 short of the right edge; longer text shrinks to fit.
 */
const Fact = ({ node, icon, caption, value, children }: FactProps) => (
  <node node={node} frame="panel-well" width={WIDTH} height={76}>
    <node frame={icon} left={14} centerY={0} width={52} height={52} />
    <label left={80} centerY={0} {...look.note} string={caption} />
    <label
      bind={value}
      left={194}
      centerY={0}
      width={326}
      height={40}
      overflow="shrink"
      {...look.value}
      fontSize={26}
    />
    {children}
  </node>
);

/**
 * The effect's heading and its text are separate nodes, so the view has to switch both.
 */
export default prefab(common_info_pop, ui => (
  <Popup view={ui} title="物品">
    <Showcase bind={ui.showcase} />
    <Fact node={ui.ndWay} icon="ico-way" caption="获取途径" value={ui.txtWay}>
      <TextButton node={ui.ndGo} role="jade" text="前往" width={120} height={64} right={6} click={ui.didClickWay} />
    </Fact>
    <Fact node={ui.ndUse} icon="ico-condition" caption="使用条件" value={ui.txtUse} />
    <Heading node={ui.ndAttr} text="属性" width={WIDTH} />
    <Attributes bind={ui.attributes} />
    <Heading node={ui.ndBuff} text="特效" width={WIDTH} />
    <label bind={ui.txtBuff} {...look.body} fontSize={25} width={WIDTH} align="center" overflow="resize" />
  </Popup>
));
