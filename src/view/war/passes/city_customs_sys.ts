/*
 * Shows the page of passes the player has reached and starts the battle for the next one. All of
 * it is derived from riseLv in the RisePassInfo store, the number of passes taken. The window
 * first draws what the store holds, then requests the current state, and each followed message
 * draws the page again.
 */
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { paintingOf } from '../../../helpers/things/figures';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { pass_gate } from './pass_gate';

/** Rows of `i18n`. */
const TEXT = { hint: 1001163, pass: 1001160, next: 1001378, held: 1001379, tooEarly: 1001453 };
/** Passes on a page; each page ends with a post. */
const PAGE = 5;
/** Passes that open the posts. */
const POSTS_FROM = 10;

/**
 * Shared with city_customs2_sys, so both windows redraw on the same messages.
 */
export const passEvents = ['MsgRisePassInfoRsp', 'MsgRisePassBattleRsp', 'MsgOwnPassListRsp'] as const;

/** One pass after the other, up the road. */
export class city_customs_sys extends view_base {
  txtTitle!: Label;
  txtTips!: Label;
  /** From below to above. */
  ndPass!: pass_gate[];
  /** The player, before each of them. */
  spPlayers!: Sprite[];

  override initWidget(): void {
    this.followState(() => this.showPage(), ...passEvents);
    this.txtTips.string = i18n(TEXT.hint);
    const { id } = kivra.DataMgr.getDataInst('Card').getMyHeroCardData() ?? {};
    const look = paintingOf(id);
    // Every gate has its own sprite of the player, so all of them get the same picture.
    if (look) for (const sprite of this.spPlayers) this.autoSetSprite(sprite, look);
    this.showPage();
    kivra.Net.request(Proto_MAP.RisePass.MsgRisePassInfoReq);
  }

  /**
   * Zero until the store knows better, which shows the first page.
   */
  private get taken(): number {
    return kivra.NewStore.getData('RisePassInfo').riseLv ?? 0;
  }

  private showPage(): void {
    const { taken } = this;
    const passes = Config('risepass') ?? {};
    // With 7 taken the page starts at 5 and shows passes 6 to 10.
    const page = PAGE * Math.floor(taken / PAGE);
    // When the next page has no passes, the last one stays up: with 10 of 10 taken, start goes
    // back from 10 to 5.
    const isOver = !passes[page + 1];
    const start = isOver ? page - PAGE : page;
    this.ndPass.forEach((gate, place) => {
      const pass = passes[start + place + 1];
      gate.node.active = !!pass;
      // The second argument is the distance from the passes taken: 1 for the next pass, 0 or less
      // for those behind. With 7 taken, pass 8 gets 1 and pass 6 gets -1.
      if (pass) gate.setPass(pass, start + place + 1 - taken, isOver);
    });
    this.showTitle(page + PAGE);
  }

  /** Tells of the next post, and who holds it. */
  private showTitle(next: number): void {
    // Past the last post there is no row for next, so the title falls back to the last pass taken.
    const post = Config('risepass')?.[next] ? next : this.taken;
    const holder = kivra.NewStore.getData('RisePassInfo').list?.find(({ lv }) => lv === post);
    this.txtTitle.string = holder ? i18n(TEXT.held, post, holder.name) : i18n(TEXT.next, post);
  }

  didClickBattle(): void {
    // Keeps a second click from asking for another battle while one is open.
    if (isBattleOpen()) return;
    const next = this.taken + 1;
    const gains = getItemDataAtStr(Config('risepass')?.[next]?.showdrop, false);
    askForBattle({ name: i18n(TEXT.pass, next), gains }, Proto_MAP.RisePass.MsgRisePassLvReq);
  }

  didClickOwn(): void {
    // With 9 taken the player is told it's too early; from 10 on the posts open.
    if (this.taken < POSTS_FROM) tell(TEXT.tooEarly);
    else kivra.ViewMgr.showUI('city_customs2_sys');
  }
}

register(city_customs_sys);
