/*
 * Lays out one row of the links list: two item cells with a chain between them, the name and
 * stars, the attributes, and a button on the right. The three activation buttons and the raise
 * button lie on the same spot, and mechanism_link_unit turns them on and off so that one at most
 * is seen. All activation buttons lead to the same handler, which itself sorts out whether the
 * link can be made.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { StarRow } from '../../../kit/heroes/heroes';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { Attributes } from '../../../kit/values/attributes';
import { mechanism_link_unit } from './mechanism_link_unit';

/**
 * The place all four buttons share. In a row 664 wide the button starts at 664 - 12 - 146 = 506,
 * which leaves 14 after the attributes, as they end at 240 + 252 = 492.
 */
const BUTTON = { width: 146, height: 80, right: 12, centerY: 0 } as const;
/**
 * The first two activation buttons carry this badge for good; the third has none, and the raise
 * button has its own node so that the script can switch it.
 */
const Light = () => <node frame="badge" right={-6} top={-6} />;

export default prefab(mechanism_link_unit, ui => (
  <node width={664} height={136}>
    <sprite bind={ui.spRow} frame="row" {...full} />
    <ItemCell bind={ui.cells[0]} size={92} left={12} centerY={0} />
    <ItemCell bind={ui.cells[1]} size={92} left={142} centerY={0} />
    <sprite bind={ui.spChain} frame="link-off" left={94} centerY={0} />
    <layout type="horizontal" align="center" spacingX={8} left={246} top={10}>
      <label bind={ui.lbName} {...look.heading} fontSize={26} />
      <StarRow bind={ui.stars} size={26} width={110} />
    </layout>
    <Attributes bind={ui.gains} role="total" columns={2} width={252} left={240} top={50} />
    <TextButton node={ui.ndActivate[0]} text="激活" {...BUTTON} click={ui.didClickActBtn}>
      <Light />
    </TextButton>
    <TextButton node={ui.ndActivate[1]} role="jade" text="激活" {...BUTTON} click={ui.didClickActBtn}>
      <Light />
    </TextButton>
    <TextButton node={ui.ndActivate[2]} role="silk" text="激活" {...BUTTON} click={ui.didClickActBtn} />
    <TextButton node={ui.ndRaise} role="jade" text="提升" {...BUTTON} click={ui.didClickUpBtn}>
      <node node={ui.ndRaiseLight} frame="badge" right={-6} top={-6} />
    </TextButton>
  </node>
));
