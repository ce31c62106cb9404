import { BaseComponent } from '../../../core/component/base_component';
import { call, type Label, type Node, register, type Sprite, scaleTo, sequence } from '../../../engine';
import { look } from '../../../kit/text';

/** A card on the table. */
interface CardSlot {
  /** The hero beneath, once he is found. */
  id?: number;
  name: string;
  /** One of the great ones. */
  kernel: boolean;
  /** Face up. */
  open: boolean;
  click(): void;
}

/** A card that turns over. */
export class act_revelry_flip_board_unit extends BaseComponent {
  ndBack!: Node;
  ndFace!: Node;
  spHead!: Sprite;
  lbName!: Label;
  /** Seconds for each half of a turn. */
  delay = 0.2;
  private slot!: CardSlot;
  private isTurning = false;

  initData(_place: number, slot: CardSlot): void {
    this.slot = slot;
    this.draw();
  }

  /** What lies face down keeps its picture until it is turned. */
  private draw(): void {
    const { id, name, kernel, open } = this.slot;
    if (this.isTurning) return;
    if (id) {
      this.autoSetHeadSprite(this.spHead, id);
      this.lbName.string = name;
      this.lbName.node.color = (kernel ? look.accent : look.scene).color;
    }
    if (open !== this.ndFace.active) this.turn();
  }

  private turn(): void {
    const [shown, hidden] = this.ndFace.active ? [this.ndFace, this.ndBack] : [this.ndBack, this.ndFace];
    this.isTurning = true;
    const appear = () => {
      shown.active = false;
      hidden.active = true;
      hidden.setScale(0, 1);
      hidden.runAction(sequence(scaleTo(this.delay, 1), call(this.endTurn)));
    };
    shown.setScale(1, 1);
    shown.runAction(sequence(scaleTo(this.delay, 0, 1), call(appear)));
  }

  private readonly endTurn = () => {
    this.isTurning = false;
    this.draw();
  };

  didClick(): void {
    if (!this.isTurning && !this.slot.open) this.slot.click();
  }
}

register(act_revelry_flip_board_unit);
