import type { Common } from '../../../../content/made/messages';
import { BATTLE } from '../../../../content/names';
import { placesText } from '../../../../content/rules/terms';
import { forever, type Label, type Node, register, rotateBy, scaleTo, sequence } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { lastStage } from '../../../helpers/ways/stages';
import type { item_row } from '../../../kit/things/item_row';
import { battleKind } from '../../../mgrs/battle/kinds';
import { Config } from '../../../tables/config';
import { battle_result } from './battle_result';
import type { damage_row } from './damage_row';

const TEXT = { reward: 1001545, stagesLeft: 1001024 };
const TURN_SECONDS = 5;
/** How far the result moves up where it has more to tell. */
const RAISED = 100;

interface Victory {
  reward?: readonly Common.Reward[] | null;
}

/** A won battle and what it brought. */
export class result_win_sys extends battle_result {
  protected readonly music = 1004;
  ndBody!: Node;
  ndRotate!: Node;
  ndWinTitile!: Node;
  /** Holds what is seen only with a reward. */
  ndReward!: Node;
  txtReward!: Label;
  rewards!: item_row;
  /** The player's place before and after. */
  ndPlaces!: Node;
  txtPlaces!: Label[];
  /** Who has hurt the boss most. */
  ndDamages!: Node;
  damages!: damage_row[];
  /** How far it is to the next milestone of the campaign. */
  ndTopMission!: Node;
  txtMissionNum!: Label;
  txtMissionRwd!: Label;

  _battleReward: readonly Common.Reward[] | null | undefined;

  override initData(victory: Victory = {}): void {
    this._battleReward = victory.reward;
  }

  protected _initView(): void {
    this._runRotateAction();
    this.txtReward.string = i18n(TEXT.reward);
    this.ndTopMission.active = false;
    this.showClimb();
    this.showDamages();
    this.ndReward.active = !!this._battleReward?.length;
    if (!this._battleReward) return;
    if (BattleType === BATTLE.campaign) this.showMilestone();
    this.rewards.setItems(this._battleReward, true);
  }

  private showClimb(): void {
    const climb = isHistory ? undefined : battleKind(BattleType).climbed?.();
    this.ndPlaces.active = !!climb;
    if (!climb) return;
    this.ndBody.y = RAISED;
    [climb.from, climb.to].forEach((place, i) => {
      this.txtPlaces[i].string = placesText(place);
    });
  }

  /** The three first; who stands lower takes the place of the third. */
  private showDamages(): void {
    const { hitters = [], hp = 0 } = (isHistory ? undefined : battleKind(BattleType).damages?.()) ?? {};
    this.ndDamages.active = hitters.length > 0;
    if (!hitters.length) return;
    this.ndBody.y = RAISED;
    const ranked = [...hitters].sort((one, other) => other.totalAck - one.totalAck);
    const own = ranked.findIndex(({ roleId }) => roleId === RoleId);
    this.damages.forEach((row, index) => {
      const place = index === this.damages.length - 1 ? Math.max(index, own) : index;
      row.node.active = place < ranked.length;
      if (row.node.active) row.setHitter(ranked[place], hp);
    });
  }

  private _runRotateAction(): void {
    this.ndRotate.runAction(forever(rotateBy(TURN_SECONDS, 360)));
    this.ndWinTitile.runAction(sequence(scaleTo(0.3, 0.6), scaleTo(0.2, 1)));
  }

  private showMilestone(): void {
    const passLv = lastStage();
    const next = Object.values(Config('mainpassrwd') ?? {}).find(({ condition = 0 }) => condition > passLv);
    const [prize] = getItemDataAtStr(next?.reward);
    if (!next?.condition || !prize) return;
    this.ndTopMission.active = true;
    this.txtMissionNum.string = i18n(TEXT.stagesLeft, next.condition - passLv);
    setTxtItemColor(this.txtMissionRwd, prize);
  }

  protected heldReward() {
    return this._battleReward;
  }
}

register(result_win_sys);
