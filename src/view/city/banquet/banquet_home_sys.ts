/*
 * Shows the banquets from the store and, once one is chosen, its seats, guests, toasts and
 * remaining time. The list is asked for at the start, every few seconds and after a guest
 * response; the answer goes through the store to `showBanquets`, which rebuilds the rows. A row
 * calls back into `choose`, which sets `banquet`, the state that the click handlers and the
 * countdown depend on. Joining goes through the hero picker and back into `send`, while the host
 * can post an invitation to the chat instead.
 */
import type { Banquet, Slices } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { refuse, tell } from '../../../helpers/tell';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { getCountDownByTimeStamp } from '../../../helpers/time';
import type { Barrage } from '../../../kit/effects/barrage';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { banquet_home_unit } from './banquet_home_unit';
import type { banquet_peo_unit } from './banquet_peo_unit';
import { guestsOf, isJoined, SMALL, timeLeft, titleOf, toastsAt } from './banquet_texts';
import type { banquet_txt_unit } from './banquet_txt_unit';
import { showPromise } from './promise';

const TEXT = { prestige: 1002340, seated: 1002347, full: 1002348, joined: 1002349, over: 1001666 };
const INVITATION = { small: 1002352, grand: 1002353, sent: 1002351, tooSoon: 1002354 };
const WORLD = 1;
/** Seconds between two looks at what is held, and between two invitations. */
const [POLL, PAUSE] = [5, 10];

/** Banquets that are held now, or the one that the player looks at. */
export class banquet_home_sys extends view_base {
  txtPres!: Label;
  vwHomeAll!: ScrollView<banquet_home_unit>;
  ndHomeBase!: Node;

  ndHomeEnter!: Node;
  ndNormalBan!: Node;
  ndHighBan!: Node;
  /** Seats at each kind of banquet, in the order in which guests take them. */
  ndNorAddPeo: banquet_peo_unit[] = [];
  ndHighAddPeo: banquet_peo_unit[] = [];
  txtBanquetName!: Label;
  txtLeftTime!: Label;
  toasts!: Barrage<string>;
  vwBanquetLog!: ScrollView<banquet_txt_unit>;
  ndNoLog!: Node;
  ndShareBtn!: Node;
  ndSendBtn!: Node;

  /**
   * Compared with the `key` of a banquet, not with a hero's uid. It serves one list and is then
   * cleared.
   */
  private uid: number | undefined;
  /** Whether the last list has opened a banquet by itself. */
  private isLed = false;
  /**
   * The row last chosen, kept so that its light can be put out when another is chosen.
   */
  private row: banquet_home_unit | undefined;
  /**
   * Undefined while the list is in front.
   */
  private banquet: Banquet.Banquet | undefined;
  private untilPoll = POLL;
  /**
   * Seconds until the next invitation may go out; 0 means now.
   */
  private untilShare = 0;

  override initData({ uid }: { uid?: number } = {}): void {
    this.uid = uid;
  }

  override initWidget(): void {
    this.followState(() => this.showPrestige(), 'MsgRoleAttrUpdate');
    this.addStateLister(() => this.showBanquets(), 'MsgBanquetInfoRsp');
    this.addStateLister((result: Banquet.MsgUpdataBanquetRsp) => this.showResult(result), 'MsgUpdataBanquetRsp');
    this.showPrestige();
    // whoever was invited waits for what is true now
    if (!this.uid) this.showBanquets();
    askForBanquets();
  }

  /**
   * `untilShare` stops at exactly 0, because `didClickShareBtn` tests it for truth and a negative
   * rest would still refuse.
   */
  override update(dt: number): void {
    super.update(dt);
    this.untilShare = Math.max(0, this.untilShare - dt);
    this.untilPoll -= dt;
    if (this.untilPoll <= 0) {
      this.untilPoll = POLL;
      askForBanquets();
    }
    if (this.banquet) this.txtLeftTime.string = timeLeft(this.banquet.times);
  }

  private showPrestige(): void {
    const { prestige = 0 } = kivra.NewStore.getData('roleInfo').roleData ?? {};
    this.txtPres.string = i18n(TEXT.prestige, formatNumToBig(prestige, 1));
  }

  /**
   * With uid 7 and keys 5 and 7, `invited` is 1 and the second row opens itself. Clearing `uid`
   * right after the search keeps the next poll from opening the banquet again; `findIndex` then
   * gives -1 and `isLed` turns false.
   */
  private showBanquets(): void {
    const { list = [] }: Slices['Banquet'] = kivra.NewStore.getData('Banquet');
    const invited = list.findIndex(({ key }) => key === this.uid);
    this.uid = undefined;
    this.isLed = invited >= 0;
    const entries = list.map((banData, place) => ({
      banData,
      clickNow: place === invited,
      clickBack: (row: banquet_home_unit) => this.choose(row),
    }));
    this.vwHomeAll.showItem(entries, this.isLed ? invited : undefined);
  }

  // ---- one banquet

