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
    if (clip) stack.push(this.pixelsOf(clip, container));
    else stack.pop();
    const { gl, canvas } = this.renderer;
    const last = stack.at(-1);
    if (!last) {
      gl.disable(gl.SCISSOR_TEST);
      return;
    }
    const [left, top, right, bottom] = last;
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(left, canvas.height - bottom, Math.max(0, right - left), Math.max(0, bottom - top));
  }

  destroy(): void {}

  private add(step: Step, instructions: InstructionSet): void {
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add(step);
  }

  private pixelsOf({ rect }: Clip, container: Container): [number, number, number, number] {
    const { a, b, c, d, tx, ty } = container.groupTransform;
    const stage = this.renderer.lastObjectRendered.localTransform;
    const { resolution } = this.renderer;
    const xs: number[] = [];
    const ys: number[] = [];
    for (const x of [rect.x, rect.x + rect.width]) {
      for (const y of [rect.y, rect.y + rect.height]) {
        xs.push(Math.round(((a * x + c * y + tx) * stage.a + stage.tx) * resolution));
        ys.push(Math.round(((b * x + d * y + ty) * stage.d + stage.ty) * resolution));
      }
    }
    const [left, top, right, bottom] = this.stack.at(-1) ?? [
      0,
      0,
      this.renderer.canvas.width,
      this.renderer.canvas.height,
    ];
    return [
      Math.max(left, Math.min(...xs)),
      Math.max(top, Math.min(...ys)),
      Math.min(right, Math.max(...xs)),
      Math.min(bottom, Math.max(...ys)),
    ];
  }
}

extensions.add(ClipPipe);
