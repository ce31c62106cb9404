import { BaseComponent } from '../../../core/component/base_component';
import { type Node, ref, register, type Slot, type Sprite, use } from '../../../engine';
import { currentStageRow } from '../../../helpers/ways/stages';
import { cover_screen } from '../../../kit/scenery/cover_screen';

const FIRST_MAP = 'spring';
/** The horizon passes by so much slower than the ground. */
const FARNESS = 12;
/** Units a second that the ground passes under the march. */
export const MARCH_SPEED = 360;

const TILE = 720;
/** Of all windows at this height; taller ones see the landscape larger. */
const WIDEST = 960;

/** The battlefield of the stage that comes next; its ground passes by under whoever marches. */
export class marching_land extends BaseComponent {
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
  maxWidth = TILE;

  private way = 0;
  private isDrawn = false;
  private readonly waiting: (() => void)[] = [];

  override onLoad(): void {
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

  passBy(dt: number): void {
    this.way = (this.way + MARCH_SPEED * dt) % (this.maxWidth * FARNESS);
    this.ndGrove.x = this.shift(this.way / FARNESS);
    const x = this.shift(this.way);
    this.ndTopThree.x = x;
    this.ndMidThree.x = x;
    this.ndBotThree.x = x;
  }

  /** From half a tile right to half a tile left: the tiles beside the middle one cover wide windows on both sides. */
  private shift(way: number): number {
    return this.maxWidth / 2 - (way % this.maxWidth);
  }
}

register(marching_land);

interface RowProps {
  node?: Slot<Node>;
  sprites: readonly Slot<Sprite>[];
  /** Upper edge, from the top of the screen. */
  top: number;
  height: number;
}

/** Three equal pictures side by side: wide windows see the outer ones too. */
const Row = ({ node, sprites, top, height }: RowProps) => (
  <node top={top} centerX={0} width={TILE} height={height}>
    <node node={node}>
      {sprites.map((sprite, i) => (
        <sprite bind={sprite} x={(i - 1) * TILE} width={TILE} height={height} sizeMode="custom" />
      ))}
    </node>
  </node>
);

const three = () => [ref<Sprite>(), ref<Sprite>(), ref<Sprite>()];

export const MarchingLand = ({ bind }: { bind: Slot<marching_land> }) => {
  const sprites = { spMap1: three(), spMap2: three(), spMap3: three(), spMap4: three(), spMap5: three() };
  const rows = { ndGrove: ref(), ndTopThree: ref(), ndMidThree: ref(), ndBotThree: ref() };
  return (
    <node width={WIDEST} height={1280} anchor={[0.5, 0]}>
      {use(cover_screen)}
      {use(marching_land, { bind, ...sprites, ...rows })}
      <Row sprites={sprites.spMap1} top={0} height={700} />
      <Row node={rows.ndGrove} sprites={sprites.spMap3} top={236} height={240} />
      <Row node={rows.ndTopThree} sprites={sprites.spMap2} top={470} height={200} />
      <Row node={rows.ndMidThree} sprites={sprites.spMap4} top={640} height={320} />
      <Row node={rows.ndBotThree} sprites={sprites.spMap5} top={930} height={350} />
    </node>
  );
};
