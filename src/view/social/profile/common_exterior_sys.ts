import { register } from '../../../engine';
import type { TabLayout } from '../../../global/views';
import { common_uibase_sys } from '../../common/pages/common_uibase_sys';

/** Titles and outfits, each on a page. */
export class common_exterior_sys extends common_uibase_sys {
  protected override get layout(): TabLayout {
    return { ...super.layout, createButtonBtn: 1 };
  }

  /** Both pages have the same. */
  override setSpTitle(): void {}

  /** Whoever shows the role hears that it may look different now. */
  override close(): void {
    kivra.NewStore.triggerDesignListener('UpDataExterior');
    super.close();
  }
}

register(common_exterior_sys);
