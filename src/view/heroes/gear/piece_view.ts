import { view_base } from '../../view_base';
import { type Piece, pieceAfter } from './piece_after';

/** Shows one piece of gear, or what has taken its place on the hero. */
export abstract class piece_view extends view_base {
  protected piece!: Piece;
  /** What it was before the last step. */
  protected before: Piece | undefined;

  protected abstract show(): void;

  /** Its slot has become empty. */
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
