import type { Common } from '../../../../content/made/messages';
import { BATTLE, COUNTER, CURRENCY, SETTING } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { Align, type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { hasAll } from '../../../helpers/things/prices';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { rowWith } from '../../../tables/row_with';
import { setting } from '../../../tables/setting';
import { askForBattle, hasTries, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { copy_weapon_unit } from './copy_weapon_unit';
import type { copy_weaponTab_unit } from './copy_weaponTab_unit';
import { bestOf, FLOORS, isLocked, startLevel } from './levels';

/** Types of rankings are numbered like the levels, and this more. */
const RANKINGS = 200;
const TEXT = { locked: 1001327, sweep: 1001320, noGold: 1001074, rules: 1001321, rulesTitle: 1001115, gains: 1001329 };
/** Who looks through the levels asks for one ranking only. */
const PAUSE = 1.4;
/** Room below the ranking, with the player's own place there and without. */
const BELOW = { own: 90, nothing: 10 };
const WAITING = 'login_reconnect_pop';

/** Levels of a trial, each with floors, a ranking and rewards. */
export class copy_weapon_sys extends view_base {
  svLevels!: ScrollView<copy_weaponTab_unit>;
  spWeapon!: Sprite;
  txtName!: Label;
  txtCount!: Label;
  sweepPrice!: price_tag;
  ndButtons!: Node;
  ndSweep!: Node;
  ndFirstReward!: Node;
  txtLocked!: Label;
  svRanks!: ScrollView<copy_weapon_unit>;
  svOwn!: ScrollView<copy_weapon_unit>;

  private level = 0;
  private isWaiting = false;

  override initWidget(): void {
    this.showTries();
    this.sweepPrice.setPrice({ id: CURRENCY.gold, count: setting(SETTING.trialSweepingPrice, 0) });
    this.level = startLevel();
    this.askRanks();
    const levels = Object.entries(Config('weaponfight') ?? {}).map(([id, { name, item }]) => ({
      type: Number(id),
      name,
      item,
      isLocked: isLocked(Number(id)),
      clickNow: Number(id) === this.level,
      clickBack: (tab: unknown, isAuto: boolean) => this.choose(tab as copy_weaponTab_unit, isAuto),
    }));
    this.svLevels.showItem(
      levels,
      Math.max(
        0,
        levels.findIndex(({ clickNow }) => clickNow),
      ),
    );
    this.addStateLister(reply => this.showRanks(reply.type, reply.list ?? []), 'MsgGetRankListRsp');
    this.followState(() => this.showTries(), 'MsgCountUpdate', 'MsgAllCountRsp');
    this.addStateLister(({ type, list }) => {
      if (type === BATTLE.weaponTrial) kivra.ViewMgr.showRewardGet(list ?? []);
    }, 'MsgRewardUpdate');
  }

  private get tries(): number {
    return getOneTypeCount(COUNTER.weaponTrial)?.today ?? 0;
  }

  private showTries(): void {
    this.txtCount.string = `${this.tries}/${getOneTypeCount(COUNTER.weaponTrial)?.todayall ?? 0}`;
  }

  // ---- levels

  private choose(tab: copy_weaponTab_unit, isAuto: boolean): void {
    const { type, name, item } = tab.btnData;
    tab.setSelect(true);
    this.level = type;
    this.txtName.string = name;
    this.autoSetSprite(this.spWeapon, `art/upright/${Config('item')?.[item]?.icon}`);
    this.showBottom();
    if (!isAuto) this.wait();
  }

  private showBottom(): void {
    const best = bestOf(this.level);
    const locked = isLocked(this.level);
    this.ndButtons.active = !locked;
    this.ndSweep.active = !!best;
    this.ndFirstReward.active = locked || best !== FLOORS;
    this.txtLocked.string = locked ? i18n(TEXT.locked) : '';
  }

  private wait(): void {
    this.unschedule(this.endWaiting);
    this.scheduleOnce(this.endWaiting, PAUSE);
    if (kivra.ViewMgr.isUIExit(WAITING)) return;
    this.isWaiting = true;
    kivra.ViewMgr.showUI(WAITING, null, 0, { loadCricle: true }, true);
  }

  private endWaiting(): void {
    this.hideWaiting();
    this.askRanks();
  }

  /** What it may tell of a lost link meanwhile stays. */
  private hideWaiting(): void {
    if (this.isWaiting) kivra.ViewMgr.getUIJsByName(WAITING)?.closeLoadCricle();
    this.isWaiting = false;
  }

  override onDestroy(): void {
    super.onDestroy();
    this.hideWaiting();
  }

  // ---- ranking

  private askRanks(): void {
    kivra.Net.request(Proto_MAP.RankList.MsgGetRankListReq, { type: this.level + RANKINGS });
  }

  private showRanks(type: number, list: readonly Common.RankEntry[]): void {
    if (type !== this.level + RANKINGS) return;
    const own = list.findIndex(({ roleId }) => roleId === RoleId);
    this.svOwn.showItem(own < 0 ? [] : [{ ...list[own], place: own + 1 }]);
    const area = this.svRanks.node.getComponent(Align) as Align;
    area.bottom = own < 0 ? BELOW.nothing : BELOW.own;
    area.arrange();
    this.svRanks.showItem(list, 0);
  }

  // ---- buttons

  didClickBattle(): void {
    if (isBattleOpen() || !hasTries(this.tries)) return;
    askForBattle({}, Proto_MAP.WeaponFight.MsgWeaponFightReq, { id: this.level });
  }

  didClickQuickbattle(): void {
    if (!hasTries(this.tries)) return;
    if (!hasAll({ id: CURRENCY.gold, count: setting(SETTING.trialSweepingPrice, 0) })) {
      tell(TEXT.noGold);
      return;
    }
    const { level: id } = this;
    kivra.ViewMgr.showAlert({
      describe: i18n(TEXT.sweep),
      sureCallback: () => kivra.Net.request(Proto_MAP.WeaponFight.MsgWeaponFightMopUpReq, { id }),
    });
  }

  didClickFirReward(): void {
    const { firstrwd = 0 } = rowWith('weaponlvrwd', { type: this.level, lv: FLOORS }) ?? {};
    kivra.ViewMgr.showUI('weapon_pass_sys', null, 0, {
      reward: getRewardItemData(firstrwd),
      txtNameId: TEXT.gains,
    });
  }

  didClickReward(): void {
    kivra.ViewMgr.showUI('weapon_reward_sys', null, 0, { id: this.level });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules, TEXT.rulesTitle);
  }
}

register(copy_weapon_sys);
