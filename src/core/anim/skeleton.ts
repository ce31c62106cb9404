import type { AnimationForm, BoneForm, PlaceForm, SkeletonFile, Track } from '../../../content/schema/animation';

const DEGREE = Math.PI / 180;
const AT_REST: Required<PlaceForm> = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };
const FIELDS = Object.keys(AT_REST) as (keyof PlaceForm)[];

/** Where something stands, counted from the skeleton. */
export type Place = Required<PlaceForm>;

/** Its own values count from its parent. */
export class Bone implements Place {
  x!: number;
  y!: number;
  rotation!: number;
  scaleX!: number;
  scaleY!: number;
  world: Place = AT_REST;

  constructor(
    private readonly form: BoneForm,
    private readonly parent: Bone | undefined,
  ) {
    this.stand();
  }

  /** Takes its place at a second; what the tracks leave out stands as it was drawn. */
  stand(tracks: { [Field in keyof PlaceForm]?: Track } = {}, second = 0): void {
    for (const field of FIELDS) {
      const track = tracks[field];
      this[field] = track ? between(track, second) : (this.form[field] ?? AT_REST[field]);
    }
  }

  updateWorld(): void {
    this.world = placeOn(this.parent?.world ?? AT_REST, this);
  }
}

/** The bones of one figure, which an animation moves. */
export class Skeleton {
  private readonly bones = new Map<string, Bone>();

  constructor(file: SkeletonFile) {
    for (const form of file.bones) this.bones.set(form.name, new Bone(form, this.bones.get(form.parent ?? '')));
    this.updateWorld();
  }

  findBone(name: string): Bone | undefined {
    return this.bones.get(name);
  }

  /** Puts the bones where an animation has them at a second. */
  pose({ bones }: AnimationForm, second: number): void {
    for (const [name, bone] of this.bones) bone.stand(bones?.[name], second);
  }

  updateWorld(): void {
    for (const bone of this.bones.values()) bone.updateWorld();
  }
}

/** Where something on a bone stands. Bones turn and stretch, but never lean. */
export function placeOn(bone: Place, form: PlaceForm): Place {
  const { x = 0, y = 0, rotation = 0, scaleX = 1, scaleY = 1 } = form;
  const cos = Math.cos(bone.rotation * DEGREE);
  const sin = Math.sin(bone.rotation * DEGREE);
  return {
    x: bone.x + x * bone.scaleX * cos + y * bone.scaleY * sin,
    y: bone.y - x * bone.scaleX * sin + y * bone.scaleY * cos,
    rotation: bone.rotation + rotation,
    scaleX: bone.scaleX * scaleX,
    scaleY: bone.scaleY * scaleY,
  };
}

/** The value that holds at a second. */
export function latest<Value>(track: Track<Value>, second: number): Value {
  return (track.findLast(([from]) => from <= second) ?? track[0])[1];
}

/** A number on its way from one value to the next. */
export function between(track: Track, second: number): number {
  const next = track.findIndex(([from]) => from > second);
  if (next <= 0) return latest(track, second);
  const [[from, start], [to, end]] = [track[next - 1], track[next]];
  return start + ((end - start) * (second - from)) / (to - from);
}
