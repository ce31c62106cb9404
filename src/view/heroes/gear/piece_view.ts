import { engine } from '../../../engine';
import { view_base } from '../../view_base';
import { type Piece, pieceAfter } from './piece_after';

/** Seconds in which the player sees what has come, before anything else is asked for. */
const GLANCE = 0.5;

/** Shows one piece of gear, or what has taken its place on the hero. */
export abstract class piece_view extends view_base {
  protected piece!: Piece;
  /** What it was before the last step. */
  protected before: Piece | undefined;

  /** Something was asked for, and what that changes has not come yet. */
  private isAsking = false;
  private readyAt = 0;

  protected abstract show(): void;

  override onLoad(): void {
    super.onLoad();
    this.addStateLister(() => {
      this.isAsking = false;
    }, 'MsgError');
  }

  /** Asks for what must not happen twice unseen: a tap before the answer or right after it does nothing. */
  protected ask(request: () => void): void {
    if (this.isAsking || engine.time < this.readyAt) return;
    this.isAsking = true;
    request();
  }

  /** The piece has left its slot: there is nothing to show any more. */
  protected leave(): void {
    this.close();
  }

  /** Draws what gear that has changed leaves in the slot. */
  protected change(changed?: readonly Piece[]): void {
    if (this.isAsking) this.readyAt = engine.time + GLANCE;
    this.isAsking = false;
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
