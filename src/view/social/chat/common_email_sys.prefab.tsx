import type { ScrollView } from '../../../core/list/scroll_view';
import { type Button, type Label, type NodeProps, prefab, ref, type Slot, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Field } from '../../../kit/field';
import { Empty } from '../../../kit/gaps';
import { List } from '../../../kit/list';
import { TAB_HEIGHT, TabFaces, tabWidth } from '../../../kit/tabs';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import { PartBar } from '../../common/pages/part_bar';
import line from './common_chat_unit.prefab';
import { common_email_sys } from './common_email_sys';
import type { common_email_unit } from './common_email_unit';
import letter from './common_email_unit.prefab';
import { mail_box } from './mail_box';

const TABS = [
  ['聊天', 'icon-chat'],
  ['邮件', 'icon-mail'],
  ['好友', 'ico-friend'],
];
const full = { left: 0, right: 0, top: 0, bottom: 0 };
const WRITING = 120;
/** Of all buttons for several mails. */
const several = { width: 148, height: 76, bottom: 28, active: false };

const Ground = (props: NodeProps) => (
  <node frame="panel-lacquer" width={696} top={84} centerX={0} {...props}>
    <node frame="wash" left={11} right={11} bottom={11} />
  </node>
);

const Mails = ({ bind, tip }: { bind: Slot<mail_box>; tip: Slot<Label> }) => {
  const [list, empty] = [ref<ScrollView<common_email_unit>>(), ref()];
  const [claimAll, clear] = [ref<Button>(), ref<Button>()];
  return (
    <node {...full} active={false}>
      {use(mail_box, { bind, svMails: list, ndEmpty: empty, btnClaimAll: claimAll, btnClear: clear })}
      <List bind={list} item={letter} enterAnim={false} width={652} spacing={8} top={114} bottom={112} centerX={0} />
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

export default prefab(common_email_sys, ui => (
  <Window view={ui} title="社交">
    <layout type="horizontal" spacingX={4} left={12} top={10}>
      {TABS.map(([text, icon], place) => (
        <button
          width={tabWidth(TABS.length)}
          height={TAB_HEIGHT}
          zoom={1}
          data={String(place + 1)}
          click={ui.didClickTag}
        >
          <TabFaces parts={{ ndSelect: ui.covers[place] }} text={text} icon={icon} />
        </button>
      ))}
    </layout>
    <Ground node={ui.ndPanel} bottom={16} />
    <node node={ui.ndChat} {...full} active={false}>
      <Ground bottom={WRITING + 8} />
      <List
        bind={ui.svLines}
        item={line}
        enterAnim={false}
        reversed
        width={644}
        spacing={18}
        top={204}
        bottom={WRITING + 20}
        centerX={0}
      />
      <Empty node={ui.ndSilence} picture="goose" text="此处尚无人发言" active={false} />
      <sprite frame="nav" type="tiled" left={0} right={0} bottom={0} height={WRITING}>
        <Field bind={ui.edText} maxLength={100} left={18} bottom={18} width={500} height={78} />
        <TextButton text="发送" right={14} bottom={13} width={176} click={ui.dickChatSend} />
      </sprite>
    </node>
    <PartBar bind={ui.parts} top={108} centerX={0} />
    <Mails bind={ui.mails} tip={ui.lbMailTip} />
  </Window>
));
