import type { Replies } from '../../../content/made/messages';
import { engine } from '../../engine';
import type { Listening } from './listening';

/** Sends a request, or does nothing while that would be in haste. */
export type Ask = (request: () => void) => void;

/**
 * Lets a screen ask for one thing at a time: until one of these replies has come, and for `glance` seconds after it,
 * taps ask for nothing more.
 */
export function oneRequest(view: Listening, replies: readonly (keyof Replies)[], glance = 0): Ask {
  let isOut = false;
  let readyAt = 0;
  const answered = (seconds: number) => () => {
    if (isOut) readyAt = engine.time + seconds;
    isOut = false;
  };
  view.followState(answered(glance), ...replies);
  view.addStateLister(answered(0), 'MsgError');
  return request => {
    if (isOut || engine.time < readyAt) return;
    isOut = true;
    request();
  };
}