  private choose(row: banquet_home_unit): void {
    // The list may have been rebuilt since the last choice, so the old row is touched only while
    // it is still valid.
    if (this.row !== row && this.row?.isValid) this.row.setLight(false);
    this.row = row;
    const { banData } = row;
    this.banquet = banData;
    this.ndHomeBase.active = false;
    this.ndHomeEnter.active = true;
    this.txtBanquetName.string = titleOf(banData);
    this.txtLeftTime.string = timeLeft(banData.times);
    this.ndNormalBan.active = banData.type === SMALL;
    this.ndHighBan.active = banData.type !== SMALL;
    // The host sees the button to invite, and whoever else looks sees the one to join.
    this.ndShareBtn.active = banData.roleId === RoleId;
    this.ndSendBtn.active = banData.roleId !== RoleId;
    this.showGuests(banData);
    this.toasts.clear();
    this.toasts.showBarrageList(toastsAt(banData));
  }

  private showGuests(banquet: Banquet.Banquet): void {
    const guests = guestsOf(banquet);
    const seats = banquet.type === SMALL ? this.ndNorAddPeo : this.ndHighAddPeo;
    // Runs over the seats, not the guests, so that seats left from another banquet are emptied.
    // With 2 guests and 4 seats, places 2 and 3 get undefined.
    seats.forEach((seat, place) => {
      seat.setData(guests[place]);
    });
    this.ndNoLog.active = !guests.length;
    this.vwBanquetLog.showItem(guests);
  }

  didClickLeave(): void {
    this.banquet = undefined;
    this.ndHomeEnter.active = false;
    this.ndHomeBase.active = true;
    // After a banquet that opened itself the list is built once more, this time with nothing to
    // open, as `uid` is already gone.
    if (this.isLed) this.showBanquets();
  }

  didClickLog(): void {
    kivra.ViewMgr.showUI('banquet_log_sys');
  }

  // ---- guests

  didClickSend(): void {
    const { banquet } = this;
    if (!banquet || !this.maySend(banquet)) return;
    kivra.ViewMgr.showUI('banquet_up_sys', null, 0, {
      banData: banquet,
      // Holds on to the banquet from the moment of the click, so the hero goes there whatever
      // `this.banquet` is by then.
      clickBack: (uid: number) => this.send(banquet, uid),
    });
  }

  /** Tells the player why not. */
  private maySend(banquet: Banquet.Banquet): boolean {
    // Without a table row `num` is 0 and the banquet counts as full, since 0 guests >= 0.
    const { num = 0 } = Config('banquet')?.[banquet.type] ?? {};
    const isFull = guestsOf(banquet).length >= num;
    const isOver = !getCountDownByTimeStamp(banquet.times);
    // The first reason that applies is the one told: full, then over, then already joined. 0
    // stands for no refusal.
    const refusal = isFull ? TEXT.full : isOver ? TEXT.over : isJoined(banquet) ? TEXT.joined : 0;
    if (refusal) tell(refusal);
    return !refusal;
  }

  private send(banquet: Banquet.Banquet, uid: number): void {
    // Time passes while the picker is open: this view may be gone, or the banquet over, so the
    // check from `didClickSend` is made again before the request.
    if (!this.isValid || !this.maySend(banquet)) return;
    kivra.ViewMgr.closeUI('banquet_up_sys');
    this.didClickLeave();
    kivra.Net.request(Proto_MAP.Banquet.MsgUpdataBanquetReq, { key: banquet.key, uid });
  }

  private showResult(result: Banquet.MsgUpdataBanquetRsp): void {
    if (result.list?.length) tell(TEXT.seated);
    showPromise(result);
    // Brings the new guest into the list now, without waiting for the next poll.
    askForBanquets();
  }

  // ---- the host

  didClickShareBtn(): void {
    const { banquet } = this;
    if (!banquet) return;
    if (this.untilShare) {
      tell(INVITATION.tooSoon);
      return;
    }
    // The wait starts before the text is checked, so clicks during the check are refused, and a
    // text that fails costs the 10 seconds too.
    this.untilShare = PAUSE;
    const { key, type } = banquet;
    const msg = i18n(type === SMALL ? INVITATION.small : INVITATION.grand);
    // `key` and `msg` were taken before the call, so the invitation names the right banquet even
    // if the player has left it when the answer comes. The inner `msg` is renamed to `reason` to
    // keep the outer one in reach.
    kivra.SdkMgr.checkComments(msg, WORLD, ({ result, msg: reason = '' }) => {
      if (!result) {
        refuse(reason);
        return;
      }
      tell(INVITATION.sent);
      kivra.Net.request(Proto_MAP.Chat.MsgSendWorldChatReq, { channel: WORLD, key, msg });
    });
  }
}

/**
 * Stands below the class as a constant, which works because it is called from methods that run
 * after the module has loaded.
 */
const askForBanquets = () => kivra.Net.request(Proto_MAP.Banquet.MsgBanquetInfoReq);

register(banquet_home_sys);
