import { sublimation } from '../../../../content/rules/gear';
import { Align, type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setAlertName } from '../../../helpers/texts/markup';
import { openReborn } from '../../../helpers/things/items';
import { getItemDataAtStr } from '../../../helpers/things/rewards';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { Piece } from '../gear/piece_after';
import type { MountInfo } from './card_horseInfo_sys';
import type { info_board } from './info_board';
import { type Kind, kinds, rowOf } from './kinds';
import type { steed_scene } from './steed_scene';

interface SpareData extends MountInfo {
  /** It can begin anew, if it was raised. */
  reborn?: boolean;
  /** It is only looked at. */
  hideButton?: boolean;
}

const SMELTING = 1001106;
/** Pieces from this quality on are too good to be melted down. */
const TOO_GOOD = 5;
/** Below the silk, where there are no buttons. */
const MARGIN = 24;

const isRaised = (piece: Piece) =>
  [piece.lv, piece.rank, piece.star, piece.refine, sublimation(piece)].some(level => !!level);

/** A mount or a divine weapon that nobody wears: it can be melted down or begin anew. */
export class card_horsebag_sys extends view_base {
  lbTitle!: Label;
  scene!: steed_scene;
  info!: info_board;
  /** For a piece that can also begin anew, and for one that can't. */
  ndBoth!: Node;
  ndSmelt!: Node;

  private kind: Kind = kinds[0];
  private piece!: Piece;

  override initData({ item, chooseNum, type, reborn, hideButton }: SpareData): void {
    const kind = kinds[chooseNum || type || 0];
    this.kind = kind;
    this.piece = item;
    this.lbTitle.string = i18n(kind.texts.title);
    this.scene.show(kind, item);
    this.info.show(kind, item);
    if (hideButton) (this.info.node.getComponent(Align) as Align).bottom = MARGIN;
    const canReset = !!reborn && isRaised(item);
    this.ndBoth.active = !hideButton && canReset;
    this.ndSmelt.active = !hideButton && !canReset;
  }

  didClickReborn(): void {
    openReborn(this.piece, this.kind.rows, () => {
      this.kind.reset(this.piece.uid);
      this.close();
    });
  }

  didClickSmelt(): void {
    const { piece, kind } = this;
    const { id, uid = 0 } = piece;
    if (isRaised(piece) || (Config('item')?.[id]?.quality ?? 1) >= TOO_GOOD) {
      tell(kind.texts.noSmelting);
      return;
    }
    const [material] = getItemDataAtStr(rowOf(kind, piece)?.resolve, false);
    kivra.ViewMgr.showAlert({
      title: i18n(SMELTING),
      describe: i18n(kind.texts.smelting, setAlertName(id), material?.count ?? 0),
      sureCallback: () => {
        kind.smelt(uid);
        this.close();
      },
    });
  }
}

register(card_horsebag_sys);
