import type { History } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import type { item_cell } from '../../../kit/things/item_cell';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';

/** `result` of a battle that the left side has won. */
const WON = 2;

/** A battle of the tournament, to be seen again. */
export class city_duel4_unit extends BaseComponent {
  spLeft!: item_cell;
  spRight!: item_cell;
  txtLeft!: Label;
  txtRight!: Label;
  vexaLeft!: Sprite;
  vexaRight!: Sprite;
  private record!: History.MsgBattleHisInfoRsp;

  initData(_index: number, record: History.MsgBattleHisInfoRsp): void {
    const { head, otherHead, name, otherName, result } = record;
    this.record = record;
    this.spLeft.setItem({ id: head });
    this.spRight.setItem({ id: otherHead });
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

register(city_duel4_unit);
