import type { CountryFight } from '../../../../content/made/messages';
import { COUNTER, SETTING } from '../../../../content/names';
import type { CountrycityRow } from '../../../../content/tables/war/war.rows';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getMoneyCount, getOneTypeCount } from '../../../helpers/things/counts';
import { getRewardItemData, thingText } from '../../../helpers/things/rewards';
import { transformSecondToData } from '../../../helpers/time';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import { setting } from '../../../tables/setting';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { view_base } from '../../view_base';
import type { fight_protect_unit } from './fight_protect_unit';
import keeper from './fight_protect_unit.prefab';

const TEXT = {
  title: 1002501,
  /** By the size of the city. */
  sizes: [1002510, 1002509, 1002508],
  held: 1002502,
  rewards: 1002505,
  nobody: 1002507,
  protected: 1002570,
  nothing: 1002573,
  own: 1002159,
  foreign: 1002514,
  incomplete: 1002513,
  absent: 1002523,
  tooEarly: 1002602,
  sure: 1002524,
};
/** Where the teams stand in the scene, from the middle of its lower edge, and how large they are. */
const PLACES = [
  { x: 0, y: 160, scale: 1.3 },
  { x: -194, y: 110, scale: 1 },
  { x: 194, y: 110, scale: 1 },
];

const battle = () => kivra.DataMgr.getDataInst('Battle');

/** The seat of a city: who keeps it, what it brings, and how it is won. */
export class fight_protect_sys extends view_base {
  txtTitle!: Label;
  txtOwner!: Label;
  ndTeams!: Node;
  txtHeld!: Label;
  ndProtected!: Node;
  txtProtected!: Label;
  txtReward!: Label;
  rewards!: item_row;
  /** What encourages a challenger, or waits for the governor. */
  txtHeading!: Label;
  txtGains!: Label;
  ndCourage!: Node;
  ndClaim!: Node;
  ndNothing!: Node;
  txtWalls!: Label;
  private row!: CountrycityRow;
  private readonly teams: fight_protect_unit[] = [];
  /** A battle of the player's for this seat has come. */
  private isFought = false;
  private info: Partial<CountryFight.MsgCityOwnerInfoRsp> = {};
  /** Seconds for which the governor is still left alone. */
  private untouched = 0;

  override initData({ cityId }: { cityId: number }): void {
    this.row = Config('countrycity')![cityId];
  }

  override initWidget(): void {
    const { name = '', size = 1, reward = 0 } = this.row;
    this.addStateLister((info: CountryFight.MsgCityOwnerInfoRsp) => this.showSeat(info), 'MsgCityOwnerInfoRsp');
    this.followState(() => this.ask(), 'MsgGetOwnerRewardRsp');
    this.addStateLister(() => {
      this.isFought = true;
    }, 'MsgCityOwnerBattleRsp');
    this.addStateLister(() => this.showOutcome(), 'openChat');
    this.followState(() => this.showGains(), 'MsgCountUpdate', 'MsgAllCountRsp');
    this.addStateLister(() => this.close(), 'MsgOpenTimeUpdate');
    this.txtTitle.string = i18n(TEXT.title, name, i18n(TEXT.sizes[size - 1]));
    this.txtReward.string = i18n(TEXT.rewards, '');
    this.rewards.setItems(getRewardItemData(reward));
    this.txtWalls.string = bonuses(SETTING.seatDefence, 1).join('\n');
    this.ndProtected.active = false;
    this.showGains();
    this.ask();
  }

  private ask(): void {
    kivra.Net.request(Proto_MAP.CountryFight.MsgCityOwnerInfoReq, { cityId: this.row.id });
  }

  /** Who has won is not to be read here before the battle has been seen. */
  private showOutcome(): void {
    if (!this.isFought || kivra.ViewMgr.isUIExit('fight_bat_sys')) return;
    this.isFought = false;
    this.ask();
  }

  private get isOwn(): boolean {
    return !!this.info.owner && this.info.owner.info?.[0] === RoleId;
  }

  // ---- who keeps it

  private showSeat(info: CountryFight.MsgCityOwnerInfoRsp): void {
    const { owner, cardId = [], holdTime = 0 } = info;
    this.info = info;
    for (const [place, id] of cardId.entries()) this.teamAt(place).setPeoData(id, owner?.name, place, owner?.outfit);
    this.txtOwner.string = `太守：${owner?.name ?? i18n(TEXT.nobody)}`;
    this.txtHeld.string = heldText(holdTime);
    this.untouched = owner ? setting(SETTING.seatProtection, 0) - holdTime : 0;
    this.showGains();
  }

