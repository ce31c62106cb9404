/*
 * Runs the window for chat, mail and friends. `didClickTag` is the hub: it shows the nodes of a
 * tab and refills the shared bar, whose clicks then choose a channel or a friend view. Events of
 * the store redraw lines or mails, but only while their tab is chosen. What the player writes
 * passes the rules, the rest between lines and the check of the text before it is sent.
 */
import { SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setting } from '../../../tables/setting';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';
import { CALLS } from '../friends/badges';
import { UNREAD } from './badges';
import { CHANNELS, readLines, speechRefusal, WORLD } from './chat_channels';
import type { common_chat_unit } from './common_chat_unit';
import type { mail_box } from './mail_box';
import type { writing_bar } from './writing_bar';

/** Tabs, from 1. */
const [CHAT, MAIL, FRIENDS] = [1, 2, 3];
/** Red points of the parts below them. */
const CHAT_BADGES = [0, UNREAD.legion, UNREAD.abroad];
/**
 * This list and the next two belong together by place; 0 means no red point.
 */
const FRIEND_BADGES = [CALLS.talks, 0, CALLS.requests];
const FRIEND_VIEWS: readonly string[] = ['friend_list_sys', 'friend_add_sys', 'friend_apply_sys'];
const FRIEND_NAMES = [1002068, 1002069, 1002070];
const [MAIL_TIP, TOO_FAST] = [1001232, 1001445];

/** So many lines fit in. */
const LINES_IN_SIGHT = 8;
/**
 * Seconds until the list scrolls, after it was given its lines.
 */
const SCROLL_DELAY = 0.1;
/** Seconds between two lines of the player. */
const REST = 3;

/** Chat, mail and friends. */
export class common_email_sys extends view_base {
  /** Each covers its tab while that is chosen. */
  covers!: Node[];
  /**
   * Shared by chat and friends; hidden for mails.
   */
  parts!: common_button_unit;
  /** Below mails and friends. */
  ndPanel!: Node;
  ndChat!: Node;
  svLines!: ScrollView<common_chat_unit>;
  ndSilence!: Node;
  writing!: writing_bar;
  mails!: mail_box;
  lbMailTip!: Label;
  private tab = CHAT;
  /** Where the player reads and writes: a key of `CHANNELS`. */
  private channel = WORLD;
  /**
   * Name of the friend view that stands open, kept so that it can be closed.
   */
  private friendView = '';
  /**
   * True from a sent line until `REST` is over; a pending check does not set it.
   */
  private isResting = false;

  private readonly endRest = () => {
    this.isResting = false;
  };
  private readonly showLatest = () => this.svLines.scrollToBottom();

  /**
   * `chooseNum` counts from 0 but tabs from 1, so 1 opens the mails. `underId` matters only once
   * the chat is shown.
   */
  override initData({ chooseNum = 0, underId = WORLD }: { chooseNum?: number; underId?: number } = {}): void {
    this.tab = chooseNum + 1;
    this.channel = underId;
  }

  override initWidget(): void {
    this.followState(() => this.showMails(), 'MsgMailUpdate', 'MsgMailListRsp');
    this.followState(
      () => this.showLines(),
      'MsgWorldChatUpdate',
      'MsgLoginWorldChat',
      'MsgAMLogin',
      'MsgAMUpdate',
      'MsgAMSystemUpdate',
    );
    this.lbMailTip.string = i18n(MAIL_TIP);
    // Draws the first tab by the same path as a click; here the number is no string, hence
    // `Number` there.
    this.didClickTag(undefined, this.tab);
  }

  /**
   * The friend view was opened through `ViewMgr`, so it would not go away with this one.
   */
  override onDestroy(): void {
    super.onDestroy();
    this.closeFriends();
  }

