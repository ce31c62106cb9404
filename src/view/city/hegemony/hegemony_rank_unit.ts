/*
 * Fills one ranking row from an entry and a text that says what is ranked, then answers its two
 * clicks. Both click handlers read the entry that initData stored, so initData has to run before
 * either of them.
 */
import type { Common } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { setLevelColor } from '../../../helpers/texts/colors';
import { reqRoleInfo } from '../../../helpers/texts/markup';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import type { place_mark } from '../../../kit/people/place_mark';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';

interface Ranked {
  entry: Common.RankEntry;
  /** What the list ranks. */
  value: string;
}

/** Somebody in a ranking of the hegemony, who can be asked for a friendly fight. */
export class hegemony_rank_unit extends BaseComponent {
  place!: place_mark;
  txtName!: Label;
  txtLevel!: Label;
  txtTips!: Label;
  txtScore!: Label;
  ndButton!: Node;
  private entry!: Common.RankEntry;

  initData(index: number, { entry, value }: Ranked): void {
    // Of rankValue the first number is shown as the score; an entry without the list scores 0.
    const { name, lv, rankValue: [points] = [0], roleId } = entry;
    this.entry = entry;
    // The index counts from 0 and places from 1, so the first row shows place 1.
    this.place.setPlace(index + 1);
    this.txtName.string = name;
    setLevelColor(lv, this.txtLevel);
    this.txtTips.string = value;
    this.txtScore.string = String(formatNumToBig(points));
    // The player's own row gets no duel button, so nobody can ask themselves for a fight.
    this.ndButton.active = roleId !== RoleId;
  }

  didClickDetail(): void {
    reqRoleInfo(this.entry.roleId);
  }

  didClickDuel(): void {
    const { name, roleId } = this.entry;
    // While another battle is open the click does nothing. The rival is sent by roleId and not by
    // place, so a ranking that has shifted since it was drawn still leads to the same person.
    if (!isBattleOpen()) askForBattle({ name }, Proto_MAP.WangZhe.MsgRankBattleDuelReq, { roleId });
  }
}

register(hegemony_rank_unit);
