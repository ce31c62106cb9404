/*
 * Turns a logged battle into a duel row and asks for its replay on a click. The log is kept
 * because the click needs its hisId and the opponent's name.
 */
import type { WangZhe } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import { placeText } from '../../../helpers/ranks';
import { figureOf } from '../../../helpers/things/figures';
import type { duel_row } from '../../../kit/people/duel_row';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';

/** A battle of the player, who stands on the left. */
export class hegemony_look_unit extends BaseComponent {
  duel!: duel_row;
  private battle!: WangZhe.DuelLog;

  initData(_index: number, battle: WangZhe.DuelLog): void {
    // The tar fields make the left side, the other fields the right one.
    const { tarName, tarRank, tarHead, tarOutfit, otherName, otherRank, otherHead, otherOutfit, result } = battle;
    this.battle = battle;
    // Builds both sides alike; a missing outfit counts as 0, and so does an image that is not
    // found.
    const side = (name: string, rank: number, head: number, outfit = 0) => ({
      name,
      image: figureOf(head, outfit) ?? 0,
      note: placeText(rank),
    });
    this.duel.setDuel(
      side(tarName, tarRank, tarHead, tarOutfit),
      side(otherName, otherRank, otherHead, otherOutfit),
      !!result,
    );
  }

  didClickReplay(): void {
    const { otherName: name, hisId } = this.battle;
    // A click does nothing while a battle is open, so a replay cannot be asked for on top of it.
    if (!isBattleOpen()) askForBattle({ name }, Proto_MAP.History.MsgCheckHistoryReq, { hisId });
  }
}

register(hegemony_look_unit);
