import type { Descriptor } from '../../../content/made/messages';
import { type Button, engine, isDeed } from '../../engine';

/** Seconds in which the player sees what a tap has brought, before the next one counts. */
const GLANCE = 0.3;
/** Seconds given to a request that has no reply. */
const UNTOLD = 0.5;

interface Request {
  /** Id of its reply. */
  readonly back: number | undefined;
  /** Engine time; endless until then. */
  answeredAt: number;
}

/** What waits for a reply, in the order in which the server works. */
const open: Request[] = [];
/** What the tap at hand has asked for. */
let asked: Request[] | undefined;

/** The requests of the last tap on a button, and of the last on any button of a screen. */
const taps = new WeakMap<object, { at: number; requests: Request[] }>();

function endOf(owner: object): number {
  const tap = taps.get(owner);
  return tap ? Math.max(tap.at, ...tap.requests.map(({ answeredAt }) => answeredAt)) : Number.NEGATIVE_INFINITY;
}

/**
 * A button rests until the server has answered what its last tap asked for, and a moment longer. So do the others of
 * its screen: they may spend the same, or have just taken its place. A `quick` one only waits for its own answer.
 */
export function tapInTurn(button: Button, act: () => void): void {
  const screen = isDeed(button.click) ? button.click.target : button;
  const readyAt = button.quick ? endOf(button) : Math.max(endOf(button), endOf(screen)) + GLANCE;
  if (engine.time < readyAt) return;
  const requests: Request[] = [];
  asked = requests;
  try {
    act();
  } finally {
    asked = undefined;
  }
  const tap = { at: engine.time, requests };
  taps.set(button, tap);
  if (requests.length) taps.set(screen, tap);
}

// ---- told by the link

export function requestSent({ back }: Descriptor): void {
  const request = { back, answeredAt: back ? Number.POSITIVE_INFINITY : engine.time + UNTOLD };
  if (back) open.push(request);
  asked?.push(request);
}

/** A reply tells that all was heard that was asked before it: a heartbeat ends what was never answered. */
export function replyCame(id: number): void {
  settle(open.findLastIndex(({ back }) => back === id));
}

/** A refusal does not tell what it refuses. */
export function refusalCame(): void {
  settle(open.length - 1);
}

function settle(last: number): void {
  for (const request of open.splice(0, last + 1)) request.answeredAt = engine.time;
}
