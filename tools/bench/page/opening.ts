// Tells how long a player waits for a screen.
import type { ViewNumber } from '../../../content/tables/forms';

export interface Opening {
  /** Milliseconds until the screen is whole. */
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
  const { ViewMgr, CodeBase, TimeMgr } = kivra;
  const openViews = () => ViewMgr.getShowUINum('login_reconnect_pop') + Number(ViewMgr.isUIShow('city_scene_sys'));
  const bare = work();
  const before = openViews();
  const begin = await frame();
  // as every tap does
  TimeMgr.resetOptionTimeCount();
  CodeBase.openDesignatedUI(view);
  let whole = begin;
  let frames = 0;
  for (let now = begin; now - whole < QUIET.time || frames < QUIET.frames; now = await frame()) {
    frames++;
    // what has come is seen with the frame after it
    if (!SHOWLOADCIRCLE && !loads.count && loads.last <= whole) continue;
    whole = now;
    frames = 0;
  }
  const isOpen = openViews() > before;
  ViewMgr.closeAllUI();
  ViewMgr.closeUI('city_scene_sys');
  return isOpen ? { spent: whole - begin, bare } : undefined;
}
