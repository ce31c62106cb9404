import { engine, Node, Sprite } from '../engine';
import { Config } from '../tables/config';
import type { BaseAnimData, Loaded } from './anim/anim_data';
import { AnimUse } from './anim/anim_use';
import type { Clip } from './anim/clip';
import { CLIP_END, ClipPlayer } from './anim/clip_player';
import { JsonAnim } from './anim/json_anim';
import { SkeletonPlayer } from './anim/skeleton_player';
import { type SkeletonData, SpineAnim } from './anim/spine_anim';
import { type Follower, SpineNode } from './anim/spine_node';
import type { CountMgr } from './countman';
import { Res } from './res';

type OnEnd = () => void;
type Ready<T> = (clip: T, path: string) => void;

/** One part of a skeleton's play; `start` and `end` are events that its node tells. */
interface Turn {
  name: string;
  loop?: boolean;
  start?: string;
  end?: string;
}

interface SkeletonPlay {
  /** How many plays until the node goes; below 0 it stays. */
  loop?: number;
  /** What one play consists of. */
  spineList?: Turn[];
  /** Seconds before the first of them. */
  delay?: number;
  /** The animation when there is no list. */
  spineName?: string;
  follow?: Follower[];
}

const POOL = 'Anim';
/** Seconds that an animation stays in memory after its last use. */
const GRACE = 60;
const SKELETON = 1;
const FOREVER = -1;
const RETRIES = 5;
const RETRY_SECONDS = 0.2;

/** Animations from the content server: each is fetched once, counted, and shared by all who play it. */
export class AnimResMgr extends Res {
  /** What loads each path, and holds the result. */
  private readonly animationClip = new Map<string, Pick<BaseAnimData<unknown>, 'release'>>();

  constructor(counts: CountMgr) {
    super(counts);
    counts.reg(POOL, paths => this.expiredAnim(paths), GRACE);
  }

  /**
   * A node that plays a row of `animpath` as soon as it has arrived: `loop` times, then it destroys itself;
   * without end when that is 0 or missing. `onEnd` is called whenever the node goes.
   */
  createAnimById(id: number, loop?: number | SkeletonPlay, onEnd?: OnEnd, noAutoplay?: number, speed?: number): Node {
    const row = Config('animpath')?.[id];
    if (!row) return new Node('Sprite');
    const path = `art/${row.path}`;
    if (row.type !== SKELETON) return this._createJAminByPath(path, Number(loop) || 0, onEnd, noAutoplay, speed);
    const play = typeof loop === 'object' ? loop : { loop: loop || FOREVER };
    return this._createSpineByPath(path, play, onEnd, speed);
  }

  /** With `noAutoplay` 1 it waits for whoever plays its clip. */
  _createJAminByPath(path: string, plays?: number, onEnd?: OnEnd, noAutoplay?: number, speed?: number): Node {
    const node = this.holder(path, path, onEnd);
    this.getAnimFile(path, ([clip]) => {
      if (!node.isValid || !clip) return;
      node.addComponent(Sprite);
      const player = node.addComponent(ClipPlayer);
      player.clips.set(clip.name, { ...clip, loop: plays !== 1 });
      endAfter(node, plays || FOREVER);
      if (noAutoplay !== 1) player.play(clip.name, speed || 1);
    });
    return node;
  }

  private _createSpineByPath(path: string, play: SkeletonPlay, onEnd?: OnEnd, speed?: number): Node {
    const node = this.holder('', path, onEnd);
    this.getSkeletonAnim(path, data => {
      if (!node.isValid) return;
      const player = node.addComponent(SkeletonPlayer);
      player.timeScale = speed || 1;
      player.skeletonData = data;
      if (play.follow) node.addComponent(SpineNode).initData(play.follow);
      if (play.spineList?.length) playInTurn(player, play.spineList, play.delay, play.loop || 1);
      else {
        player.play(play.spineName, true);
        endAfter(node, play.loop || 1);
      }
    });
    return node;
  }

  private holder(name: string, path: string, onEnd?: OnEnd): Node {
    const node = new Node(name);
    Object.assign(node.addComponent(AnimUse), { path, onEnd });
    this.countAnima(path);
    return node;
  }

  // ---- files

  /** The clips of a frame sheet. Who keeps them counts them, too. */
  getAnimFile(path: string, callback: Ready<Clip[]>): void {
    this.getAnimClip(path, JsonAnim, callback);
  }

  getSkeletonAnim(path: string, callback: Ready<SkeletonData>): void {
    this.getAnimClip(path, SpineAnim, callback);
  }

  countAnima(path: string): void {
    this.counts.add(POOL, path);
  }

  releaseAnima(path: string): void {
    this.counts.reduce(POOL, path);
  }

  releaseAnimaById(id: number): void {
    const row = Config('animpath')?.[id];
    if (row) this.releaseAnima(`art/${row.path}`);
  }

  /** Tries again a few times; whoever asks for what never comes is not called. */
  private getAnimClip<T>(path: string, Kind: Loader<T>, callback: Ready<T>, retries = RETRIES): void {
    this._getAnimClip(path, Kind, clip => {
      if (clip) callback(clip, path);
      else if (retries) {
        engine.scheduler.once(this, () => this.getAnimClip(path, Kind, callback, retries - 1), RETRY_SECONDS);
      }
    });
  }

  private _getAnimClip<T>(path: string, Kind: Loader<T>, callback: Loaded<T>): void {
    const data = (this.animationClip.get(path) as BaseAnimData<T>) ?? new Kind(this);
    this.animationClip.set(path, data);
    if (data.clip) callback(data.clip, path);
    else data.load(path, callback);
  }

  private expiredAnim(paths: string[]): void {
    for (const path of paths) this.releaseAnimFile(path);
  }

  private releaseAnimFile(path: string): void {
    this.animationClip.get(path)?.release();
    this.animationClip.delete(path);
  }
}

type Loader<T> = new (res: Res) => BaseAnimData<T>;

/** Destroys a node after some rounds of its animation; a negative number never comes to its end. */
function endAfter(node: Node, plays: number): void {
  let left = plays;
  node.on(CLIP_END, () => {
    if (--left === 0) node.destroy();
  });
}

/** Plays a list from its first to its last animation, `plays` times. */
function playInTurn(player: SkeletonPlayer, turns: Turn[], delay = 0, plays = 1): void {
  const { node } = player;
  let at = 0;
  let left = plays;
  const begin = () => {
    const { name, loop, start } = turns[at];
    player.play(name, loop);
    if (start) node.emit(start, turns[at]);
  };
  node.on(CLIP_END, () => {
    const { end } = turns[at];
    if (end) node.emit(end);
    at = (at + 1) % turns.length;
    if (at === 0 && --left === 0) node.destroy();
    else begin();
  });
  if (delay) player.scheduleOnce(begin, delay);
  else begin();
}
