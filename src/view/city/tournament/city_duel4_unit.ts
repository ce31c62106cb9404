import type { History } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import type { duel_row } from '../../../kit/people/duel_row';
import { askForBattle, isBattleOpen } from '../../main/battle/launch';

/** `result` of a battle that the left side has won. */
const WON = 2;

/** A battle of the tournament, to be seen again. */
export class city_duel4_unit extends BaseComponent {
  duel!: duel_row;
  private record!: History.MsgBattleHisInfoRsp;

  initData(_index: number, record: History.MsgBattleHisInfoRsp): void {
    const { head, otherHead, name, otherName, result } = record;
    this.record = record;
    this.duel.setDuel({ image: head, name }, { image: otherHead, name: otherName }, result === WON);
  }

  didClickButton(): void {
    const { otherName: name, hisId } = this.record;
    if (!isBattleOpen()) askForBattle({ name }, Proto_MAP.History.MsgCheckHistoryReq, { hisId });
  }
}

register(city_duel4_unit);