  private teamAt(place: number): fight_protect_unit {
    if (!this.teams[place]) {
      const node = keeper.instantiate();
      const { x, y, scale } = PLACES[place];
      node.setPosition(x, y);
      this.ndTeams.addChild(node, -y);
      this.teams[place] = node.getComponent(keeper.script)!;
      this.teams[place].ndFigure.scale = scale;
    }
    return this.teams[place];
  }

  override update(dt: number): void {
    super.update(dt);
    this.ndProtected.active = this.untouched > 0;
    if (this.untouched <= 0) return;
    const { M = '00', S = '00' } = transformSecondToData(this.untouched) ?? {};
    this.txtProtected.string = `${i18n(TEXT.protected)}${M}:${S}`;
    this.untouched -= dt;
  }

  // ---- what it brings

  private showGains(): void {
    const { isOwn } = this;
    const { list = [] } = this.info;
    const waiting = list.length
      ? list
      : getRewardItemData(this.row.reward ?? 0, false).map(({ id }) => ({ id, count: 0 }));
    const courage = getOneTypeCount(COUNTER.courage)?.buy ?? 0;
    this.txtHeading.string = isOwn ? '太守奖励' : '攻城加成';
    const encouraged = [...bonuses(SETTING.seatAttack, courage), ...bonuses(SETTING.seatAttack, 1, '每次')];
    this.txtGains.string = (isOwn ? waiting.map(thingText) : encouraged).join('\n');
    this.ndCourage.active = !isOwn;
    this.ndClaim.active = isOwn && list.length > 0;
    this.ndNothing.active = isOwn && !list.length;
  }

  didClickCourage(): void {
    const id = COUNTER.courage;
    kivra.ViewMgr.showBuyCount({ id, cost: getMoneyCount(id) });
  }

  didClickClaim(): void {
    if (this.info.list?.length) kivra.Net.request(Proto_MAP.CountryFight.MsgGetOwnerRewardReq);
    else tell(TEXT.nothing);
  }

  // ---- how it is won

  didClickChallenge(): void {
    const refusal = this.refusal();
    if (refusal) tell(refusal);
    else if (isBattleOpen()) return;
    else if (battle().isMeIsCityOwner()) {
      kivra.ViewMgr.showAlert({ describe: i18n(TEXT.sure), sureCallback: () => this.challenge() });
    } else this.challenge();
  }

  /** Row of `i18n` that tells why the player cannot fight for it, 0 when he can. */
  private refusal(): number {
    const { id } = this.row;
    if (this.isOwn) return TEXT.own;
    if (!battle().getCityIsMyCamp(id)) return TEXT.foreign;
    if (!battle().myAllGroupFull()) return TEXT.incomplete;
    if (!battle().isMyGroupInCity(id)) return TEXT.absent;
    return this.untouched > 0 ? TEXT.tooEarly : 0;
  }

  private challenge(): void {
    const { id: cityId, name } = this.row;
    askForBattle({ name }, Proto_MAP.CountryFight.MsgCityOwnerBattleReq, { cityId });
  }

  didClickLog(): void {
    globalThis.ProName = this.row.name ?? '';
    kivra.ViewMgr.showUI('fight_log_sys', null, 0, { cityId: this.row.id });
  }

  didClickOrder(): void {
    kivra.ViewMgr.showUI('fight_upgroup_sys', null, 0, { teamUid: this.info.myTeam, cityId: this.row.id });
  }
}

/** For how long somebody has kept a city. */
function heldText(seconds: number): string {
  const { D = 0, H = 0 } = transformSecondToData(seconds, false) ?? {};
  if (D) return i18n(TEXT.held, D, H);
  return H ? `已镇守${H}小时` : '镇守不足一小时';
}

/** What a setting gives, so many times. It is told by its own name, if no other is given. */
function bonuses(id: number, times: number, name?: string): string[] {
  const names: Record<number, string> = lang.EquipMentType;
  return setting(id, []).map(bonus => {
    const [attribute, value] = bonus.split(':').map(Number);
    return `${name ?? names[attribute]}+${(value / 100) * times}%`;
  });
}

register(fight_protect_sys);
