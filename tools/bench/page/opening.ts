// Tells how long a player waits for a screen.
import type { ViewNumber } from '../../../content/tables/forms';
import type { Node, Picture, Sprite } from '../../../src/engine';

export interface Opening {
  /** Milliseconds until all pictures are drawn that are in sight. */
  spent: number;
  /** Milliseconds that a fixed piece of script takes just then. */
  bare: number;
}

/** Opens the view of a number, waits until nothing comes any more, and closes it. Nothing where a role finds it closed. */
export async function timeOpening(view: ViewNumber): Promise<Opening | undefined> {
  const QUIET = { time: 400, frames: 10 };
  const frame = () => new Promise<number>(done => requestAnimationFrame(() => done(performance.now())));
  const work = () => {
    const begin = performance.now();
    let text = '';
    for (let i = 0; i < 150_000; i++) text = `${text.slice(-40)}${i * i}`;
    return performance.now() - begin;
  };
  const { ViewMgr, CodeBase, TimeMgr, Game } = kivra;
  const openViews = () => ViewMgr.getShowUINum('login_reconnect_pop') + Number(ViewMgr.isUIShow('city_scene_sys'));
  const holders = (node: Node): Node[] => (node.name.endsWith('_holder') ? [node] : node.children.flatMap(holders));
  /** What goes on below the screen has pictures of its own that come and go. */
  const standing = new Set(holders(Game.node));
  /**
   * Tells of all that the screen shows, with its picture, in sight or beside the window. It is asked in every frame, so
   * it must not take a part of the time that it measures.
   */
  const look = (node: Node, tell: (node: Node, picture: Picture) => void) => {
    if (!node.active || !node.opacity || standing.has(node)) return;
    for (const part of node.components) {
      const picture = 'spriteFrame' in part ? (part as Sprite).spriteFrame?.picture : undefined;
      if (picture?.drawing) tell(node, picture);
    }
    for (const child of node.children) look(child, tell);
  };
  const isInSight = ({ worldRect: { x, y, width, height } }: Node) => {
    const window = Game.node.worldRect;
    const [right, top] = [window.x + window.width, window.y + window.height];
    return x < right && y < top && x + width > window.x && y + height > window.y;
  };
  const bare = work();
  const before = openViews();
  const begin = await frame();
  // as every tap does
  TimeMgr.resetOptionTimeCount();
  CodeBase.openDesignatedUI(view);
  const firstDrawn = new Map<Picture, number>();
  let whole = begin;
  let busy = begin;
  let frames = 0;
  for (let now = begin; now - busy < QUIET.time || frames < QUIET.frames; now = await frame()) {
    frames++;
    look(Game.node, (_node, picture) => {
      if (!firstDrawn.has(picture)) firstDrawn.set(picture, now);
    });
    if (SHOWLOADCIRCLE) whole = now;
    // what has come is seen with the frame after it
    if (!SHOWLOADCIRCLE && !loads.count && loads.last <= busy) continue;
    busy = now;
    frames = 0;
  }
  look(Game.node, (node, picture) => {
    if (isInSight(node)) whole = Math.max(whole, firstDrawn.get(picture) ?? busy);
  });
  const isOpen = openViews() > before;
  ViewMgr.closeAllUI();
  ViewMgr.closeUI('city_scene_sys');
  return isOpen ? { spent: whole - begin, bare } : undefined;
}
