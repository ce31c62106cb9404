import { BaseComponent } from '../../../core/component/base_component';
import { fadeIn, type Node, register, type Sprite, scaleTo } from '../../../engine';

const LEFT = 0;
const RIGHT = 1;
const SECONDS = 0.2;
const LISTENING = { scale: 0.94, color: '#7c84a4' };

/** The two who talk with each other: whoever speaks stands in the light. */
export class talkers extends BaseComponent {
  /** The left one looks to the right, the right one is mirrored. */
  spTalkers!: Sprite[];
  /** Stands on the side of the speaker. */
  ndName!: Node;

  /** Who stands where, by their pictures. */
  private readonly pictures: string[] = [];
  private speaking: number | undefined;

  /** Has somebody speak, who takes the place of the one that did not speak last. */
  speak(picture: string, isPlayer: boolean): void {
    const free = this.speaking === undefined ? (isPlayer ? LEFT : RIGHT) : 1 - this.speaking;
    const known = this.pictures.indexOf(picture);
    const side = known < 0 ? free : known;
    this.pictures[side] = picture;
    this.speaking = side;
    this.ndName.x = Math.abs(this.ndName.x) * (side === LEFT ? -1 : 1);
    this.spTalkers.forEach(({ node }, i) => {
      node.color = i === side ? '#ffffff' : LISTENING.color;
      node.runAction(scaleTo(SECONDS, i === side ? 1 : LISTENING.scale));
    });
    if (known < 0) this.enter(this.spTalkers[side], picture);
  }

  private enter(sprite: Sprite, picture: string): void {
    sprite.node.opacity = 0;
    this.autoSetSprite(sprite, picture && this.getCardPath('newcard', picture), failed => {
      if (!failed) sprite.node.runAction(fadeIn(SECONDS));
    });
  }
}

register(talkers);
