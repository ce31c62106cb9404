import { type Node, register } from '../../engine';
import { BaseComponent } from '../component/base_component';
import type { Bone } from './skeleton';
import { SkeletonPlayer } from './skeleton_player';

/** A node that is to move with a bone. */
export interface Follower {
  readonly bone: string;
  readonly node: Node;
}

/** Keeps other nodes on the bones of the skeleton beside it. */
export class SpineNode extends BaseComponent {
  private player: SkeletonPlayer | null = null;
  private followers: (Follower & { on?: Bone })[] = [];

  initData(list: readonly Follower[]): void {
    this.player = this.node.getComponent(SkeletonPlayer);
    if (this.player) this.followers = list.map(each => ({ ...each }));
  }

  override update(dt: number): void {
    super.update(dt);
    const skeleton = this.player?.skeleton;
    if (!skeleton) return;
    skeleton.updateWorld();
    for (const each of this.followers) {
      if (!each.on) {
        each.on = skeleton.findBone(each.bone);
        if (each.on) this.node.addChild(each.node);
      }
      if (!each.on) continue;
      const { world, rotation, scaleX, scaleY } = each.on;
      each.node.setPosition(world.x, world.y);
      each.node.rotation = rotation;
      each.node.setScale(scaleX, scaleY);
    }
  }

  override onDestroy(): void {
    super.onDestroy();
    for (const { node } of this.followers) node.destroy();
    this.followers = [];
    this.player = null;
  }
}

register(SpineNode);
