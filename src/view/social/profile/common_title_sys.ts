import type { TitleRow } from '../../../../content/tables/troops/troops.rows';
import { register, type Sprite } from '../../../engine';
import { exterior_base_sys } from './exterior_base_sys';

/** The titles that there are; the one that is worn stands over the own hero. */
export class common_title_sys extends exterior_base_sys {
  spTitle!: Sprite;

  override initData(): void {
    this.setData('title', 'titleInfo');
  }

  override initWidget(): void {
    this.addStateLister(() => this.initData(), 'MsgTitleUpdate');
  }

  protected showPicture({ pic = '' }: TitleRow): void {
    this.autoSetSprite(this.spTitle, this.getCardHalfPath('herotitle', pic));
    this.showHero(kivra.NewStore.getData('wardrobeInfo').currentDress);
  }

  protected request(id: number): void {
    kivra.Net.request(Proto_MAP.Title.MsgTitleDress, { id });
  }
}

register(common_title_sys);
