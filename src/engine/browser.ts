import { restSheets } from './assets/sheet';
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
/** Seconds after which a sheet that nobody shows may go; the second time it does. */
const SHEET_REST = 30;
/** What a soft keyboard takes at least of a page's height; bars of the browser take less. */
const KEYBOARD = 100;

export interface ScreenOptions {
  /** Of the scene, in units; its width follows the window. */
  height: number;
  /** The most width for a height of 1. A wider window shows the scene as a column in its middle. */
  widest: number;
  /** Colour where nothing is drawn. */
  ground: string;
  /**
   * Address of a picture that stands beside the column, as high as the window: its right edge on
   * the left, and on the right mirrored, with its part "moon".
   */
  backdrop: string;
  /** The part of the height that a soft keyboard covers where the browser does not notice it. */
  keyboard: number;
}

/** Lets the running scene live in a page: draws it into `host`, steps it and brings it what fingers and mouse do. */
export async function startBrowser(host: HTMLElement, options: ScreenOptions): Promise<void> {
  const canvas = document.createElement('canvas');
  const renderer = await Renderer.start(canvas, scene, options.ground);
  const keyboard = new PageKeyboard(canvas, options.keyboard);
  const screen = new Screen(host, canvas, options, renderer, keyboard);
  screen.fit();
  new ResizeObserver(() => screen.fit()).observe(host);
  listen(canvas, screen);
  Edit.keyboard = keyboard;
  document.addEventListener('visibilitychange', () => engine.page.call(document.hidden ? 'hide' : 'show', []));
  speaker.listenTo(document);
  engine.renderer = renderer;
  engine.scheduler.schedule(renderer, () => restSheets(scene), SHEET_REST);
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
  private width = 0;
  private height = 0;
  private area = new DOMRect();

  constructor(
    private readonly host: HTMLElement,
    private readonly canvas: HTMLCanvasElement,
    private readonly options: ScreenOptions,
    private readonly renderer: Renderer,
    private readonly keyboard: PageKeyboard,
  ) {
    const sheet = document.createElement('div');
    const [left, right] = ['', '#moon'].map(part => {
      const side = document.createElement('div');
      side.style.cssText = `flex: 1; background: url("${options.backdrop}${part}") right / auto 100%; ${part && 'transform: scaleX(-1)'}`;
      return side;
    });
    sheet.append(left, canvas, right);
    host.append(sheet);
    host.style.background = options.ground;
    // slides when the keyboard lifts it
    sheet.style.cssText = 'position: relative; display: flex; height: 100%; transition: transform 0.2s';
    canvas.style.cssText = 'display: block; touch-action: none; user-select: none';
  }

  fit(): void {
    const { clientWidth, clientHeight: height } = this.host;
    const width = Math.min(clientWidth, Math.round(height * this.options.widest));
    if (!width || !height || this.isShortened(clientWidth, height)) return;
    this.width = clientWidth;
    this.height = height;
    this.scale = height / this.options.height;
    this.canvas.style.width = `${width}px`;
    this.canvas.style.height = `${height}px`;
    this.renderer.resize(width, height, this.scale);
    scene.setSize(width / this.scale, height / this.scale);
  }

  /** A soft keyboard that makes the page lower covers the game; it does not make it smaller. */
  private isShortened(width: number, height: number): boolean {
    if (!this.keyboard.isOpen || !matchMedia('(pointer: coarse)').matches) return false;
    return width === this.width && this.height - height >= KEYBOARD;
  }

  /** From a place on the page to the scene. */
  toWorld({ type, clientX, clientY }: MouseEvent): Point {
    // the page may slide back under a finger that rests
    if (type !== 'pointermove' && type !== 'pointerup') this.area = this.canvas.getBoundingClientRect();
    const { left, bottom } = this.area;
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
