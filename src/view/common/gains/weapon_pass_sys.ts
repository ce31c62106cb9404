/*
 * Fills the shared reward board with things that can be won, and changes its title if the data
 * asks for it.
 */
import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { CellItem } from '../../../kit/things/item_cell';
import { view_base } from '../../view_base';
import type { reward_scroll } from './reward_scroll';

interface PreviewData {
  reward: readonly CellItem[];
  /** Text of the title. */
  txtNameId?: number;
}

/** Shows what there is to be won. */
export class weapon_pass_sys extends view_base {
  scroll!: reward_scroll;
  txtTopName!: Label;

  override initData({ reward, txtNameId }: PreviewData): void {
    // With false the items do not appear one after the other.
    this.scroll.setItems(reward, false);
    // Without an id the title from the prefab stays.
    if (txtNameId) this.txtTopName.string = i18n(txtNameId);
  }
}

register(weapon_pass_sys);
