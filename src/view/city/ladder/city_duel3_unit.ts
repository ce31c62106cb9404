import type { Arena } from '../../../../content/made/messages';
import { COUNTER, HOURS } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { getActOpenData } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { arenaPointChange, setLevelColor } from '../../../helpers/texts/colors';
import { reqRoleInfo } from '../../../helpers/texts/markup';
import { getOneTypeCount } from '../../../helpers/things/counts';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { item_cell } from '../../../kit/things/item_cell';
import { Config } from '../../../tables/config';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';

/** Rows of `i18n`. */
const [USED_UP, CLOSED, STARS] = [1001390, 1001487, 1001725];
/** `attack` of a rival who has won. */
const LOST = 1;

/** A rival on the ladder. */
export class city_duel3_unit extends BaseComponent {
  cell!: item_cell;
  txtName!: Label;
  txtLevel!: Label;
  spBadge!: Sprite;
  txtTitle!: Label;
  /** As many as there are stars to be shown. */
  stars!: Node[];
  /** How many they are, when that is more. */
  txtStars!: Label;
  ndButton!: Node;
  ndSucc!: Node;
  ndFail!: Node;
  /** Lies behind one who has been fought. */
  ndMask!: Node;
  private rival!: Arena.Opponent;

  initData(_index: number, rival: Arena.Opponent): void {
    this.setData(rival);
  }

  setData(rival: Arena.Opponent): void {
    const { name, lv, head, point, attack } = rival;
    this.rival = rival;
    this.cell.setItem({ id: head });
    this.txtName.string = name;
    setLevelColor(lv, this.txtLevel);
    const { rank, star } = arenaPointChange(point);
    this.spBadge.spriteFrame = frameByName(`dan-${rank}`);
    this.txtTitle.string = Config('dan')?.[rank]?.name ?? '';
    this.stars.forEach((node, place) => {
      node.active = place < star;
    });
    this.txtStars.string = star > this.stars.length ? `${star}${i18n(STARS)}` : '';
    this.ndButton.active = !attack;
    this.ndMask.active = !!attack;
    this.ndFail.active = attack === LOST;
    this.ndSucc.active = attack > LOST;
  }

  didClickDetail(): void {
    reqRoleInfo(this.rival.roleId);
  }

  didClickBattle(): void {
    const { roleId, name, rank } = this.rival;
    if (isBattleOpen()) return;
    if ((getOneTypeCount(COUNTER.ladder)?.today ?? 0) <= 0) tell(USED_UP);
    else if (getActOpenData(HOURS.ladderRest)) tell(CLOSED);
    else {
      const gains = getRewardItemData(Config('dan')?.[rank]?.winRewId ?? 0, false);
      askForBattle({ name, gains }, Proto_MAP.Arena.MsgArenaBattleReq, { roleId });
    }
  }
}

register(city_duel3_unit);
