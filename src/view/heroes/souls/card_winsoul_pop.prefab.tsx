/*
 * Lays out the popup for one soul: the showcase, the base attributes with the one that comes at a
 * later level, the random attributes, and four buttons for taking off, changing, raising and
 * refining. `card_winsoul_pop` fills the bound parts and hides the buttons and the note when the
 * soul is only looked at.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Showcase } from '../../../kit/things/showcase';
import { Attributes } from '../../../kit/values/attributes';
import { RandomBoard } from '../refining/random_board';
import { card_winsoul_pop } from './card_winsoul_pop';

const WIDTH = 540;
/**
 * Two buttons and the gap of 16 make 540, so the grid of `WIDTH + 1` holds two in a row with 1 to
 * spare.
 */
const BUTTON = { width: 262, height: 84 };

export default prefab(card_winsoul_pop, ui => (
  <Popup view={ui} title="战魂">
    <Showcase bind={ui.showcase} />
    <Heading text="基础属性" width={WIDTH} />
    <Attributes bind={ui.base} role="text" width={WIDTH - 28} />
    <node node={ui.ndLater} width={WIDTH - 40} height={36}>
      <rich bind={ui.rtLater} {...look.body} fontSize={24} left={0} centerY={0} />
    </node>
    <Heading text="随机属性" width={WIDTH} />
    <RandomBoard bind={ui.lines} />
    <label bind={ui.lbNote} {...look.note} fontSize={22} />
    <layout node={ui.ndButtons} type="grid" width={WIDTH + 1} spacingX={16} spacingY={10}>
      <TextButton role="silk" text="卸下" {...BUTTON} click={ui.didClickDownBtn} />
      <TextButton role="silk" text="更换" {...BUTTON} click={ui.didClickChangeBtn} />
      <TextButton role="jade" text="升级" {...BUTTON} click={ui.didClickDevourBtn} />
      <TextButton role="red" text="洗炼" {...BUTTON} click={ui.didClickClearBtn} />
    </layout>
  </Popup>
));
