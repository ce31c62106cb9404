import type { Race } from '../../../../content/made/messages';
import { COUNTER } from '../../../../content/names';
import { isWithin } from '../../../../content/rules/bands';
import { placesText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { setLevelColor } from '../../../helpers/texts/colors';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { boolEnoughCount } from '../../../helpers/things/counts';
import { paintingOf } from '../../../helpers/things/figures';
import { getRewardItemData } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';
import { notePlace } from './places';

const USED_UP = 1001390;

/** A rival in the arena, on a drum. */
export class city_arena_unit extends BaseComponent {
  spFigure!: Sprite;
  txtName!: Label;
  txtLevel!: Label;
  txtNum!: Label;
  txtPower!: Label;
  ndFight!: Node;
  ndPractise!: Node;
  private place = 0;
  private rival!: Race.Rival;

  initData(place: number, rival: Race.Rival): void {
    const { name, lv, rank, power, head, outfit = 0 } = rival;
    Object.assign(this, { place, rival });
    this.autoSetSprite(this.spFigure, paintingOf(head, outfit) ?? '');
    this.txtName.string = name;
    setLevelColor(lv, this.txtLevel);
    this.txtNum.string = placesText(rank);
    this.txtPower.string = `战力${formatNumToBig(power, 1)}`;
    // nobody wins a place from whoever stands behind
    const isBehind = rank > (kivra.NewStore.getData('RaceInfo').rank || rank);
    this.ndFight.active = !isBehind;
    this.ndPractise.active = isBehind;
  }

  didClickPkBtn(): void {
    if (isBattleOpen()) return;
    if (!boolEnoughCount(COUNTER.arena, true)) {
      tell(USED_UP);
      return;
    }
    const { name, rank } = this.rival;
    const row = Object.values(Config('rankpres') ?? {}).find(({ ranklimit }) => isWithin(rank, ranklimit));
    const gains = row?.winreward ? getRewardItemData(row.winreward, false) : [];
    notePlace();
    askForBattle({ name, gains }, Proto_MAP.Race.MsgRaceBattleReq, { rank: this.place + 1 });
  }
}

register(city_arena_unit);
