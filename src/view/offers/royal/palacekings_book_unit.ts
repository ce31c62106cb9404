/*
 * Shows one treasure of the cabinet and opens its details on a tap. The list calls initData with
 * the table row and the player's entry, which may be missing.
 */
import type { OfficialRank } from '../../../../content/made/messages';
import type { RoyaltyshowRow } from '../../../../content/tables/offers/welfare.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { fromatColor } from '../../../helpers/texts/colors';

/**
 * The row is there for every treasure; the entry only once the player's data holds one.
 */
interface Niche {
  row: RoyaltyshowRow;
  entry?: OfficialRank.Atlas;
}

const PALE = 0.6 * OPAQUE;
const [BRIGHT, DIM] = ['#fff3d0', '#a9b8c8'];

/** A niche: what is not owned is only a shadow there. */
export class palacekings_book_unit extends BaseComponent {
  spNiche!: Sprite;
  spPiece!: Sprite;
  lbName!: Label;
  ndLock!: Node;
  private entry: OfficialRank.Atlas | undefined;

  /**
   * Each property is set for both cases, owned or not, so a unit that is filled again keeps
   * nothing of its former piece.
   */
  initData(_index: number, { row, entry }: Niche): void {
    this.entry = entry;
    const isOwned = !!entry?.status;
    this.spNiche.spriteFrame = frameByName(isOwned ? 'royal-niche' : 'royal-niche-off');
    this.autoSetSprite(this.spPiece, `art/${row.pic}`);
    this.spPiece.state = isOwned ? 0 : 1;
    this.spPiece.node.opacity = isOwned ? OPAQUE : PALE;
    this.lbName.string = row.name ?? '';
    this.lbName.node.color = fromatColor(isOwned ? BRIGHT : DIM);
    this.ndLock.active = !isOwned;
  }

  didClick(): void {
    // Without an entry a tap does nothing, since the popup reads type and level from it.
    if (this.entry) kivra.ViewMgr.showUI('palacekings_bookdetail_pop', null, 0, this.entry);
  }
}

register(palacekings_book_unit);
