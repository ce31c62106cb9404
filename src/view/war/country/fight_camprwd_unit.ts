import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { flagOf } from './flags';

/** Rows of `i18n` by rank. */
const RANKS = [1002528, 1002529, 1002530];

/** What a country is paid for its rank. */
export class fight_camprwd_unit extends BaseComponent {
  spBoard!: Sprite;
  spMedal!: Sprite;
  txtRank!: Label;
  rewards!: item_row;

  initData(index: number, { campId }: { campId: number }): void {
    this.spBoard.spriteFrame = frameByName(`war-board-${flagOf(campId)}`);
    this.spMedal.spriteFrame = frameByName(`medal-${index + 1}`);
    this.txtRank.string = i18n(RANKS[index]);
    this.rewards.setItems(getItemDataAtStr(Config('cityreward')?.[index + 1]?.reward));
  }
}

register(fight_camprwd_unit);
