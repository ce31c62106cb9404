/*
 * Runs the window of the giant that all players fight together. What it shows comes from the
 * stored dzBossInfo and the dzboss row: server messages redraw the giant, the ranks and the tries,
 * while update follows the clock. Two flags, isInside for the hours and isDead for the life,
 * decide together whether the live part or the closed one is shown. Clicks check what they can on
 * the spot and then send a request, and the answer brings the redraw.
 */
import type { Common } from '../../../../content/made/messages';
import { CURRENCY, SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { easeOut, type Label, type Node, register, type Sprite, scaleTo, sequence } from '../../../engine';
import { dataOf, getNowBossId } from '../../../helpers/data';
import { getTimeArrStr } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { placeText } from '../../../helpers/ranks';
import { tell } from '../../../helpers/tell';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { hasAll } from '../../../helpers/things/prices';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { getPreSeconds, getTimeDownStrAtSecond } from '../../../helpers/time';
import { showRank } from '../../../kit/people/medal';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { askForBattle, hasTries, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { copy_dzPeo_unit } from './copy_dzPeo_unit';
import type { giant_life } from './giant_life';

/** Among all kinds of giants. */
const SHARED = 1;
/**
 * Row of the table that is used while no giant's id is known.
 */
const FIRST = 1;
/**
 * Rows in the list, and also the places for which the player's own line shows a medal.
 */
const PLACES = 3;
const TEXT = {
  opens: 1001213,
  left: 1001231,
  taunts: 1001286,
  resting: 1001289,
  noGold: 1001074,
  inspired: 1001294,
  notInspired: 1001563,
  bought: 1001452,
};
/** The height of what tells of the giant, with its life and without. */
const BOARD = { live: 134, closed: 66 };
/**
 * Must stay longer than the pop, which takes 0.3 seconds up and 0.3 down.
 */
const TAUNT_SECONDS = 10;
const POP = { seconds: 0.3, scale: 1.5 };
/** The most that can be bought is told with it. */
const BY_GIVEN_MOST = 5;

/** A giant comes at some hours of the day, and all fight it together. */
export class copy_dzBoss_sys extends view_base {
  txtName!: Label;
  txtTime!: Label;
  txtOpenTime!: Label;
  txtTaunt!: Label;
  ndTaunt!: Node;
  /**
   * Shrinks when the life bars are hidden, see BOARD.
   */
  ndBoard!: Node;
  life!: giant_life;
  /** What is there only while the giant is. */
  ndLive!: Node[];
  /**
   * Active exactly when the ndLive nodes are not.
   */
  ndClosed!: Node;
  svRanks!: ScrollView<copy_dzPeo_unit>;
  /** The player's own place: a medal and the damage when it is one of them. */
  spOwn!: Sprite;
  txtOwn!: Label;
  txtCount!: Label;
  txtInspire!: Label;
  inspirePrice!: price_tag;

  /**
   * Whether the last update found the clock within the giant's hours. It starts as false, which
   * fits the closed state that initWidget sets.
   */
  private isInside = false;
  /**
   * Set by showBoss alone; keeps the window closed within the hours once the giant has no life
   * left.
   */
  private isDead = false;

  /**
   * Begins closed whatever the hour, since update opens the window only when isInside changes; the
   * first update within the hours does so.
   */
  override initWidget(): void {
    const { time = [], name = '' } = this.row;
    this.txtOpenTime.string = i18n(TEXT.opens, getTimeArrStr(time));
    this.txtName.string = `${name}：`;
    this.showBoss();
    this.taunt();
    this.schedule(() => this.taunt(), TAUNT_SECONDS);
    this.showTries();
    this.open(false);
    this.followState(() => this.showBoss(), 'MsgUpdateDZBossDataPsp', 'MsgDZBossInfoRsp');
    this.followState(() => this.showTries(), 'MsgBossCountUpdateRsp', 'MsgDZBossInspireRsp', 'MsgBossCountRsp');
    this.addStateLister(() => this.didBuy(), 'MsgDZBuyCountRsp');
  }

  /** Before the server has told of a giant, the first one is expected. */
  private get row() {
    return Config('dzboss')?.[getNowBossId(SHARED) ?? FIRST] ?? {};
  }

  /**
   * Read anew at each use, so that it gives what the store holds now.
   */
  private get own() {
    return kivra.NewStore.getData('dzBossInfo');
  }

  // ---- the giant

  private showBoss(): void {
    // Until the server tells of the giant its life counts as full: with 1000 a bar and 5 bars that
    // is 5000.
    const boss = dataOf(this.own.bossInfo, 'type', SHARED);
    const { oncehp = 1, num = 1 } = this.row;
    const hp = boss?.hp ?? oncehp * num;
    this.life.setLife(hp, oncehp, num);
    this.isDead = hp <= 0;
    // A death closes the window within the hours, and a living giant opens it again, which update
    // would not do as isInside stays the same.
    if (this.isDead) this.open(false);
    else if (this.isInside) this.open(true);
    // Sorts a copy, because sort works in place and would reorder the list in the store.
    this.showRanks([...(boss?.roleList ?? [])].sort((one, other) => other.totalAck - one.totalAck));
  }

  /**
   * Expects the hitters sorted by damage, the highest first.
   */
  private showRanks(hitters: readonly Common.Hitter[]): void {
    const leaders = hitters.slice(0, PLACES);
    const own = hitters.find(({ roleId }) => roleId === RoleId);
    // Place 1 to 3 for a leader. For a player further down indexOf gives -1 and the sum is 0, the
    // same as for one who has not hit at all.
    const place = own ? leaders.indexOf(own) + 1 : 0;
    this.svRanks.showItem(leaders.map(roleData => ({ roleData })));
    showRank(place, this.spOwn);
    // A leader sees the damage beside the medal; others see the text for the rank that the server
    // sent, if there is one.
    this.txtOwn.string = own && place ? String(formatNumToBig(own.totalAck, 1)) : placeText(own?.rank);
  }

  /**
   * Picks one of the lines that a single text holds, parted by bars, and lets the bubble swell and
   * shrink. The old action is stopped first, so that two never pull at the scale together.
   */
  private taunt(): void {
    const lines = i18n(TEXT.taunts).split('|');
    this.txtTaunt.string = lines[Math.floor(Math.random() * lines.length)];
    const { seconds, scale } = POP;
    this.ndTaunt.stopAllActions();
    this.ndTaunt.runAction(sequence(scaleTo(seconds, scale, scale, easeOut(2)), scaleTo(seconds, 1)));
  }

  // ---- its hours

  override update(dt: number): void {
    super.update(dt);
    const now = getPreSeconds();
    // Both ends are exclusive, so the window is still closed at the very second of the start. The
    // row is read each frame, as the giant may change.
    const window = this.row.time?.find(([start, end]) => start < now && now < end);
    this.txtTime.string = window ? i18n(TEXT.left, getTimeDownStrAtSecond(window[1] - now)) : '';
    // Past this line comes only a change of state; the countdown above runs on every frame.
    if (!!window === this.isInside) return;
    this.isInside = !!window;
    this.open(this.isInside && !this.isDead);
  }

  /**
   * The one place that switches between the two states, so that nodes and board height always
   * change together.
   */
  private open(isLive: boolean): void {
    for (const node of this.ndLive) node.active = isLive;
    this.ndClosed.active = !isLive;
    this.ndBoard.height = isLive ? BOARD.live : BOARD.closed;
  }

  // ---- tries and inspiration

  private showTries(): void {
    const { count = 0, inspire = 0 } = this.own;
    this.txtCount.string = `${count}/${setting(SETTING.giantTries, 0)}`;
    // The row of the present level gives the bonus, the row after it the next price. Without a
    // next row the price tag is hidden.
    const bonus = Config('inspire')?.[inspire]?.addnum;
    this.txtInspire.string = bonus ? `攻击+${bonus}%` : i18n(TEXT.notInspired);
    this.inspirePrice.node.active = !!Config('inspire')?.[inspire + 1];
    this.inspirePrice.setPrice({ id: CURRENCY.gold, count: this.nextPrice });
  }

  private get nextPrice(): number {
    return Config('inspire')?.[(this.own.inspire ?? 0) + 1]?.costgold ?? 0;
  }

  /**
   * Gold is asked for before the limit, so a player who lacks it hears of that first.
   */
  didClickInspire(): void {
    if (!hasAll({ id: CURRENCY.gold, count: this.nextPrice })) tell(TEXT.noGold);
    else if ((this.own.inspire ?? 0) >= setting(SETTING.giantMorale, 0)) tell(TEXT.inspired);
    else kivra.Net.request(Proto_MAP.DZBoss.MsgDZBossInspireReq);
  }

  didClickAddCount(): void {
    kivra.ViewMgr.showUI('common_count_pop', null, 0, this.purchase);
  }

  /**
   * The most falls with what was bought: of 5 with 2 bought, 3 are left. Made anew at each call,
   * so that it follows buyCount.
   */
  private get purchase() {
    const [, cost, most] = setting(SETTING.giantTryPrice, []).map(Number);
    const sureClick = (count: number) => kivra.Net.request(Proto_MAP.DZBoss.MsgDZBuyCountReq, { count });
    return { type: BY_GIVEN_MOST, costId: CURRENCY.gold, cost, maxNum: most - (this.own.buyCount ?? 0), sureClick };
  }

  private didBuy(): void {
    // The popup may be closed by the time the answer comes; if it is still open, it gets the new
    // limit.
    kivra.ViewMgr.getUIJsByName('common_count_pop')?.setData(this.purchase);
    tell(TEXT.bought);
    this.showTries();
  }

  // ---- fights

  didClickBattle(): void {
    // Checks go from the general to the particular: a battle under way ends it silently, then the
    // hours and the giant's life, and last the tries.
    if (isBattleOpen()) return;
    const { name = '', reward = 0 } = this.row;
    if (!this.isInside || this.isDead) {
      tell(TEXT.resting, name);
      return;
    }
    if (!hasTries(this.own.count)) return;
    askForBattle({ name, gains: getRewardItemData(reward, false) }, Proto_MAP.DZBoss.MsgDZBossBattleReq);
  }

  didClickReward(): void {
    // Wraps each row as cfgInfo, the form in which the reward window receives its list.
    const showList = Object.values(Config('dzbossrankrwd') ?? {}).map(cfgInfo => ({ cfgInfo }));
    kivra.ViewMgr.showUI('arrest_reward_sys', null, 0, { botReward: this.row.reward ?? 0, showList });
  }
}

register(copy_dzBoss_sys);
