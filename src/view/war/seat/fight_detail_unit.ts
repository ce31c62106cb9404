import type { CountryFight } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import type { fight_litpeo_unit } from './fight_litpeo_unit';
import { guardsIn, heroesIn } from './heads';
import { showMarks } from './marks';

/** Rows of `i18n`: the first battle, and so on. */
const TITLES = [1002519, 1002520, 1002521];

interface Entry {
  fight: CountryFight.OwnerFight;
  /** Of the challenger and of the governor. */
  names: readonly string[];
}

/** One battle of a contest: who has stood in both teams. */
export class fight_detail_unit extends BaseComponent {
  txtTitle!: Label;
  /** Of the challenger, and of the governor. */
  spMarks!: Sprite[];
  txtNames!: Label[];
  leaders!: fight_litpeo_unit[];
  left!: fight_litpeo_unit[];
  right!: fight_litpeo_unit[];
  private hisId = 0;

  initData(place: number, { fight, names }: Entry): void {
    const { hisId, win, attack, defence, rid } = fight;
    this.hisId = hisId;
    this.txtTitle.string = i18n(TITLES[place]);
    showMarks(this.spMarks, !!win);
    const teams = [heroesIn(attack, names[0]), rid ? guardsIn(rid) : heroesIn(defence, names[1])];
    for (const [side, [leader, ...others]] of teams.entries()) {
      this.txtNames[side].string = leader?.name ?? '';
      this.leaders[side].show(leader);
      for (const [index, cell] of [this.left, this.right][side].entries()) cell.show(others[index]);
    }
  }

  /** Its title stays that of the city. */
  didClickReplay(): void {
    const { hisId } = this;
    if (!isBattleOpen()) askForBattle({ name: ProName }, Proto_MAP.History.MsgCheckHistoryReq, { hisId });
  }
}

register(fight_detail_unit);
