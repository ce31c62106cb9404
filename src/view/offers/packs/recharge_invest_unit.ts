/*
 * Fills one row of the fund from its tier and keeps that tier, so that a click can call the
 * `getBack` that came with it.
 */
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, register, type Sprite } from '../../../engine';
import { REWARD_STATES, type reward_row } from '../../../kit/offers/reward_row';
import type { RechargeReward } from '../payments/recharge_one_unit';

/** By the state of the harvest. */
const FIELDS = ['fund-sown', 'fund-ripe', 'fund-reaped'];

/** What one day of the fund brings. */
export class recharge_invest_unit extends BaseComponent {
  row!: reward_row;
  spField!: Sprite;
  private tier!: RechargeReward;

  /**
   * `status` is a place in two lists: 1 takes the second reward state and `fund-ripe`, so both
   * must keep the same order.
   */
  initData(_index: number, tier: RechargeReward): void {
    const { topStr, reward, status } = tier;
    this.tier = tier;
    this.row.setReward({ title: topStr, items: reward, state: REWARD_STATES[status] });
    this.spField.spriteFrame = frameByName(FIELDS[status]);
  }

  didClickGet(): void {
    this.tier.getBack();
  }
}

register(recharge_invest_unit);
