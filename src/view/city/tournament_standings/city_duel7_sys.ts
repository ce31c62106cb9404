import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { boolTourNowTimeState, TOURNAMENT_PHASE } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import type { city_duel8_unit, Score } from './city_duel8_unit';
import type { city_duel9_unit, Placed } from './city_duel9_unit';
import { FINAL, tournament_stages } from './tournament_stages';

const TABS = [1001535, 1001536, 1001537];
const HINT = 1001521;
const FIRST = 1;
/** Names of the last column. */
const FACT = { record: 1001554, level: 1001553 };

/** Who stands where in each stage of the tournament. */
export class city_duel7_sys extends tournament_stages {
  /** The first stage. */
  vexaScoll!: ScrollView<city_duel8_unit>;
  /** The others, with their columns. */
  vexaScollFinals!: ScrollView<city_duel9_unit>;
  ndFinals!: Node;
  txtFact!: Label;
  /** Shown while there is nothing to rank. */
  ndTips!: Node;

  override initWidget(): void {
    this.followState(() => this.draw(), 'MsgGetServRankRsp', 'MsgSecRankRsp', 'MsgLastRankRsp');
    this.showStages(TABS, HINT);
  }

  protected override showList(): void {
    const { MsgGetServRankReq, MsgSecRankReq, MsgLastRankReq } = Proto_MAP.FightParty;
    if (this.isRanked) kivra.Net.request([MsgGetServRankReq, MsgSecRankReq, MsgLastRankReq][this.stage - 1]);
    this.draw();
  }

  private get isRanked(): boolean {
    const { index } = boolTourNowTimeState();
    return this.stage === FINAL ? index === TOURNAMENT_PHASE.over : index >= TOURNAMENT_PHASE.second;
  }

  private draw(): void {
    const { isRanked, stage, vexaScoll, ndFinals } = this;
    const isFirst = stage === FIRST;
    const list = isRanked && !isFirst ? (stage === FINAL ? finalRank(this.group) : secondRank()) : [];
    vexaScoll.node.active = isRanked && isFirst;
    ndFinals.active = list.length > 0;
    this.ndTips.active = !vexaScoll.node.active && !ndFinals.active;
    this.txtFact.string = i18n(stage === FINAL ? FACT.level : FACT.record);
    if (isFirst) vexaScoll.showItem(...firstRank());
    else this.vexaScollFinals.showItem(list, 0);
  }
}

/** With the place in the list at which the player stands. */
function firstRank(): [list: Score[], own: number] {
  const { list = [], total } = kivra.NewStore.getData('ServRank');
  const own = list.findIndex(({ roleId }) => roleId === RoleId);
  return [list.map(score => ({ ...score, total })), Math.max(0, own)];
}

const secondRank = (): Placed[] => kivra.NewStore.getData('SecRank').list ?? [];

/** First place first. Somebody who is named twice stands where the first entry has put him. */
function finalRank(group: number): Placed[] {
  const { list = [] } = kivra.NewStore.getData('LastRank');
  const players = list.flatMap(each => (each.group === group ? (each.list ?? []) : []));
  const isFirst = ({ roleId }: Placed, place: number) => players.findIndex(each => each.roleId === roleId) === place;
  return players
    .filter(isFirst)
    .reverse()
    .map(player => ({ ...player, group }));
}

register(city_duel7_sys);
