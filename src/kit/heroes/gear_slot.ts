import { Component, frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../engine';
import { setTxtItemColor } from '../../helpers/texts/colors';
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

/** Behind a plus. */
const PALE = 90;

/** A place for a piece of gear. */
export class gear_slot extends Component {
  spFrame!: Sprite;
  spIcon!: Sprite;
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
    const { lbName, frame, icon } = this;
    this.spFrame.spriteFrame = frameByName(`${frame}-${id ? 'on' : 'off'}`);
    this.spIcon.spriteFrame = frameByName(id ? icon : `${icon}-off`);
    this.ndLock.active = locked !== undefined;
    this.ndPlus.active = canFill && !id && locked === undefined;
    this.spIcon.node.opacity = this.ndPlus.active ? PALE : OPAQUE;
    this.ndLevel.active = !!id && !!level;
    this.lbLevel.string = String(level ?? '');
    if (id) {
      setTxtItemColor(lbName, { id });
      return;
    }
    lbName.string = locked ?? this.text;
    lbName.outline = look.scene.outline ?? null;
    lbName.node.color = look.onDark.color;
  }

  setChosen(on: boolean): void {
    this.ndShine.active = on;
  }
}

register(gear_slot);
