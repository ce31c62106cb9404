/*
 * Draws one moving picture twice, through the engine layer and with PixiJS alone, and compares the
 * script time that the two take. Both sides build their nodes from the same index formulas and the
 * same atlas, so they differ only in the layer between. A comparison sums the frames of both sides
 * in turn, and a separate loop builds and destroys trees for a heap measurement made outside the
 * page. Both work on the one scene and the one engine of the module, so the comparison empties the
 * scene before it ends.
 */
import { Container, Sprite as PixiSprite, type Rectangle, Text, Texture, WebGLRenderer } from 'pixi.js';
import { Component, engine, Label, Node, Picture, Sprite, SpriteFrame, scene } from '../../../src/engine';
import { Renderer } from '../../../src/engine/render/renderer';

const WIDTH = 720;
const HEIGHT = 1280;
const NODES = 1000;
const LABELS = 100;
const WARM_UP = 200;
const FRAME = 1 / 60;
const TREE = 200;
const GROUND = '#0f2440';
const FONT_SIZE = 24;

/**
 * 1000 / 100 gives 10, so the indices 0, 10, 20 and so on become labels, 100 in all.
 */
const isLabel = (index: number) => index % (NODES / LABELS) === 0;
/**
 * Label indices are even, so the 500 moving nodes include all 100 labels.
 */
const moves = (index: number) => index % 2 === 0;
const textOf = (index: number) => `武将 ${index}`;
/**
 * Index 20 at 0.5 seconds gives 740 + 30 = 770, which wraps to 50. The `| 0` drops the fraction,
 * so positions are whole numbers.
 */
const pathX = (index: number, time: number) => ((index * 37 + time * 60) % WIDTH) | 0;
const pathY = (index: number) => (index * 91) % HEIGHT;

/** A small atlas: four squares of different colours. */
function drawPicture(): HTMLCanvasElement {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 128;
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  for (const [index, color] of ['#cf3a2b', '#2b8b7c', '#e8b850', '#1c4460'].entries()) {
    context.fillStyle = color;
    context.fillRect((index % 2) * 64, (index >> 1) * 64, 64, 64);
  }
  return canvas;
}

const picture = new Picture('bench', 128, 128, drawPicture());
/**
 * These rectangles must match the squares that drawPicture fills: index 3 is the one at 64, 64.
 */
const frames = [0, 1, 2, 3].map(
  index => new SpriteFrame(picture, { x: (index % 2) * 64, y: (index >> 1) * 64, width: 64, height: 64 }, 2),
);

class Mover extends Component {
  index = 0;

  override update(): void {
    this.node.x = pathX(this.index, engine.time);
  }
}

/**
 * Mover is left to the caller: startEngine adds it to even indices, while the trees of churn stand
 * still.
 */
function makeNode(index: number): Node {
  const node = new Node();
  node.setPosition(pathX(index, 0), pathY(index));
  if (isLabel(index)) {
    const label = node.addComponent(Label);
    label.fontSize = FONT_SIZE;
    label.string = textOf(index);
  } else {
    node.addComponent(Sprite).spriteFrame = frames[index % 4];
  }
  return node;
}

/** Milliseconds of script in one frame: all of it, and without what PixiJS takes for drawing. */
interface Spent {
  total: number;
  own: number;
}

/**
 * The time is in seconds. Only the PixiJS side reads it; the engine's movers follow engine.time.
 */
type DrawFrame = (time: number) => Spent;

/** Filling pixels is no script, so a corner of the picture will do. */
const CORNER = 8;

/** Waits for the graphics card, or the next frame's script would have to. */
function settle({ gl }: WebGLRenderer): void {
  // One pixel is enough, since reading it back makes WebGL finish the drawing asked for before.
  // Its four bytes are red, green, blue and alpha.
  gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, new Uint8Array(4));
}

