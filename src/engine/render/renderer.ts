import { Container, WebGLRenderer } from 'pixi.js';
import { OPAQUE } from '../color';
import { engine, type Stage } from '../engine';
import { MAX_RESOLUTION, type Rect } from '../geometry';
import type { Node } from '../node';
import { Change } from '../shape';
import { Visual } from '../widgets/visual';
import { Drawing } from './drawing';
import { Artist, NOTHING } from './looks';
import { bringPieces } from './piece_source';
import { Sheets } from './sheets';
import { onTextureLoss } from './textures';
import { Uploads } from './uploads';

/** Draws the tree below a node. It looks at nothing but what the engine says has changed. */
export class Renderer implements Stage {
  private readonly pixi = new WebGLRenderer<HTMLCanvasElement>();
  private readonly sheets = new Sheets();
  private readonly uploads = new Uploads();
  private readonly artist = new Artist(this.sheets, this.uploads);
  private readonly stage = new Container();
  private outdated = true;

  /** `background` shows where nothing is drawn. */
  static async start(canvas: HTMLCanvasElement, scene: Node, background: string): Promise<Renderer> {
    const renderer = new Renderer();
    const { pixi, stage } = renderer;
    await pixi.init({ canvas, background, manageImports: false });
    stage.addChild(renderer.make(scene));
    onTextureLoss(() => {
      if (stage.renderGroup) stage.renderGroup.structureDidChange = true;
      renderer.outdated = true;
    });
    canvas.addEventListener('webglcontextrestored', () => {
      renderer.outdated = true;
    });
    return renderer;
  }

  /** The canvas gets another size; `scale` is that of a unit, all in the page's pixels. */
  resize(width: number, height: number, scale: number): void {
    // pictures are made for two pixels a unit: with less than one, thin lines would break up
    const resolution = Math.max(Math.min(window.devicePixelRatio, MAX_RESOLUTION), 1 / scale);
    this.pixi.resize(width, height, resolution);
    this.stage.scale.set(scale);
    this.stage.position.set(0, height);
    this.outdated = true;
  }

  step(): void {
    this.uploads.step();
    for (const node of engine.changed) if (node.changes) this.update(node);
    if (!this.outdated) return;
    this.outdated = false;
    this.sheets.update();
    bringPieces();
    this.pixi.render(this.stage);
  }

  private update(node: Node): void {
    const { changes } = node;
    const drawing = drawingOf(node);
    if (!drawing) {
      const parent = drawingOf(node.parent);
      if (parent && node.active) this.arrange(parent);
      return;
    }
    this.outdated ||= isDrawn(drawing);
    if (changes & Change.look) {
      this.dress(drawing);
      this.outdated ||= isDrawn(drawing);
    }
    if (changes & Change.place) drawing.move();
    if (changes & Change.children) this.arrange(drawing);
    if (changes & Change.content) this.paint(drawing);
  }

  /** Makes the drawings of a node and of all active ones below it. */
  private make(node: Node): Drawing {
    const drawing = new Drawing(node);
    node.drawing = drawing;
    if (node.apart) drawing.enableRenderGroup();
    this.dress(drawing);
    this.paint(drawing);
    for (const child of node.children) if (child.active) drawing.addChild(this.make(child));
    node.changes = 0;
    return drawing;
  }

  /** Gives back what a drawing and all below it hold. */
  private discard(drawing: Drawing): void {
    drawing.node.drawing = undefined;
    for (const painting of drawing.paintings) this.sheets.give(painting);
    for (const child of drawing.children) if (child instanceof Drawing) this.discard(child);
  }

  private dress(drawing: Drawing): void {
    // PixiJS also draws what nobody can see
    drawing.visible = drawing.node.active && drawing.node.opacity > 0;
    drawing.alpha = drawing.node.opacity / OPAQUE;
  }

  /** Brings the drawings below a node into the order of its children. */
  private arrange(drawing: Drawing): void {
    const { node, children } = drawing;
    // also where nobody sees it: PixiJS holds whoever has gone until it draws
    this.outdated = true;
    for (const child of [...children]) {
      if (!(child instanceof Drawing) || child.node.parent === node) continue;
      drawing.removeChild(child);
      const moves = drawingOf(child.node.parent);
      if (!moves) this.discard(child);
    }
    let place = 0;
    let isMoved = false;
    for (const child of node.children) {
      const known = drawingOf(child);
      if (!known && !child.active) continue;
      const each = known ?? this.make(child);
      if (each.parent !== drawing) drawing.addChild(each);
      if (children[place] !== each) {
        children.splice(place, 0, children.splice(children.indexOf(each), 1)[0]);
        isMoved = true;
      }
      place++;
    }
    // PixiJS sees who comes and goes, but not who changes places
    if (isMoved && drawing.parentRenderGroup) drawing.parentRenderGroup.structureDidChange = true;
  }

  private paint(drawing: Drawing): void {
    const { node, paintings } = drawing;
    const { width, height, anchorX, anchorY } = node;
    const area: Rect = { x: -anchorX * width, y: -(1 - anchorY) * height, width, height };
    drawing.cut(node, area);
    // a hidden component asks for it again when it wakes
    if (!node.activeInHierarchy) return;
    const visual = node.components.find(each => each instanceof Visual && each.enabled) as Visual | undefined;
    const appearance = visual ? this.artist.show(visual, area) : NOTHING;
    drawing.show(appearance.looks);
    drawing.paintings = appearance.paintings;
    for (const painting of paintings) this.sheets.give(painting);
  }
}

/** Whether it is to be seen, with all above it. */
function isDrawn(drawing: Drawing): boolean {
  let each: Container | null = drawing;
  while (each?.visible) each = each.parent;
  return !each;
}

function drawingOf(node: Node | null): Drawing | undefined {
  return node?.drawing as Drawing | undefined;
}
