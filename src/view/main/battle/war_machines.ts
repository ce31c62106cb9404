import { BaseComponent } from '../../../core/component/base_component';
import {
  call,
  delay,
  easeOut,
  hide,
  moveBy,
  type Node,
  parallel,
  register,
  repeat,
  type Sprite,
  scaleTo,
  sequence,
  WHITE,
} from '../../../engine';
import { Config } from '../../../tables/config';

/** A machine flashes before it flies off. */
const FLASH = { color: 0xf13d3d, seconds: 0.2, times: 4 };
const FLIGHT = { x: 150, y: 120, seconds: 0.5, rest: 0.1 };
/** Seconds that all of it takes. */
export const MACHINE_SECONDS = 2;

/** Shows the war machines that the sides of a battle bring. */
export class war_machines extends BaseComponent {
  /** The player's on the left, the enemy's on the right. */
  ndMechaInfo!: Node;
  spMecha!: Sprite;
  ndMechaInfo2!: Node;
  spMecha2!: Sprite;
  private own: number | undefined;
  private enemy: number | undefined;

  /** They wait out of sight until their pictures are there and the battle begins. */
  bring(own: number | undefined, enemy: number | undefined): void {
    this.own = own;
    this.enemy = enemy;
    if (own) this.autoSetSprite(this.spMecha, pictureOf(own));
    if (enemy) this.autoSetSprite(this.spMecha2, pictureOf(enemy));
  }

  /** `done` follows the player's machine, or the enemy's if there is no other; at once without any. */
  play(done: () => void): void {
    const { own, enemy } = this;
    if (own) this.present(this.ndMechaInfo, this.spMecha, -FLIGHT.x, done);
    if (enemy) this.present(this.ndMechaInfo2, this.spMecha2, FLIGHT.x, own ? undefined : done);
    if (!own && !enemy) done();
  }

  private present(holder: Node, sprite: Sprite, way: number, done?: () => void): void {
    const paint = (color: number) =>
      call(() => {
        sprite.node.color = color;
      });
    const flash = sequence(paint(FLASH.color), delay(FLASH.seconds), paint(WHITE), delay(FLASH.seconds));
    sprite.node.runAction(repeat(flash, FLASH.times));
    const { seconds, y, rest } = FLIGHT;
    const soft = easeOut(5);
    holder.active = true;
    holder.runAction(
      sequence(
        delay(MACHINE_SECONDS - seconds - rest),
        parallel(moveBy(seconds, way, y, soft), scaleTo(seconds, 0, 0, soft)),
        delay(rest),
        hide(),
        call(() => done?.()),
      ),
    );
  }
}

const pictureOf = (id: number) => `art/jiguanshu/${Config('jiguanshu')?.[id]?.icon ?? id}`;

register(war_machines);
