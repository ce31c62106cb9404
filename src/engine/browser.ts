import { engine } from './engine';
import type { Point } from './geometry';
import type { TouchType } from './input';
import { Renderer } from './render/renderer';
import { input, scene } from './scene';
import { speaker } from './sound/speaker';
import { PageKeyboard } from './typing';
import { Edit } from './widgets/edit';

/** What a wheel reports as one line, in the page's pixels. */
const LINE = 40;

export interface ScreenOptions {
  /** Of the scene, in units; its width follows the window. */
  height: number;
  /** The most width for a height of 1. A wider window shows the scene as a column in its middle. */
  widest: number;
  /** Colour where nothing is drawn. */
  ground: string;
}

/** Lets the running scene live in a page: draws it into `host`, steps it and brings it what fingers and mouse do. */
export async function startBrowser(host: HTMLElement, options: ScreenOptions): Promise<void> {
  const canvas = document.createElement('canvas');
  const renderer = await Renderer.start(canvas, scene, options.ground);
  const screen = new Screen(host, canvas, options, renderer);
  screen.fit();
  new ResizeObserver(() => screen.fit()).observe(host);
  listen(canvas, screen);
  Edit.keyboard = new PageKeyboard(canvas);
  document.addEventListener('visibilitychange', () => engine.page.call(document.hidden ? 'hide' : 'show', []));
  speaker.listenTo(document);
  engine.renderer = renderer;
  run();
}

function run(): void {
  let last = performance.now();
  const frame = (now: number) => {
    requestAnimationFrame(frame);
    const passed = Math.max(0, now - last) / 1000;
    last = now;
    engine.tick(passed);
  };
  requestAnimationFrame(frame);
}

/** The canvas in its host, and how large a unit of the scene is on it. */
class Screen {
  private scale = 1;

  constructor(
    private readonly host: HTMLElement,
    private readonly canvas: HTMLCanvasElement,
    private readonly options: ScreenOptions,
    private readonly renderer: Renderer,
  ) {
    host.append(canvas);
    host.style.background = options.ground;
    canvas.style.cssText = 'display: block; margin: auto; touch-action: none; user-select: none';
  }

  fit(): void {
    const { clientWidth, clientHeight: height } = this.host;
    const width = Math.min(clientWidth, Math.round(height * this.options.widest));
    if (!width || !height) return;
    this.scale = height / this.options.height;
    this.canvas.style.width = `${width}px`;
    this.canvas.style.height = `${height}px`;
    this.renderer.resize(width, height, this.scale);
    scene.setSize(width / this.scale, height / this.scale);
  }

  /** From a place on the page to the scene. */
  toWorld({ clientX, clientY }: MouseEvent): Point {
    const { left, bottom } = this.canvas.getBoundingClientRect();
    return { x: (clientX - left) / this.scale, y: (bottom - clientY) / this.scale };
  }
}

function listen(canvas: HTMLCanvasElement, screen: Screen): void {
  const post = (type: TouchType, event: PointerEvent) => input.post(type, event.pointerId, screen.toWorld(event));
  canvas.addEventListener('pointerdown', event => {
    if (event.button) return;
    canvas.setPointerCapture(event.pointerId);
    post('touch-start', event);
  });
  canvas.addEventListener('pointermove', event => post('touch-move', event));
  canvas.addEventListener('pointerup', event => {
    post('touch-end', event);
    if (event.pointerType === 'mouse' && !event.button) post('mouse-up', event);
  });
  canvas.addEventListener('pointercancel', event => post('touch-cancel', event));
  canvas.addEventListener('contextmenu', event => event.preventDefault());
  canvas.addEventListener(
    'wheel',
    event => {
      event.preventDefault();
      const turn = event.deltaMode === WheelEvent.DOM_DELTA_LINE ? event.deltaY * LINE : event.deltaY;
      input.post('mouse-wheel', 0, screen.toWorld(event), -turn);
    },
    { passive: false },
  );
}
