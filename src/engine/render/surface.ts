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
import type { Blend, SpriteState } from '../widgets/sprite';
import { BATCHER, MARKS } from './batcher';
import type { Mesh } from './mesh';

/** Triangles of one texture and how they are coloured. */
export interface Look {
  readonly texture: Texture;
  readonly mesh: Mesh;
  readonly tint: Color;
  readonly state: SpriteState;
  readonly blend: Blend;
}

const PIPE = 'surface';
const ALPHA = 0xff000000;
/** PixiJS's mark of a container that is visible with all above it. */
const VISIBLE = 7;

/** What the batcher reads of a look. */
class Part implements DefaultBatchableMeshElement {
  readonly batcherName = BATCHER;
  readonly topology = 'triangle-list';
  readonly packAsQuad = false;
  readonly indexOffset = 0;
  readonly attributeOffset = 0;
  readonly transform: Matrix;
  positions!: number[];
  uvs!: number[];
  indices!: number[];
  indexSize = 0;
  attributeSize = 0;
  roundPixels: 0 | 1 = 0;
  blendMode: Blend = 'normal';
  texture: Texture;
  _textureId = 0;
  _attributeStart = 0;
  _indexStart = 0;
  _batcher!: Batcher;
  _batch!: Batch;
  private tint = 0;
  /** The batcher wants to hear of a new texture before it finds it. */
  private next!: Texture;

  constructor(
    private readonly surface: Surface,
    look: Look,
  ) {
    this.transform = surface.groupTransform;
    this.texture = look.texture;
    this.show(look);
  }

  show({ texture, mesh, tint, state, blend }: Look): void {
    this.next = texture;
    this.positions = mesh.positions;
    this.uvs = mesh.uvs;
    this.indices = mesh.indices;
    this.indexSize = mesh.indices.length;
    this.attributeSize = mesh.positions.length / 2;
    this.roundPixels = MARKS[state] as 0 | 1;
    this.blendMode = blend;
    this.tint = ((tint & 0xff) << 16) | (tint & 0xff00) | (tint >> 16);
  }

  /** Whether another look can take the place of this one in the same batch. */
  resembles({ mesh, blend }: Look): boolean {
    const { positions, indices } = mesh;
    return this.blendMode === blend && this.attributeSize === positions.length / 2 && this.indexSize === indices.length;
  }

  /** The tint is its own; opacity comes down from above. */
  get color(): number {
    return (this.surface.groupColorAlpha & ALPHA) | this.tint;
  }

  join(batches: Renderer['renderPipes']['batch'], instructions: InstructionSet): void {
    this.texture = this.next;
    batches.addToBatch(this, instructions);
  }

  /** Takes its new texture, if its batch knows that one. */
  keepsBatch(): boolean {
    return !!this._batcher?.checkAndUpdateTexture(this, this.next);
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
    const { parts } = this;
    for (let i = 0; i < parts.length; i++) parts[i].join(renderer.renderPipes.batch, instructions);
    super.collectRenderablesSimple(instructions, renderer, layer);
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
    return surface.globalDisplayStatus === VISIBLE && !surface.parts.every(part => part.keepsBatch());
  }
}

extensions.add(SurfacePipe);
