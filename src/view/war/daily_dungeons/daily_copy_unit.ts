/*
 * Shows one daily dungeon and handles fighting, sweeping and the buying of tries. `initData` keeps
 * the dungeon, and the getters work out the lock, the tries and the next level from it, so clicks
 * are judged by the data last shown. Clicks change no numbers here: they send requests, and the
 * card changes when its list is shown again. A sweep also sets a flag that lets a later
 * `MsgRewardUpdate` open the window of gains.
 */
import type { Common, DailyPass } from '../../../../content/made/messages';
import { CURRENCY, SETTING } from '../../../../content/names';
import type { DailypassRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getLvName } from '../../../helpers/texts/colors';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { getRealLevel } from '../../../helpers/ways/gates';
import { lastStage } from '../../../helpers/ways/stages';
import { ENOUGH, SHORT } from '../../../kit/text';
import { rowWith } from '../../../tables/row_with';
import { setting } from '../../../tables/setting';
import { askForBattle, hasTries, isBattleOpen } from '../../main/battle/launch';

interface Dungeon {
  type: number;
  lv: number;
  dailyCfg?: DailypassRow;
  /** Nothing before the server has told of it. */
  dailyData?: DailyPass.Daily;
}

const TEXT = { level: 1001241, opens: 1001239, nextOpens: 1001240, lowLevel: 1001332, noneToBuy: 1001246 };
const TRIES = 2;
/** The counter of further tries has the dungeon's number and this. */
const COUNTERS = 4;
/** As many can be bought as the counter has left. */
const BY_USES_LEFT = 3;
/**
 * First and last type of reward that can come from a sweep, both included.
 */
const BATTLES = [4, 9];

/** One of the daily dungeons. */
export class daily_copy_unit extends BaseComponent {
  spPic!: Sprite;
  txtName!: Label;
  txtLevel!: Label;
  txtCount!: Label;
  ndWipe!: Node;
  ndChallenge!: Node;
  /** Both of them have half the room. */
  ndChallengeOnly!: Node;
  txtNext!: Label;
  ndLocked!: Node;
  txtLocked!: Label;
  private dungeon!: Dungeon;
  /** It was swept, and what that brought has not come yet. */
  private isSwept = false;

  override onLoad(): void {
    // Every card hears every reward, so `isSwept` decides which of them reacts.
    this.addStateLister(({ type, list }) => this.showGains(type, list ?? []), 'MsgRewardUpdate');
  }

  initData(_index: number, dungeon: Dungeon): void {
    this.dungeon = dungeon;
    const { type, lv, dailyData } = dungeon;
    const { isLocked } = this;
    this.txtName.string = setting(SETTING.dungeonNames, [''])[type - 1];
    this.txtLevel.string = i18n(TEXT.level, lv);
    this.txtCount.string = `${this.tries}/${TRIES}`;
    this.txtCount.node.color = this.tries ? ENOUGH : SHORT;
    // Without data from the server this is false, and an open dungeon gets the single wide button.
    const canSweep = !!dailyData?.win;
    this.ndWipe.active = canSweep;
    this.ndChallenge.active = canSweep && !isLocked;
    this.ndChallengeOnly.active = !canSweep && !isLocked;
    this.ndLocked.active = isLocked;
    this.txtLocked.string = i18n(TEXT.opens, this.condition);
    this.txtNext.string = isLocked ? '' : this.nextLevel;
    this.spPic.setState(isLocked ? 1 : 0);
    this.autoSetSprite(this.spPic, `uibg/daily-${type}`);
  }

  /** The stage that opens it. */
  private get condition(): number {
    return this.dungeon.dailyCfg?.condition ?? 0;
  }

  private get isLocked(): boolean {
    // Reaching the stage itself is enough: a condition of 130 is locked at stage 129 and open at
    // 130.
    return this.condition > lastStage();
  }

  private get tries(): number {
    // No data counts as no try used, which gives 2. A count of 0 stays 0, as `??` replaces only
    // null and undefined.
    return this.dungeon.dailyData?.count ?? TRIES;
  }

  private get nextLevel(): string {
    const { type, lv } = this.dungeon;
    // Where the table has no further level the 0 lies above no stage, so the hint stays empty.
    const next = rowWith('dailypass', { type, lv: lv + 1 })?.condition ?? 0;
    return next > lastStage() ? i18n(TEXT.nextOpens, next) : '';
  }

  didClickChaBtn(): void {
    if (isBattleOpen() || !hasTries(this.tries)) return;
    const name = this.txtName.string + this.txtLevel.string;
    askForBattle({ name }, Proto_MAP.DailyPass.MsgDailyPassBattleReq, { type: this.dungeon.type });
  }

  didClickAddCount(): void {
    const { type } = this.dungeon;
    // Dungeons 1 to 6 use the counters 5 to 10.
    const id = type + COUNTERS;
    if (this.isLocked) {
      tell(TEXT.opens, this.condition);
      return;
    }
    // A missing counter is treated like one with nothing left.
    if (!getOneTypeCount(id)?.today) {
      tell(TEXT.noneToBuy);
      return;
    }
    // Holds on to the `type` of this moment, so the purchase goes to the dungeon the window was
    // opened for, even if the card is given another one meanwhile.
    const sureClick = (count: number) =>
      kivra.Net.request(Proto_MAP.DailyPass.MsgDailyPassBuyCountReq, { type, count });
    const cost = Number(setting(SETTING.dungeonPrice, [])[1]);
    kivra.ViewMgr.showUI('common_count_pop', null, 0, {
      id,
      type: BY_USES_LEFT,
      costId: CURRENCY.gold,
      cost,
      sureClick,
    });
  }

  didClickWipe(): void {
    if (isBattleOpen()) return;
    const level = setting(SETTING.sweepingLevel, 0);
    if (getRealLevel() < level) {
      tell(TEXT.lowLevel, getLvName(level));
      return;
    }
    if (!hasTries(this.tries)) return;
    // Set only once all checks have passed; a refused sweep would otherwise leave the flag up for
    // some unrelated reward.
    this.isSwept = true;
    kivra.Net.request(Proto_MAP.DailyPass.MsgMopUpReq, { type: this.dungeon.type });
  }

  private showGains(type: number, list: readonly Common.Reward[]): void {
    const [first, last] = BATTLES;
    // Other types leave the flag up, so the sweep's own reward can still follow: 3 and 10 are
    // passed over, 4 to 9 are taken.
    if (!this.isSwept || type < first || type > last) return;
    // Lowered before the window opens, so one sweep shows one window at most.
    this.isSwept = false;
    kivra.ViewMgr.showRewardGet(list);
  }
}

register(daily_copy_unit);
