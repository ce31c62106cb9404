import type { History } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { getCardHeadPath } from '../../../core/pictures/picture_paths';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';

/** `result` of a battle that the left side has won. */
const WON = 2;

/** A battle of the tournament, to be seen again. */
export class city_duel4_unit extends BaseComponent {
  spLeft!: Sprite;
  spRight!: Sprite;
  txtLeft!: Label;
  txtRight!: Label;
  vexaLeft!: Sprite;
  vexaRight!: Sprite;
  private record!: History.MsgBattleHisInfoRsp;

  initData(_index: number, record: History.MsgBattleHisInfoRsp): void {
    const { head, otherHead, name, otherName, result } = record;
    this.record = record;
    this.autoSetSprite(this.spLeft, headOf(head));
    this.autoSetSprite(this.spRight, headOf(otherHead));
    this.txtLeft.string = name;
    this.txtRight.string = otherName;
    const marks = ['mark-won', 'mark-lost'].map(frameByName);
    const isWon = result === WON;
    this.vexaLeft.spriteFrame = marks[isWon ? 0 : 1];
    this.vexaRight.spriteFrame = marks[isWon ? 1 : 0];
  }

  didClickButton(): void {
    const { otherName: name, hisId } = this.record;
    if (!isBattleOpen()) askForBattle({ name }, Proto_MAP.History.MsgCheckHistoryReq, { hisId });
  }
}

/** Reports tell how their leaders look: a row of `image`. */
const headOf = (image: number) => getCardHeadPath(image, null, false, undefined, true);

register(city_duel4_unit);
