/*
 * Lays out the social window: three tabs on top, and below them the chat, the bar of parts and the
 * mails, all in the same space. Chat and mails start inactive, and the view's `didClickTag`
 * decides which of them is seen. The friends have no nodes here, as their lists are views of their
 * own.
 */
import { BUTTON } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Button, type Label, prefab, ref, type Slot, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { TAB_HEIGHT, TabFaces, tabWidth } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { PartBar } from '../../common/pages/part_bar';
import { CALLS } from '../friends/badges';
import { UNREAD } from './badges';
import line from './common_chat_unit.prefab';
import { common_email_sys } from './common_email_sys';
import type { common_email_unit } from './common_email_unit';
import letter from './common_email_unit.prefab';
import { mail_box } from './mail_box';
import { Ground, lines, Writing } from './writing';

/**
 * The order is fixed by the view: the place plus 1 is the tab number, so chat, mail and friends
 * must stay 1, 2 and 3.
 */
const TABS = [
  { text: '聊天', icon: 'icon-chat', badge: UNREAD.all },
  { text: '邮件', icon: 'icon-mail', badge: BUTTON.mail },
  { text: '好友', icon: 'ico-friend', badge: CALLS.all },
];
/** What the buttons for several mails have in common. */
const several = { width: 148, height: 76, bottom: 28, active: false };

/**
 * `bind` gives the view the `mail_box`, through which it shows and hides this whole part; `tip` is
 * filled by the view itself.
 */
const Mails = ({ bind, tip }: { bind: Slot<mail_box>; tip: Slot<Label> }) => {
  // The same refs go to `mail_box` and to the nodes below, which is how the component gets hold of
  // them.
  const [list, empty] = [ref<ScrollView<common_email_unit>>(), ref()];
  // Both buttons start hidden through `several`. Centred at 240 to either side and 148 wide, they
  // begin 166 from the middle, while the tip of 290 reaches only 145, so the three never touch.
  const [claimAll, clear] = [ref<Button>(), ref<Button>()];
  // The list ends 112 above the bottom, 8 more than the upper edge of the buttons at 28 + 76 =
  // 104.
  return (
    <node {...full} active={false}>
      {use(mail_box, { bind, svMails: list, ndEmpty: empty, btnClaimAll: claimAll, btnClear: clear })}
      <List bind={list} item={letter} maxRefreshCount={12} width={652} spacing={8} top={114} bottom={112} centerX={0} />
      <Empty node={empty} picture="goose" text="暂无书信" />
      <TextButton bind={clear} text="清除" role="silk" centerX={-240} {...several} />
      <label
        bind={tip}
        {...look.accent}
        width={290}
        height={36}
        overflow="shrink"
        align="center"
        centerX={0}
        bottom={48}
      />
      <TextButton bind={claimAll} text="全收" role="jade" centerX={240} {...several} />
    </node>
  );
};

/**
 * Each button carries its tab number as a string in `data`, which `didClickTag` turns back into a
 * number. The bar of parts serves both chat and friends and is filled anew at each change of tab.
 */
export default prefab(common_email_sys, ui => (
  <Window view={ui} title="社交">
    <layout type="horizontal" spacingX={4} left={12} top={10}>
      {TABS.map(({ text, icon, badge }, place) => (
        <button
          width={tabWidth(TABS.length)}
          height={TAB_HEIGHT}
          zoom={1}
          data={String(place + 1)}
          click={ui.didClickTag}
        >
          <TabFaces parts={{ ndSelect: ui.covers[place] }} text={text} icon={icon} />
          <Badge id={badge} />
        </button>
      ))}
    </layout>
    <Ground node={ui.ndPanel} top={84} bottom={16} />
    <node node={ui.ndChat} {...full} active={false}>
      <Ground top={84} />
      <List bind={ui.svLines} item={line} {...lines} top={204} />
      <Empty node={ui.ndSilence} picture="goose" text="此处尚无人发言" active={false} />
      <Writing bind={ui.writing} send={ui.dickChatSend} />
    </node>
    <PartBar bind={ui.parts} top={108} centerX={0} />
    <Mails bind={ui.mails} tip={ui.lbMailTip} />
  </Window>
));
