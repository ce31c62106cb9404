import { ITEM } from '../../../../content/names';
import { BRACKET } from '../../../../content/rules/bracket';
import type { PartyguessRow } from '../../../../content/tables/war/trials.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { boolTourNowTimeState, booTourCheerTimeState, TOURNAMENT_PHASE } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import type { common_button_unit } from '../../common/pages/common_button_unit';
import { view_base } from '../../view_base';
import { type city_duel5_unit, FINALIST, type Question } from './city_duel5_unit';

const TEXT = { title: 1001516, tabs: [1001507, 1001508], rule: 1001506, closed: 1001522 };

/** Questions about the tournament, with the player's answers. */
export class city_duel5_pop extends view_base {
  ndButton!: common_button_unit;
  vexaScoll!: ScrollView<city_duel5_unit>;
  txtItemCount!: Label;
  txtTitle!: Label;
  private kind = 0;

  override initWidget(): void {
    this.txtTitle.string = i18n(TEXT.title);
    this.showTickets();
    this.followBag(() => this.showTickets());
    this.ndButton.setData({
      list: TEXT.tabs.map(text => i18n(text)),
      click: kind => this.choose(kind),
      boolClick: mayShow,
    });
    this.followState(() => this.showQuestions(this.kind), 'MsgCheckGuessRsp', 'MsgSecListRsp');
    kivra.Net.request(Proto_MAP.FightParty.MsgCheckGuessReq);
  }

  private choose(kind: number): void {
    if (kind === FINALIST) kivra.Net.request(Proto_MAP.FightParty.MsgSecListReq);
    this.showQuestions(kind);
  }

  private showTickets(): void {
    this.txtItemCount.string = String(kivra.DataMgr.getDataInst('Bag').getItemCount(ITEM.guessTicket));
  }

  private showQuestions(kind: number): void {
    this.kind = kind;
    if (!kind) return;
    const { list = [] } = kivra.NewStore.getData('CheckGuess');
    const rows: PartyguessRow[] = Object.values(Config('partyguess') ?? {});
    const questions = rows.filter(row => row.guesstype === kind && (kind !== FINALIST || hasFinalists(row)));
    this.vexaScoll.showItem(questions.map((row): Question => ({ ...row, ...list.find(({ id }) => id === row.id) })));
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rule);
  }
}

/** Where few take part, there are fewer groups. */
function hasFinalists({ group = 1 }: PartyguessRow): boolean {
  const { list = [] } = kivra.NewStore.getData('SecList');
  return list.length > BRACKET.length * (group - 1);
}

/** Who wins is asked as soon as the finalists are known. */
function mayShow(kind: number): boolean {
  const isKnown = booTourCheerTimeState().index === FINALIST || boolTourNowTimeState().index >= TOURNAMENT_PHASE.final;
  const isOpen = kind !== FINALIST || isKnown;
  if (!isOpen) tell(TEXT.closed);
  return isOpen;
}

register(city_duel5_pop);
