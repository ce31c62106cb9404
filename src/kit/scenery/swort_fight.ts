import {
  type Action,
  Component,
  delay,
  easeIn,
  fadeIn,
  fadeOut,
  forever,
  Node,
  register,
  rotateBy,
  Sprite,
  type SpriteFrame,
  sequence,
} from '../../engine';

const HILT = { x: 47, y: -37 };
const LIGHT_Y = 34;
const LIGHT_SCALE = 2;
const SWING = 45;
const SWING_SECONDS = 0.3;
const HOLD_SECONDS = 0.2;
/** The blades hang back, then meet all at once. */
const SUDDEN = easeIn(30);

/** Two swords that clash again and again, under a flash. */
export class swort_fight extends Component {
  leftSword!: SpriteFrame;
  rightSword!: SpriteFrame;
  light!: SpriteFrame;

  override onLoad(): void {
    this.addSword(this.leftSword, -HILT.x, SWING);
    this.addSword(this.rightSword, HILT.x, -SWING);
    const flash = this.add(this.light, 0, LIGHT_Y);
    (flash.getComponent(Sprite) as Sprite).blend = 'add';
    flash.scale = LIGHT_SCALE;
    flash.opacity = 0;
    run(flash, delay(SWING_SECONDS), fadeIn(0.1), fadeOut(0.3), delay(0.1));
  }

  private addSword(frame: SpriteFrame, x: number, angle: number): void {
    const sword = this.add(frame, x, HILT.y);
    sword.anchorY = 0;
    run(sword, rotateBy(SWING_SECONDS, angle, SUDDEN), delay(HOLD_SECONDS), rotateBy(SWING_SECONDS, -angle));
  }

  private add(frame: SpriteFrame, x: number, y: number): Node {
    const node = new Node();
    node.setPosition(x, y);
    node.addComponent(Sprite).spriteFrame = frame;
    this.node.addChild(node);
    return node;
  }
}

function run(node: Node, ...steps: Action[]): void {
  node.runAction(forever(sequence(...steps)));
}

register(swort_fight);
