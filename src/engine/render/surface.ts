import {
  type Batch,
  type Batcher,
  Container,
  type DefaultBatchableMeshElement,
  ExtensionType,
  extensions,
  type InstructionSet,
  type Matrix,
  type Renderer,
  type RenderLayer,
  type RenderPipe,
  type Texture,
} from 'pixi.js';
import type { Color } from '../color';
import type { Blend } from '../widgets/sprite';
import { BATCHER, GREY } from './batcher';
import type { Mesh } from './mesh';

/** Triangles of one texture and how they are coloured. */
export interface Look {
  readonly texture: Texture;
  readonly mesh: Mesh;
  readonly tint: Color;
  readonly grey: boolean;
  readonly blend: Blend;
}

const PIPE = 'surface';
const ALPHA = 0xff000000;

/** What the batcher reads of a look. */
class Part implements DefaultBatchableMeshElement {
  readonly batcherName = BATCHER;
  readonly topology = 'triangle-list';
  readonly packAsQuad = false;
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  readonly transform: Matrix;
  texture: Texture;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher!: Batcher;
  _batch!: Batch;
  private tint = 0;

  constructor(
    private readonly surface: Surface,
    public look: Look,
  ) {
    this.transform = surface.groupTransform;
    this.texture = look.texture;
    this.show(look);
  }

  show(look: Look): void {
    const { tint } = look;
    this.look = look;
    this.tint = ((tint & 0xff) << 16) | (tint & 0xff00) | (tint >> 16);
  }

  /** Whether another look can take the place of this one in the same batch. */
  resembles({ mesh, blend }: Look): boolean {
    const own = this.look;
    return (
      own.blend === blend &&
      own.mesh.positions.length === mesh.positions.length &&
      own.mesh.indices.length === mesh.indices.length
    );
  }

  get positions(): number[] {
    return this.look.mesh.positions;
  }
  get uvs(): number[] {
    return this.look.mesh.uvs;
  }
  get indices(): number[] {
    return this.look.mesh.indices;
  }
  get indexSize(): number {
    return this.look.mesh.indices.length;
  }
  get attributeSize(): number {
    return this.look.mesh.positions.length / 2;
  }
  get blendMode(): Blend {
    return this.look.blend;
  }
  get roundPixels(): 0 | 1 {
    return (this.look.grey ? GREY : 0) as 0 | 1;
  }
  /** The tint is its own; opacity comes down from above. */
  get color(): number {
    return (this.surface.groupColorAlpha & ALPHA) | this.tint;
  }
}

/** A container with something to see of its own, below its children. */
export class Surface extends Container {
  override renderPipeId = '';
  parts: readonly Part[] = [];

  show(looks: readonly Look[]): void {
    const { parts, parentRenderGroup: group } = this;
    if (parts.length === looks.length && parts.every((part, i) => part.resembles(looks[i]))) {
      for (let i = 0; i < looks.length; i++) parts[i].show(looks[i]);
      if (this.didViewUpdate || !looks.length) return;
      this.didViewUpdate = true;
      group?.onChildViewUpdate(this as never);
      return;
    }
    this.parts = looks.map(look => new Part(this, look));
    this.renderPipeId = looks.length ? PIPE : '';
    if (group) group.structureDidChange = true;
  }

  override collectRenderablesSimple(instructions: InstructionSet, renderer: Renderer, layer: RenderLayer): void {
    this.didViewUpdate = false;
    for (const part of this.parts) {
      part.texture = part.look.texture;
      renderer.renderPipes.batch.addToBatch(part, instructions);
    }
    for (const child of this.children) child.collectRenderables(instructions, renderer, layer);
  }
}

/** Tells PixiJS what to do when a surface has changed since its batch was made. */
class SurfacePipe implements RenderPipe<Surface> {
  static extension = { type: [ExtensionType.WebGLPipes], name: PIPE };

  addRenderable(): void {}

  updateRenderable({ parts }: Surface): void {
    for (const part of parts) part._batcher.updateElement(part);
  }

  /** Whether the batches have to be made anew. */
  validateRenderable(surface: Surface): boolean {
    if (surface.globalDisplayStatus < 7) return false;
    return !surface.parts.every(part => part._batcher?.checkAndUpdateTexture(part, part.look.texture));
  }
}

extensions.add(SurfacePipe);
