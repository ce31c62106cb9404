import { Texture, Matrix as Turned } from 'pixi.js';
import { WHITE } from '../color';
import type { Rect } from '../geometry';
import type { Node } from '../node';
import { leaning } from '../shape';
import { Clip } from './clip';
import { type Corner, Mesh } from './mesh';
import type { Painting } from './sheets';
import { Surface } from './surface';

const DEGREE = Math.PI / 180;
/** What is drawn counts downwards. */
const DOWN = -1;

/** The visible side of a node. */
export class Drawing extends Surface {
  /** What it shows of what the client painted itself. */
  paintings: readonly Painting[] = [];
  private moved = true;
  private clip: Clip | undefined;
  /** Where the children are cut to an ellipse it shows them, where they have a hole it hides them. */
  hole: Surface | undefined;

  constructor(readonly node: Node) {
    super();
  }

  /** To be called when the node has another place, turn or scale. */
  move(): void {
    this.moved = true;
    this._onUpdate();
  }

  /** Reads the node itself: PixiJS's own fields for the same would have to be kept in step. */
  override updateLocalTransform(): void {
    if (!this.moved) return;
    this.moved = false;
    const { node, localTransform } = this;
    const { scaleX, scaleY, rotation } = node;
    const cos = rotation ? Math.cos(rotation * DEGREE) : 1;
    const sin = rotation ? Math.sin(rotation * DEGREE) : 0;
    localTransform.set(cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, node.x, -node.y);
    if (!node.skew) return;
    const { a, b, c, d, tx, ty } = leaning(node.skew, DOWN);
    localTransform.append(new Turned(a, b, c, d, tx, ty));
  }

  /** Cuts off what the children show outside of `area`, or of the ellipse in it, and fades it towards the edges. */
  cut({ clips, fades }: Node, area: Rect): void {
    if (clips === true) {
      this.clip ??= new Clip();
      this.clip.rect = area;
      this.clip.fades = fades;
      this.addEffect(this.clip);
    } else if (this.clip) {
      this.removeEffect(this.clip);
    }
    if (clips === 'ellipse' || clips === 'hole') {
      this.hole ??= this.addChild(new Surface());
      this.hole.show([
        {
          texture: Texture.WHITE,
          mesh: clips === 'hole' ? rectangle(area) : ellipse(area),
          tint: WHITE,
          state: 0,
          blend: 'normal',
        },
      ]);
      this.setMask({ mask: this.hole, inverse: clips === 'hole' });
    } else if (this.hole) {
      this.mask = null;
      this.removeChild(this.hole);
      this.hole = undefined;
    }
  }
}

function rectangle({ x, y, width, height }: Rect): Mesh {
  const mesh = new Mesh();
  mesh.addQuad(x, y, x + width, y + height, 0, 0, 0, 0);
  return mesh;
}

const CORNERS = 64;

function ellipse({ x, y, width, height }: Rect): Mesh {
  const mesh = new Mesh();
  const corners = Array.from({ length: CORNERS + 1 }, (_, i): Corner => {
    const angle = (2 * Math.PI * i) / CORNERS;
    return [x + (width * (1 + Math.cos(angle))) / 2, y + (height * (1 + Math.sin(angle))) / 2, 0, 0];
  });
  mesh.addFan([x + width / 2, y + height / 2, 0, 0], corners);
  return mesh;
}
