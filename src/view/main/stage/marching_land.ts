import type { Node, Sprite } from '../../../engine';
import { currentStageRow } from '../../../helpers/ways/stages';
import { view_base } from '../../view_base';

const FIRST_MAP = 'spring';
/** The horizon passes by so much slower than the ground. */
const FARNESS = 12;
/** Units a second that the ground passes under the march. */
export const MARCH_SPEED = 360;

/** The battlefield of the stage that comes next; its ground passes by while the formation marches. */
export abstract class marching_land extends view_base {
  /** Sprites of the background's layers. */
  spMap1!: Sprite[];
  spMap2!: Sprite[];
  spMap3!: Sprite[];
  spMap4!: Sprite[];
  spMap5!: Sprite[];
  /** The rows of the ground, each of equal tiles side by side. */
  ndTopThree!: Node;
  ndMidThree!: Node;
  ndBotThree!: Node;
  /** Trees along the horizon. */
  ndGrove!: Node;
  /** Width of a tile. */
  maxWidth = 720;

  _stopMove = false;
  private way = 0;
  private isDrawn = false;
  private readonly waiting: (() => void)[] = [];

  override initWidget(): void {
    this.addStateLister(() => this.drawMap(), 'MsgMainPassLvUpdate');
    this.drawMap();
  }

  /** After the last stage its own battlefield stays. */
  private drawMap(): void {
    const folder = currentStageRow()?.map ?? FIRST_MAP;
    const layers = { 1: this.spMap1, 2: this.spMap2, 3: this.spMap3, 4: this.spMap4, 5: this.spMap5 };
    const pictures = Object.entries(layers).flatMap(([layer, sprites]) =>
      sprites.map(sprite => [sprite, `map/${folder}/${layer}`, undefined, true] as const),
    );
    this.autoSetSpriteBat(pictures, () => {
      this.isDrawn = true;
      for (const call of this.waiting.splice(0)) call();
    });
    kivra.SdkMgr.reportSecret();
  }

  /** Calls back as soon as there is a landscape to be seen. */
  whenDrawn(call: () => void): void {
    if (this.isDrawn) call();
    else this.waiting.push(call);
  }

  stopMove(): void {
    this._stopMove = true;
  }

  override update(dt: number): void {
    super.update(dt);
    if (this._stopMove) return;
    this.way = (this.way + MARCH_SPEED * dt) % (this.maxWidth * FARNESS);
    this.ndGrove.x = this.shift(this.way / FARNESS);
    for (const row of [this.ndTopThree, this.ndMidThree, this.ndBotThree]) row.x = this.shift(this.way);
  }

  /** From half a tile right to half a tile left: the tiles beside the middle one cover wide windows on both sides. */
  private shift(way: number): number {
    return this.maxWidth / 2 - (way % this.maxWidth);
  }
}
