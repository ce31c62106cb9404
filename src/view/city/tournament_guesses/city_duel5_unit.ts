import type { FightParty } from '../../../../content/made/messages';
import type { Band } from '../../../../content/tables/forms';
import type { PartyguessRow } from '../../../../content/tables/war/trials.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { boolTourNowTimeState, booTourCheerTimeState, TOURNAMENT_PHASE } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, getRewardItemData, thingText } from '../../../helpers/things/rewards';
import { look } from '../../../kit/text';

/** A question, with what the player has answered. */
export type Question = PartyguessRow & Partial<FightParty.Guess>;

const TEXT = {
  price: 1001503,
  ask: 1002170,
  nobody: 1002123,
  between: 1001578,
  more: 1001579,
  yesNo: [1001576, 1001577],
};
const TIP = { early: 1001501, late: 1001502, guessed: 1002172, choose: 1002173 };
/** `guesstype`: answered with one of two options, or with a finalist. */
export const [OPTIONS, FINALIST] = [1, 2];

/** A question about the tournament. A choice counts once it is placed. */
export class city_duel5_unit extends BaseComponent {
  txtTitle!: Label;
  txtItemCount!: Label;
  ndTwo!: Node;
  ndOne!: Node;
  txtTwo!: Label[];
  ndTwoChoose!: Node[];
  /** Lie behind what is chosen: each option, and the finalist. */
  spChosen!: Sprite[];
  txtChooseName!: Label;
  ndArrow!: Node;
  ndButton!: Node;
  ndGuessed!: Node;
  spResult!: Sprite;
  /** Lies behind a question that has been answered. */
  ndMask!: Node;
  private question!: Question;
  /** An option, from 0, or the id of a finalist. */
  private choice: number | undefined;

  initData(_index: number, question: Question): void {
    const { opion, consumes, question: title = '', pos } = question;
    // what is not placed yet stays while another one is
    if (question.id !== this.question?.id) this.choice = undefined;
    this.question = question;
    this.choice = pos ?? this.choice;
    this.txtTitle.string = title;
    this.txtItemCount.string = i18n(TEXT.price, getItemDataAtStr(consumes)[0].count);
    this.ndTwo.active = !!opion;
    this.ndOne.active = !opion;
    this.txtTwo.forEach((label, place) => {
      label.string = opion?.length === 2 ? inWords(opion[place]) : i18n(TEXT.yesNo[place]);
    });
    this.showChoice();
    this.showState();
  }

  private get isPlaced(): boolean {
    return this.question.pos !== undefined;
  }

  private showChoice(): void {
    const { choice, isPlaced, txtChooseName, question } = this;
    const finalist = question.opion
      ? undefined
      : kivra.NewStore.getData('SecList').list?.find(({ roleId }) => roleId === choice);
    txtChooseName.string = finalist?.name ?? i18n(TEXT.nobody);
    txtChooseName.node.color = (finalist ? look.name : look.note).color;
    this.ndTwoChoose.forEach((node, place) => {
      node.active = place === choice;
    });
    this.spChosen.forEach((sprite, place) => {
      sprite.node.active = question.opion ? place === choice : !!finalist;
      sprite.spriteFrame = frameByName(isPlaced ? 'row' : 'row-on');
    });
  }

  private showState(): void {
    const { isPlaced, question, spResult } = this;
    const isOver = isPlaced && boolTourNowTimeState().index === TOURNAMENT_PHASE.over;
    this.ndMask.active = isPlaced;
    this.ndArrow.active = !isPlaced;
    this.ndButton.active = !isPlaced;
    this.ndGuessed.active = isPlaced && !isOver;
    spResult.node.active = isOver;
    spResult.spriteFrame = frameByName(question.result ? 'guess-right' : 'guess-wrong');
  }

  didClickChooseBtn(_event: unknown, option: unknown): void {
    this.choose(Number(option));
  }

  private choose(choice: number): void {
    if (this.isPlaced) return;
    this.choice = choice;
    this.showChoice();
  }

  didClickOpenView(): void {
    const { group } = this.question;
    const click = ({ roleId }: FightParty.Contestant) => this.choose(roleId);
    if (booTourCheerTimeState().index !== FINALIST) tell(TIP.late);
    else if (this.isPlaced) tell(TIP.guessed);
    else kivra.ViewMgr.showUI('city_duel6_pop', null, 0, { group, click });
  }

  didClickCheerBtn(): void {
    const { question, choice: pos } = this;
    const { id, guesstype = OPTIONS, consumes, winrwd = 0 } = question;
    const refusal = closedTip(guesstype);
    if (this.isPlaced) return;
    if (refusal || pos === undefined) tell(refusal || TIP.choose);
    else if (canAfford(getItemDataAtStr(consumes, false))) {
      const gains = getRewardItemData(winrwd).map(thingText);
      kivra.ViewMgr.showAlert({
        describe: i18n(TEXT.ask, gains.join(' ')),
        sureCallback: () => kivra.Net.request(Proto_MAP.FightParty.MsgPartyGuessReq, { id, pos }),
      });
    }
  }
}

/** Why such a question cannot be answered now; 0 when it can. */
function closedTip(kind: number): number {
  const open = booTourCheerTimeState().index;
  if (open === kind) return 0;
  const isEarly = open ? kind === OPTIONS : boolTourNowTimeState().index === TOURNAMENT_PHASE.none;
  return isEarly ? TIP.early : TIP.late;
}

function inWords([first, last]: Band): string {
  if (first === last) return String(first);
  return last < 0 ? `${first}${i18n(TEXT.more)}` : `${first}-${last}${i18n(TEXT.between)}`;
}

register(city_duel5_unit);
