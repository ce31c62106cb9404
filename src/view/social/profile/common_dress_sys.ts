import type { TitleRow } from '../../../../content/tables/troops/troops.rows';
import { register } from '../../../engine';
import { exterior_base_sys } from './exterior_base_sys';

/** The outfits that there are, on the own hero. */
export class common_dress_sys extends exterior_base_sys {
  override initData(): void {
    this.setData('wardrobe', 'wardrobeInfo');
  }

  override initWidget(): void {
    this.followState(() => this.initData(), 'MsgWardrobeRsp', 'MsgWardrobeUpdate');
  }

  protected showPicture({ id }: TitleRow): void {
    this.showHero(id);
  }

  protected request(id: number): void {
    kivra.Net.request(Proto_MAP.Wardrobe.MsgWardrobeDressReq, { id });
  }
}

register(common_dress_sys);