async function startEngine(): Promise<DrawFrame> {
  const renderer = await Renderer.start(document.createElement('canvas'), scene, GROUND);
  renderer.resize(WIDTH, HEIGHT, 1);
  engine.renderer = renderer;
  for (let index = 0; index < NODES; index++) {
    const node = makeNode(index);
    if (moves(index)) node.addComponent(Mover).index = index;
    scene.addChild(node);
  }
  const { pixi } = renderer as unknown as { pixi: WebGLRenderer };
  // Set on the PixiJS renderer itself, after the engine's renderer has been given the full 720 by
  // 1280.
  pixi.resize(CORNER, CORNER);
  // Bound before the property is replaced: the wrapper below calls it without an object, and
  // looking it up later would find the wrapper itself.
  const render = pixi.render.bind(pixi);
  let drawing = 0;
  pixi.render = (stage: Container) => {
    const start = performance.now();
    render(stage);
    drawing = performance.now() - start;
  };
  // The wrapper has noted the drawing time by the end of the step: 5 ms in total with 3 ms of
  // drawing leaves 2 ms of its own. Settling comes after the clock is read, so waiting for the
  // card is not counted.
  return () => {
    const start = performance.now();
    engine.step(FRAME);
    const total = performance.now() - start;
    settle(pixi);
    return { total, own: total - drawing };
  };
}

async function startPixi(): Promise<DrawFrame> {
  const renderer = new WebGLRenderer();
  await renderer.init({ width: CORNER, height: CORNER, background: GROUND });
  const stage = new Container();
  // One source serves all four textures, as one picture serves the engine's four frames.
  const { source } = Texture.from(picture.source as HTMLCanvasElement);
  const textures = frames.map(({ rect }) => new Texture({ source, frame: rect as Rectangle }));
  const moving: [Container, number][] = [];
  for (let index = 0; index < NODES; index++) {
    const child = isLabel(index)
      ? new Text({ text: textOf(index), style: { fontSize: FONT_SIZE, fill: '#fff' }, resolution: 2 })
      : new PixiSprite({ texture: textures[index % 4], scale: 0.5 });
    child.anchor.set(0.5);
    // PixiJS counts y downwards, so the height is turned round: a pathY of 91 becomes 1189.
    child.position.set(pathX(index, 0), HEIGHT - pathY(index));
    stage.addChild(child);
    if (moves(index)) moving.push([child, index]);
  }
  return time => {
    const start = performance.now();
    for (const [child, index] of moving) child.x = pathX(index, time);
    renderer.render(stage);
    const total = performance.now() - start;
    settle(renderer);
    return { total, own: total };
  };
}

/** What the engine layer takes for a picture, as parts of what PixiJS alone takes for the same one. */
async function compareFrames(count: number): Promise<Spent> {
  const [ours, theirs] = [await startEngine(), await startPixi()];
  const sum = { total: 0, own: 0, theirs: 0 };
  // Frames -200 to -1 are drawn by both sides but not summed, so first compilation and filling
  // caches stay out of the result.
  for (let frame = -WARM_UP; frame < count; frame++) {
    // The sides take turns within each frame, so a slow spell of the machine weighs on both sums.
    const { total, own } = ours(frame * FRAME);
    const alone = theirs(frame * FRAME).total;
    if (frame < 0) continue;
    sum.total += total;
    sum.own += own;
    sum.theirs += alone;
  }
  scene.destroyAllChildren();
  engine.step(0);
  // Sums are divided, not single frames: 300 and 120 ms against 200 ms give 1.5 and 0.6.
  return { total: sum.total / sum.theirs, own: sum.own / sum.theirs };
}

/** Builds, shows and destroys a tree again and again. */
function churn(rounds: number): void {
  for (let round = 0; round < rounds; round++) {
    const top = new Node();
    // Starts at 1 because the top node counts too: 199 children and the top make 200.
    for (let index = 1; index < TREE; index++) top.addChild(makeNode(index));
    scene.addChild(top);
    engine.step(FRAME);
    top.destroy();
    engine.step(FRAME);
  }
}

// Names in a module are not global, and functions evaluated from outside the page can reach only
// globals.
Object.assign(window, { compareFrames, churn });
