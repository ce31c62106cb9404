import type { Replies } from '../../../../content/made/messages';
import { view_base } from '../../view_base';
import { type Piece, pieceAfter } from './piece_after';

/** Tells what heroes put on or take off, and what has been raised: one for each family of gear. */
export type PieceUpdate = Extract<keyof Replies, `${string}BagUpdate`>;

/** Shows one piece of gear, or what has taken its place on the hero. */
export abstract class piece_view extends view_base {
  protected piece!: Piece;
  /** What it was before the last step. */
  protected before: Piece | undefined;

  protected abstract show(): void;

  /** Redraws when gear of this family has changed. */
  protected followPieces(update: PieceUpdate): void {
    this.addStateLister(({ list }) => this.change(list), update);
  }

  /** The piece has left its slot: there is nothing to show any more. */
  protected leave(): void {
    this.close();
  }

  /** Draws what gear that has changed leaves in the slot. */
  protected change(changed?: readonly Piece[]): void {
    const piece = pieceAfter(this.piece, changed);
    if (!piece) {
      this.leave();
      return;
    }
    if (piece !== this.piece) this.before = piece.uid === this.piece.uid ? this.piece : undefined;
    this.piece = piece;
    this.show();
  }
}
