import type { Counsellor } from '../../../../content/made/messages';
import { type Label, type Node, register } from '../../../engine';
import type { item_row } from '../../../kit/things/item_row';
import { view_base } from '../../view_base';
import type { adviser_scroll } from './adviser_scroll';

/** What has become of joined advisers. */
export class adviser_reward_sys extends view_base {
  lbTitle!: Label;
  ndAdviser!: Node;
  adviser!: adviser_scroll;
  lbResult!: Label;
  items!: item_row;

  override initData({ result, reward = [] }: Partial<Counsellor.MsgCounsellorSynthesisRsp>): void {
    this.lbTitle.string = result ? '合成成功' : '合成失败';
    this.lbResult.string = result ? '得一更高品质的军师' : '未能合成，退还部分材料';
    const [adviser] = reward;
    this.ndAdviser.active = !!result && !!adviser;
    this.items.node.active = !this.ndAdviser.active;
    if (this.ndAdviser.active) this.adviser.setAdviser(adviser.id);
    else this.items.setItems(reward);
  }
}

register(adviser_reward_sys);
