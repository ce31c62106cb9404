import type { AnimationForm } from '../../../content/schema/animation';
import { Component, Node, OPAQUE, register, Sprite } from '../../engine';
import { CLIP_END } from './clip_player';
import { between, latest, placeOn, Skeleton } from './skeleton';
import type { SkeletonData } from './spine_anim';

/** Shows a skeleton: a node for each of its pictures, moved by the animation that plays. */
export class SkeletonPlayer extends Component {
  timeScale = 1;
  skeleton: Skeleton | undefined;

  private data: SkeletonData | null = null;
  private pictures: Sprite[] = [];
  private animation: AnimationForm | undefined;
  private name = '';
  private loop = false;
  private second = 0;

  get skeletonData(): SkeletonData | null {
    return this.data;
  }

  set skeletonData(data: SkeletonData | null) {
    this.data = data;
    this.animation = undefined;
    for (const { node } of this.pictures) node.destroy();
    this.skeleton = data ? new Skeleton(data.file) : undefined;
    this.pictures = (data?.file.slots ?? []).map(({ name }) => {
      const node = new Node(name);
      this.node.addChild(node);
      return node.addComponent(Sprite);
    });
    this.show();
  }

  /** Starts an animation; a missing name stands for the first one. Without `loop` it stays at its end. */
  play(name?: string, loop = false): void {
    const { animations = {} } = this.data?.file ?? {};
    this.name = name ?? Object.keys(animations)[0];
    this.animation = animations[this.name];
    this.loop = loop;
    this.second = 0;
    this.show();
  }

  override update(dt: number): void {
    const { animation } = this;
    if (!animation) return;
    const { seconds } = animation;
    this.second += dt * this.timeScale;
    const ended = this.second >= seconds;
    if (ended) this.second = this.loop ? this.second % seconds : seconds;
    this.show();
    if (!ended) return;
    if (!this.loop) this.animation = undefined;
    this.node.emit(CLIP_END, this.name);
  }

  private show(): void {
    const { data, skeleton, animation, second } = this;
    if (!data || !skeleton) return;
    if (animation) skeleton.pose(animation, second);
    skeleton.updateWorld();
    data.file.slots.forEach((slot, i) => {
      const sprite = this.pictures[i];
      const { picture, opacity } = animation?.slots?.[slot.name] ?? {};
      const { x, y, rotation, scaleX, scaleY } = placeOn(skeleton.findBone(slot.bone)!.world, slot);
      sprite.spriteFrame = data.pictures.get((picture ? latest(picture, second) : slot.picture) ?? '') ?? null;
      sprite.node.setPosition(x, y);
      sprite.node.rotation = rotation;
      sprite.node.setScale(scaleX, scaleY);
      sprite.node.opacity = OPAQUE * (opacity ? between(opacity, second) : (slot.opacity ?? 1));
    });
  }
}

register(SkeletonPlayer);
