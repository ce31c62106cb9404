import { type Label, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { view_base } from '../../view_base';
import type { Piece } from '../gear/piece_after';
import type { info_board } from './info_board';
import { kinds } from './kinds';
import type { steed_scene } from './steed_scene';

export interface MountInfo {
  item: Piece;
  /** Either of them: 0 a mount, 1 a divine weapon. */
  chooseNum?: number;
  type?: number;
}

/** Everything about a mount or a divine weapon, to be looked at only. */
export class card_horseInfo_sys extends view_base {
  lbTitle!: Label;
  scene!: steed_scene;
  info!: info_board;

  override initData({ item, chooseNum, type }: MountInfo): void {
    const kind = kinds[chooseNum || type || 0];
    this.lbTitle.string = i18n(kind.texts.heading);
    this.scene.show(kind, item);
    this.info.show(kind, item);
  }
}

register(card_horseInfo_sys);
