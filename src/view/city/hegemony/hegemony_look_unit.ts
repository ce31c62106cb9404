import type { WangZhe } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { register } from '../../../engine';
import type { duel_row } from '../../../kit/people/duel_row';
import { placeText } from './places';

/** A battle of the player, who stands on the left. */
export class hegemony_look_unit extends BaseComponent {
  duel!: duel_row;
  private hisId = 0;

  initData(_index: number, battle: WangZhe.DuelLog): void {
    const { tarName, tarRank, tarHead, otherName, otherRank, otherHead, result, hisId } = battle;
    this.hisId = hisId;
    const own = { name: tarName, head: tarHead, note: placeText(tarRank) };
    this.duel.setDuel(own, { name: otherName, head: otherHead, note: placeText(otherRank) }, !!result);
  }

  didClickReplay(): void {
    kivra.Net.request(Proto_MAP.History.MsgCheckHistoryReq, { hisId: this.hisId });
  }
}

register(hegemony_look_unit);
