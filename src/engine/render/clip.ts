import {
  type Container,
  type Effect,
  ExtensionType,
  extensions,
  type InstructionSet,
  type WebGLRenderer,
} from 'pixi.js';
import type { Edges, Rect } from '../geometry';
import { fade, shaderFor } from './batcher';

const PIPE = 'clip';

/** Cuts off what its container shows outside of a rectangle, in the container's space. */
export class Clip implements Effect {
  readonly pipe = PIPE;
  readonly priority = 0;

  rect: Rect = { x: 0, y: 0, width: 0, height: 0 };
  /** How far from each edge everything fades. */
  fades: Edges = [0, 0, 0, 0];

  destroy(): void {}
}

interface Step {
  readonly renderPipeId: typeof PIPE;
  readonly canBundle: false;
  /** Absent where the clip ends. */
  readonly clip?: Clip;
  readonly container: Container;
}

/** Upright rectangles are cut by the graphics card for free; of a turned one the upright rectangle around it remains. */
class ClipPipe {
  static extension = { type: [ExtensionType.WebGLPipes], name: PIPE };

  /** Edges in pixels of the canvas, from its upper left corner. */
  private readonly stack: { readonly box: Edges; readonly faded: readonly [area: Edges, slopes: Edges] | undefined }[] =
    [];

  constructor(private readonly renderer: WebGLRenderer) {}

  push(clip: Clip, container: Container, instructions: InstructionSet): void {
    this.add({ renderPipeId: PIPE, canBundle: false, clip, container }, instructions);
  }

  pop(_clip: Clip, container: Container, instructions: InstructionSet): void {
    this.add({ renderPipeId: PIPE, canBundle: false, container }, instructions);
  }

  execute({ clip, container }: Step): void {
    const { stack } = this;
    const before = stack.at(-1);
    if (clip) {
      const area = this.pixelsOf(clip, container);
      const faded = clip.fades.some(length => length > 0)
        ? ([area, this.slopesOf(clip.fades, container)] as const)
        : before?.faded;
      stack.push({ box: before ? common(area, before.box) : area, faded });
    } else {
      stack.pop();
    }
    const last = stack.at(-1);
    this.cut(last?.box);
    if (last?.faded !== before?.faded) this.fadeIn(...(last?.faded ?? NO_FADE));
  }

  private cut(box: Edges | undefined): void {
    const { gl, canvas } = this.renderer;
    if (!box) {
      gl.disable(gl.SCISSOR_TEST);
      return;
    }
    const [left, top, right, bottom] = box;
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(left, canvas.height - bottom, Math.max(0, right - left), Math.max(0, bottom - top));
  }

  /** The card counts from the lower edge. */
  private fadeIn([left, top, right, bottom]: Edges, [fromLeft, fromTop, fromRight, fromBottom]: Edges): void {
    const { shader, canvas, limits } = this.renderer;
    const { uFadeArea, uFadeSlopes } = fade.uniforms;
    uFadeArea.set([left, canvas.height - bottom, right, canvas.height - top]);
    uFadeSlopes.set([fromLeft, fromBottom, fromRight, fromTop]);
    shader.bind(shaderFor(limits.maxBatchableTextures), true);
    shader.updateUniformGroup(fade);
  }

  destroy(): void {}

  private add(step: Step, instructions: InstructionSet): void {
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add(step);
  }

  private pixelsOf({ rect }: Clip, container: Container): Edges {
    const { a, b, c, d, tx, ty } = container.groupTransform;
    const stage = stageOf(container);
    const { resolution } = this.renderer;
    const [x0, y0, x1, y1] = [rect.x, rect.y, rect.x + rect.width, rect.y + rect.height];
    const toX = (x: number) => Math.round((x * stage.a + stage.tx) * resolution);
    const toY = (y: number) => Math.round((y * stage.d + stage.ty) * resolution);
    return [
      toX(tx + Math.min(a * x0, a * x1) + Math.min(c * y0, c * y1)),
      toY(ty + Math.min(b * x0, b * x1) + Math.min(d * y0, d * y1)),
      toX(tx + Math.max(a * x0, a * x1) + Math.max(c * y0, c * y1)),
      toY(ty + Math.max(b * x0, b * x1) + Math.max(d * y0, d * y1)),
    ];
  }

  /** How much of what lies there comes back with each pixel; 0 where nothing fades. */
  private slopesOf(fades: Edges, container: Container): Edges {
    const scale = Math.abs(container.groupTransform.a * stageOf(container).a) * this.renderer.resolution;
    return fades.map(length => (length > 0 ? 1 / (length * scale) : 0)) as unknown as Edges;
  }
}

const NO_FADE = [
  [0, 0, 0, 0],
  [0, 0, 0, 0],
] as const;

const stageOf = (container: Container) => (container.renderGroup ?? container.parentRenderGroup).worldTransform;

function common(a: Edges, b: Edges): Edges {
  return [Math.max(a[0], b[0]), Math.max(a[1], b[1]), Math.min(a[2], b[2]), Math.min(a[3], b[3])];
}

extensions.add(ClipPipe);
