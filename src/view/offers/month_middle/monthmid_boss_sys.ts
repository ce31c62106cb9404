import { ACTIVITY, CURRENCY } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { READY, WAITING } from '../../../global/rewards';
import { getTimeArrStr } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { ownRank } from '../../../helpers/ranks';
import { tell } from '../../../helpers/tell';
import { hasAll } from '../../../helpers/things/prices';
import { isTimeStampEffective } from '../../../helpers/time';
import { isEndAct } from '../../../helpers/ways/gates';
import type { countdown } from '../../../kit/controls/countdown';
import { drawEach } from '../../../kit/copies';
import type { price_tag } from '../../../kit/things/price_tag';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { askForBattle, hasTries, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { monthmid_boss_unit } from './monthmid_boss_unit';
import { monthmid_bossbox_unit } from './monthmid_bossbox_unit';
import type { rank_asker } from './rank_asker';
import { boxesOf, cheerGain, cheerPrices, fightPrices, isHourOf, mostFights } from './rules';
import type { tyrant_stage } from './tyrant_stage';

const { tyrants: actId } = ACTIVITY;
/** Of the list of ranks, and who is listed. */
const [RANKS, LISTED] = [110, 50];
/** Seconds after which others may have other places. */
const LATER = 6;
/** Who stands there while nobody comes. */
const LAST = 3;
const TEXTS = {
  hours: 1002799,
  over: 1001666,
  battle: 1002802,
  box: 1001368,
  notCheered: 1001563,
  rules: 1002775,
  boxRules: 1002801,
  boxTitle: 1002784,
  question: 1002800,
  noGold: 1001074,
  cheered: 1001294,
  noFight: 1002773,
  noPurchase: 1002774,
  noCheer: 1002772,
};
/** The most that can be bought is told with it. */
const BY_GIVEN_MOST = 4;

/** A tyrant whom all servers fight: at his hours, for so many tries a day. */
export class monthmid_boss_sys extends view_base {
  time!: countdown;
  lbHours!: Label;
  stage!: tyrant_stage;
  /** Holds a box; copied for each of them, at the start of a part of the bar. */
  ndBox!: Node;
  asker!: rank_asker;
  svRanks!: ScrollView<monthmid_boss_unit>;
  ndNobody!: Node;
  own!: monthmid_boss_unit;
  lbCount!: Label;
  lbCheer!: Label;
  cheerPrice!: price_tag;
  /** To fight with: while he can be fought, and while not. */
  btnFights!: Node[];
  private id = LAST;
  private isHour: boolean | undefined;

  override initWidget(): void {
    this.stage.setLand(LAST);
    this.asker.type = RANKS;
    this.followState(() => this.choose(), 'MsgCrossBossInfoRsp', 'UpdateActData');
    this.addStateLister(() => {
      this.showBoss();
      this.scheduleOnce(() => this.asker.ask(), LATER);
    }, 'MsgUpdataWorldBossRsp');
    this.followState(() => this.showCounts(), 'MsgUpdataBossCountRsp');
    this.addStateLister(({ rewardList = [] }) => {
      if (rewardList.length) kivra.ViewMgr.showRewardGet(rewardList);
      this.showBoxes();
    }, 'MsgUpdataBossAwdRsp');
    this.followState(() => this.showRanks(), 'MsgGetRankListRsp');
    this.addStateLister(() => this.askForBosses(), 'NetReconnected');
    this.choose();
    this.askForBosses();
  }

  private askForBosses(): void {
    kivra.Net.request(Proto_MAP.Activity.MsgCrossBossInfoReq);
  }

  // ---- whom it is about

  private get state() {
    return kivra.NewStore.getData('CrossBoss');
  }

  private get row() {
    return Config('qxzlboss')?.[this.id] ?? {};
  }

  private get boss() {
    return this.state.bossInfo?.find(({ id }) => id === this.id);
  }

  private get full(): number {
    return this.state.fullHp || this.row.hp || 1;
  }

  private choose(): void {
    const end = kivra.DataMgr.getDataInst('Active').getActivityOpenTimeEnded(actId);
    if (end) this.time.countTo(end);
    else this.time.lbTime.string = i18n(TEXTS.over);
    const { bossInfo = [] } = this.state;
    const present = bossInfo.find(({ expired }) => isTimeStampEffective(expired)) ?? bossInfo.at(-1);
    if (!present) return;
    this.id = present.id;
    this.stage.setLand(this.id);
    this.lbHours.string = i18n(TEXTS.hours) + getTimeArrStr(this.row.time ?? []);
    this.asker.ask();
    this.showBoss();
    this.showBoxes();
  }

  private showBoss(): void {
    const { boss, full } = this;
    if (!boss) return;
    this.stage.setBosses(this.state.bossInfo ?? [], boss, full);
    this.showHealth();
    this.showCounts();
    this.showRanks();
  }

  /** While he cannot be fought, his bar is full. */
  private showHealth(): void {
    const percent = this.isHour && this.boss ? (this.boss.hp / this.full) * 100 : 100;
    const boxes = boxesOf(this.id).map(box => box.percent);
    this.stage.setHealth(percent, boxes);
    this.stage.setThere(this.canFight);
    this.btnFights.forEach((button, index) => {
      button.active = this.canFight === !index;
    });
  }

  private get canFight(): boolean {
    return !!this.isHour && !!this.boss?.hp;
  }

  override update(dt: number): void {
    super.update(dt);
    const isHour = isHourOf(this.id);
    if (isHour === this.isHour) return;
    if (this.isHour !== undefined) this.askForBosses();
    this.isHour = isHour;
    this.showHealth();
  }

  // ---- boxes

  private showBoxes(): void {
    const { awdStatus = [] } = this.state;
    const boxes = boxesOf(this.id);
    const part = this.stage.width / Math.max(1, boxes.length);
    drawEach(this.ndBox, monthmid_bossbox_unit, boxes, (box, { percent, reward }, place) => {
      const own = awdStatus.find(({ key, cond }) => key === this.id && cond === percent);
      const status = own?.status ?? WAITING;
      box.node.x = place * part;
      const choose = () => {
        if (status === READY)
          kivra.Net.request(Proto_MAP.Activity.MsgGetCrossBossRwdReq, { key: this.id, cond: percent });
        else kivra.ViewMgr.showUI('weapon_pass_sys', null, 0, { reward, txtNameId: TEXTS.box });
      };
      box.initData(place, { percent, status, choose });
    });
  }

  // ---- ranks

  private showRanks(): void {
    const { full } = this;
    const list = kivra.NewStore.getData('rankInfo')[RANKS] ?? [];
    const rows = list.map(({ name, rankValue = [] }, place) => ({
      rank: place + 1,
      name,
      damage: rankValue[0] ?? 0,
      full,
    }));
    this.svRanks.showItem(rows.slice(0, LISTED));
    this.ndNobody.active = !rows.length;
    const { name = '' } = kivra.DataMgr.getDataInst('Role').getRoleData() ?? {};
    const rank = ownRank(list);
    this.own.initData(0, { rank, name: `S${globalThis.ServId ?? 1} ${name}`, damage: this.state.totalAck ?? 0, full });
  }

  // ---- tries and cheers

  private showCounts(): void {
    const { count = 0, inspire = 0 } = this.state;
    const gain = cheerGain(inspire);
    const names: Record<number, string> = lang.EquipMentType;
    this.lbCount.string = String(count);
    this.lbCheer.string = gain ? `${names[gain.type]}${gain.percent}%` : i18n(TEXTS.notCheered);
    this.cheerPrice.node.active = inspire < cheerPrices().length;
    this.cheerPrice.setPrice({ id: CURRENCY.gold, count: this.nextPrice });
  }

  private get nextPrice(): number {
    return cheerPrices()[this.state.inspire ?? 0] ?? 0;
  }

  /** Tells the player why not. */
  private inHours(refusal: number, act: () => void): void {
    if (isEndAct(actId)) return;
    if (this.canFight) act();
    else tell(refusal);
  }

  didClickBattle(): void {
    this.inHours(TEXTS.noFight, () => {
      if (isBattleOpen() || !hasTries(this.state.count)) return;
      askForBattle({ name: i18n(TEXTS.battle) }, Proto_MAP.Activity.MsgBattleCrossBossReq, { id: this.id });
    });
  }

  didClickBuy(): void {
    this.inHours(TEXTS.noPurchase, () => {
      const { buyCount = 0 } = this.state;
      const sureClick = (count: number) => kivra.Net.request(Proto_MAP.Activity.MsgBuyCountCrossBossReq, { count });
      kivra.ViewMgr.showUI('common_count_pop', null, 0, {
        type: BY_GIVEN_MOST,
        costId: CURRENCY.gold,
        costArr: fightPrices(),
        buyNum: mostFights() - buyCount,
        maxNum: buyCount,
        sureClick,
      });
    });
  }

  didClickCheer(): void {
    this.inHours(TEXTS.noCheer, () => {
      const { nextPrice: count } = this;
      if (!count) tell(TEXTS.cheered);
      else if (!hasAll({ id: CURRENCY.gold, count })) tell(TEXTS.noGold);
      else {
        const sureCallback = () => kivra.Net.request(Proto_MAP.Activity.MsgInspireCrossBossReq);
        kivra.ViewMgr.showAlert({ describe: i18n(TEXTS.question, count), sureCallback });
      }
    });
  }

  // ---- what it is all about

  didClickReward(): void {
    if (isEndAct(actId)) return;
    kivra.ViewMgr.showUI('monthmid_bossrwd_sys', null, 0, { rateRwd: boxesOf(this.id), bossId: this.id });
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(i18n(TEXTS.rules));
  }

  didClickBoxRule(): void {
    kivra.ViewMgr.showRule(i18n(TEXTS.boxRules), i18n(TEXTS.boxTitle));
  }
}

register(monthmid_boss_sys);
