import {
  type Container,
  type Effect,
  ExtensionType,
  extensions,
  type InstructionSet,
  type WebGLRenderer,
} from 'pixi.js';
import type { Rect } from '../geometry';

const PIPE = 'clip';

/** Cuts off what its container shows outside of a rectangle, in the container's space. */
export class Clip implements Effect {
  readonly pipe = PIPE;
  readonly priority = 0;

  rect: Rect = { x: 0, y: 0, width: 0, height: 0 };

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

  /** Pixels of the canvas, from its upper left corner: left, top, right, bottom. */
  private readonly stack: (readonly [number, number, number, number])[] = [];

  constructor(private readonly renderer: WebGLRenderer) {}

  push(clip: Clip, container: Container, instructions: InstructionSet): void {
    this.add({ renderPipeId: PIPE, canBundle: false, clip, container }, instructions);
  }

  pop(_clip: Clip, container: Container, instructions: InstructionSet): void {
    this.add({ renderPipeId: PIPE, canBundle: false, container }, instructions);
  }

  execute({ clip, container }: Step): void {
    const { stack } = this;
    const { gl, canvas } = this.renderer;
    if (clip) {
      if (!stack.length) gl.enable(gl.SCISSOR_TEST);
      stack.push(this.pixelsOf(clip, container));
    } else {
      stack.pop();
    }
    const last = stack.at(-1);
    if (last)
      gl.scissor(last[0], canvas.height - last[3], Math.max(0, last[2] - last[0]), Math.max(0, last[3] - last[1]));
    else gl.disable(gl.SCISSOR_TEST);
  }

  destroy(): void {}

  private add(step: Step, instructions: InstructionSet): void {
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add(step);
  }

  private pixelsOf({ rect }: Clip, container: Container): [number, number, number, number] {
    const { a, b, c, d, tx, ty } = container.groupTransform;
    const stage = (container.renderGroup ?? container.parentRenderGroup).worldTransform;
    const { resolution, canvas } = this.renderer;
    const [x0, y0, x1, y1] = [rect.x, rect.y, rect.x + rect.width, rect.y + rect.height];
    const toX = (x: number) => Math.round((x * stage.a + stage.tx) * resolution);
    const toY = (y: number) => Math.round((y * stage.d + stage.ty) * resolution);
    const around = this.stack.at(-1);
    return [
      Math.max(around?.[0] ?? 0, toX(tx + Math.min(a * x0, a * x1) + Math.min(c * y0, c * y1))),
      Math.max(around?.[1] ?? 0, toY(ty + Math.min(b * x0, b * x1) + Math.min(d * y0, d * y1))),
      Math.min(around?.[2] ?? canvas.width, toX(tx + Math.max(a * x0, a * x1) + Math.max(c * y0, c * y1))),
      Math.min(around?.[3] ?? canvas.height, toY(ty + Math.max(b * x0, b * x1) + Math.max(d * y0, d * y1))),
    ];
  }
}

extensions.add(ClipPipe);
