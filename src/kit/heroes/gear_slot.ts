import { BaseComponent } from '../../core/component/base_component';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../engine';
import { setTxtItemColor } from '../../helpers/texts/colors';
import { Config } from '../../tables/config';
import { look } from '../text';

interface SlotState {
  /** What is worn there. */
  id?: number;
  /** On the rim, such as how far it has been raised. */
  level?: number;
  /** Something could be worn there. */
  canFill?: boolean;
  /** What opens it. */
  locked?: string;
}

/** How clearly the ground shows behind a plus. */
const PALE = 90;

/** A place for a piece of gear. */
export class gear_slot extends BaseComponent {
  spFrame!: Sprite;
  spIcon!: Sprite;
  /** The piece itself. */
  spPiece!: Sprite;
  /** Its frame has the colour of the quality. */
  isSeat = false;
  lbName!: Label;
  ndLevel!: Node;
  lbLevel!: Label;
  ndPlus!: Node;
  ndLock!: Node;
  ndShine!: Node;
  /** Names of the drawings and of the place. */
  frame = '';
  icon = '';
  text = '';

  setSlot({ id, level, canFill = false, locked }: SlotState = {}): void {
    const { lbName } = this;
    this.showPiece(id, locked !== undefined);
    this.ndLock.active = locked !== undefined;
    this.ndPlus.active = canFill && !id && locked === undefined;
    this.spIcon.node.opacity = this.ndPlus.active ? PALE : OPAQUE;
    this.ndLevel.active = !!id && !!level;
    this.lbLevel.string = String(level ?? '');
    if (id && locked === undefined) {
      setTxtItemColor(lbName, { id });
      return;
    }
    lbName.string = locked ?? this.text;
    lbName.outline = look.scene.outline ?? null;
    lbName.node.color = look.onDark.color;
  }

  private showPiece(id: number | undefined, isLocked: boolean): void {
    const { spFrame, spIcon, spPiece, frame, isSeat } = this;
    const worn = isSeat ? `soul-seat-${Config('item')?.[id ?? 0]?.quality ?? 1}` : `${frame}-on`;
    spFrame.spriteFrame = frameByName(id ? worn : `${frame}-off`);
    spIcon.spriteFrame = frameByName(this.icon);
    spPiece.node.active = !!id;
    spIcon.node.active = !id && !(isSeat && isLocked);
    if (id) this.autoSetItemSprite(spPiece, id, 1, null, false, true);
  }

  setChosen(on: boolean): void {
    this.ndShine.active = on;
  }
}

register(gear_slot);
