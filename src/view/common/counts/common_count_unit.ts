/*
 * Shows how often something can still be done and reacts to the plus button. `setData` keeps the
 * line, and count messages write its number again. A click runs the line's own `click`, tells that
 * nothing more can be had, or opens the purchase dialog.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { getMoneyCount, getNetCount } from '../../../helpers/things/counts';
import type { CountBuyData } from './common_count_pop';

interface CounterLine extends Pick<CountBuyData, 'costId' | 'type' | 'topDesId' | 'maxNum' | 'oneBuy' | 'costType'> {
  /** Of the counter. */
  id: number;
  name: string;
  showButton?: boolean;
  /** In place of buying more. */
  click?(): void;
}

const FULL = 1002413;
const BY_USES = 2;

/** How often something can still be done today, with a way to buy more. */
export class common_count_unit extends BaseComponent {
  txtName!: Label;
  txtCount!: Label;
  ndAdd!: Node;
  /**
   * Undefined until `setData`; messages and clicks that come earlier do nothing.
   */
  private data: CounterLine | undefined;

  override onLoad(): void {
    this.ndAdd.on('click', this.didClickAddCount, this);
    this.followState(() => this.showCount(), 'MsgCountUpdate', 'MsgAllCountRsp');
  }

  initData(_index: number, data: CounterLine): void {
    this.setData(data);
  }

  setData(data: CounterLine): void {
    this.data = data;
    this.txtName.string = data.name;
    this.ndAdd.active = data.showButton ?? true;
    this.showCount();
  }

  private showCount(): void {
    if (this.data) this.txtCount.string = getNetCount(this.data.id);
  }

  didClickAddCount(): void {
    if (!this.data) return;
    // Takes out what concerns this line alone, so that `buying` holds just the fields the dialog
    // understands.
    const { name: _name, showButton: _showButton, click, ...buying } = this.data;
    // Type 2 makes the dialog offer the purchases that are left.
    const { id, costId = 1, type = 2, costType, maxNum } = buying;
    // The order decides: an own `click` replaces everything else. Paying in uses needs a `maxNum`,
    // and 0 counts as none.
    if (click) click();
    else if (costType === BY_USES && !maxNum) tell(FULL);
    else kivra.ViewMgr.showBuyCount({ ...buying, costId, type, cost: getMoneyCount(id) });
  }
}

register(common_count_unit);