  didClickTag(_event: unknown, number: unknown): void {
    this.tab = Number(number);
    const { tab, parts } = this;
    this.covers.forEach((cover, place) => {
      cover.active = place === tab - 1;
    });
    // Must come before the new tab is filled, or a friend view would go on covering it.
    this.closeFriends();
    this.ndPanel.active = tab !== CHAT;
    this.ndChat.active = tab === CHAT;
    this.mails.node.active = tab === MAIL;
    parts.node.active = tab !== MAIL;
    if (tab === CHAT) this.fillChannels();
    else if (tab === FRIENDS) this.fillFriends();
    // the bar would still choose what it was given last
    else parts.setData({ list: [], click() {} });
    // Safe for each tab, since `showMails` checks which one is chosen.
    this.showMails();
  }

  private showMails(): void {
    if (this.tab === MAIL) this.mails.show();
  }

  // ---- friends

  private fillFriends(): void {
    const click = (part: number) => this.showFriends(FRIEND_VIEWS[part - 1]);
    this.parts.setData({ list: FRIEND_NAMES.map(name => i18n(name)), point: FRIEND_BADGES, click });
  }

  /** They stand over this view, which can still be used. */
  private showFriends(view: string): void {
    this.closeFriends();
    this.friendView = view;
    kivra.ViewMgr.showUI(view, null, 0, undefined, true);
  }

  private closeFriends(): void {
    if (this.friendView) kivra.ViewMgr.closeUI(this.friendView);
    this.friendView = '';
  }

  // ---- reading

  private fillChannels(): void {
    this.parts.setData({
      list: setting(SETTING.channelNames, []).map(name => i18n(Number(name))),
      point: CHAT_BADGES,
      select: this.channel,
      // Answers whether the part may be entered; a refusal leaves `channel` as it was.
      boolClick: number => this.mayEnter(number),
      click: number => {
        this.channel = number;
        this.showLines();
      },
    });
  }

  /**
   * Tells the reason itself. The way back to the world cannot go round in circles, because the
   * world is never closed.
   */
  private mayEnter(number: number): boolean {
    const reason = CHANNELS[number].closed();
    if (!reason) return true;
    tell(reason);
    // where the player cannot be, the player does not write either
    if (number === this.channel) this.parts.didClickBtn(WORLD);
    return false;
  }

  /** Lines out of sight stay unread. */
  private showLines(): void {
    // Also reached by events of the store, whatever tab is chosen.
    if (this.tab !== CHAT) return;
    const channel = CHANNELS[this.channel];
    // the player has just left the legion
    if (channel.closed()) {
      this.parts.didClickBtn(WORLD);
      return;
    }
    // Marks the lines as read, so it has to stay behind both checks above.
    const lines = readLines(channel);
    // `toReversed` makes a copy; the stored list keeps its order.
    this.svLines.showItem(lines.toReversed());
    this.ndSilence.active = !lines.length;
    // Eight lines need no scrolling, the ninth does.
    if (lines.length > LINES_IN_SIGHT) this.scheduleOnce(this.showLatest, SCROLL_DELAY);
  }

  // ---- writing

  dickChatSend(): void {
    const { writing, isResting } = this;
    const text = writing.read();
    if (!text) return;
    const place = CHANNELS[this.channel];
    const refusal = speechRefusal(place, text);
    // A forbidden text is wiped, while one that merely came too fast stays to be sent again. If
    // both hold, the refusal is what gets told.
    if (refusal) writing.clear();
    if (refusal || isResting) tell(refusal || TOO_FAST);
    else writing.check(text, place.channel ?? 0, () => this.send(text, place.channel));
  }

  /**
   * Runs after the check, with the text and channel from the moment of the click, so a change of
   * channel in between does not redirect the line.
   */
  private send(msg: string, channel?: number): void {
    const { Net, DataMgr } = kivra;
    const chat = DataMgr.getDataInst('Chat');
    // The rest begins with the request and does not wait for an answer.
    this.isResting = true;
    this.scheduleOnce(this.endRest, REST);
    if (channel) {
      chat.setWorldTime();
      Net.request(Proto_MAP.Chat.MsgSendWorldChatReq, { channel, msg });
    } else {
      // Without a channel number the line is for the legion, which has its own request.
      chat.setCurveTime();
      Net.request(Proto_MAP.Chat.MsgSendAMReq, { msg });
    }
  }
}

register(common_email_sys);
