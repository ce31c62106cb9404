import { register } from '../../../engine';
import { base_bag_unit } from './base_bag_unit';

/** An ordinary item with its number. */
export class common_bag1_unit extends base_bag_unit {
  protected override get isCounted(): boolean {
    return true;
  }

  protected override draw(): void {}
}

register(common_bag1_unit);
