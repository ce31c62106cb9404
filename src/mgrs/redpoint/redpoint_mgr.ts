import { Component, type Label, type Node } from '../../engine';
import type { Event } from '../../global/events';
import { isBtnOpen } from '../../helpers/ways/gates';
import { Config } from '../../tables/config';
import { type Predicate, type RedPointEntry, type RedPointValue, redPointEntries } from './keys';

type Callback = (key: number, value: number | boolean) => void;

interface Listener {
  callback?: Callback;
  /** Shown while the badge is. */
  node?: Node;
  /** Shows counts above 1. */
  number?: Label;
}

/** One event makes this badge's value stale. */
interface Due {
  readonly key: number;
  readonly entry: RedPointEntry;
}

/** Badges looked at in one frame, and the longest frame (in seconds) that bears them. */
const PER_FRAME = 3;
const LONGEST_FRAME = 0.05;
/** On a device whose frames are all longer, so many badges come after so many seconds all the same. */
const [PER_REST, PATIENCE] = [30, 1];

/** Messages that can open functions. */
const ADVANCES = ['MsgMainPassLvUpdate', 'MsgRoleAttrUpdate'] as const;
const FUNCTION_DIGITS = 4;

/** A badge whose key begins with the number of a function belongs to that one. */
function isReached(key: number): boolean {
  const button = Config('buttonsort')?.[String(key).slice(0, FUNCTION_DIGITS)];
  return !button || isBtnOpen(button.id);
}

/** Knows which badges are lit: it asks the data classes after each event that may matter, a few in every frame. */
export class redpoint_mgr extends Component {
  private readonly entries = redPointEntries();
  private readonly dueByEvent = new Map<Event, Due[]>();
  private readonly heardEvents = new Set<Event>();
  /** What waits, oldest first, with what its last event brought. */
  private readonly queue = new Map<Due, unknown>();
  private readonly values = new Map<number, RedPointValue>();
  private readonly listeners = new Map<number, Map<number, Listener>>();
  /** Badges that stay dark until their function opens. */
  private readonly closed = new Set<number>();
  private lastId = 0;
  private isChecking = false;
  /** Seconds since a badge was looked at while others waited. */
  private waited = 0;

  override onLoad(): void {
    this.initRedPointMgr();
    for (const event of ADVANCES) kivra.NewStore.addStateLister(() => this.askOpened(), event);
  }

  /** From now on values are kept up to date; until then events only queue. */
  startCheck(): void {
    this.isChecking = true;
  }

  // ---- the table

  initRedPointMgr(): void {
    this.dueByEvent.clear();
    for (const [key, entry] of Object.entries(this.entries)) this.listen(Number(key), entry);
  }

  getRedCfgs(): Readonly<Record<number, RedPointEntry>> {
    return this.entries;
  }

  /** Adds a badge, or puts another in its place. */
  setRedCfg(key: number, entry: RedPointEntry): void {
    this.entries[key] = entry;
    for (const [event, due] of this.dueByEvent) {
      this.dueByEvent.set(
        event,
        due.filter(each => each.key !== key),
      );
    }
    for (const due of this.queue.keys()) if (due.key === key) this.queue.delete(due);
    for (const each of [entry, ...(entry.own ?? [])]) this.listen(key, each);
  }

  private listen(key: number, entry: RedPointEntry): void {
    for (const event of entry.event) {
      const due = this.dueByEvent.get(event);
      if (due) due.push({ key, entry });
      else this.dueByEvent.set(event, [{ key, entry }]);
      if (this.heardEvents.has(event)) continue;
      this.heardEvents.add(event);
      kivra.NewStore.addStateLister((argument: unknown) => this.enqueue(event, argument), event);
    }
  }

  // ---- values

  private enqueue(event: Event, argument: unknown): void {
    for (const due of this.dueByEvent.get(event) ?? []) {
      this.queue.delete(due);
      this.queue.set(due, argument);
    }
  }

  private askOpened(): void {
    for (const key of this.closed) {
      if (!isReached(key)) continue;
      this.closed.delete(key);
      this.queue.set({ key, entry: this.entries[key] }, undefined);
    }
  }

  override update(dt: number): void {
    if (!this.isChecking || !this.queue.size) return;
    this.waited += dt;
    const isSlow = dt > LONGEST_FRAME;
    if (isSlow && this.waited < PATIENCE) return;
    this.waited = 0;
    let left = isSlow ? PER_REST : PER_FRAME;
    while (left > 0 && this.queue.size) if (this.checkNext()) left--;
  }

  /** False when nobody can tell the value: that costs no turn. */
  private checkNext(): boolean {
    const due = this.nextDue();
    const argument = this.queue.get(due);
    this.queue.delete(due);
    if (!this.isKnown(due.entry)) return false;
    this.updateRPData(due.key, this.evaluate(due.entry, due.key, argument));
    return true;
  }

  /** What somebody shows comes before the rest. */
  private nextDue(): Due {
    let first: Due | undefined;
    for (const due of this.queue.keys()) {
      if (this.listeners.get(due.key)?.size) return due;
      first ??= due;
    }
    return first!;
  }

  private classOf({ dcls }: RedPointEntry): Record<string, Predicate | undefined> | undefined {
    return kivra.DataMgr.getDataInst(dcls as never);
  }

  /** Whether the feature behind a badge is there. */
  isKnown(entry: RedPointEntry): boolean {
    return !!(entry.value ?? this.classOf(entry)?.[entry.func]);
  }

  /** Asks the data class now; nothing when its feature is not there. No badge calls to a function that is closed. */
  evaluate(entry: RedPointEntry, key: number, argument?: unknown): RedPointValue {
    if (!isReached(key)) {
      this.closed.add(key);
      return false;
    }
    return entry.value ? entry.value(key, argument) : this.classOf(entry)?.[entry.func]?.(key, argument);
  }

  /** What a badge is to show now, whether or not anybody shows it. */
  ask(key: number): RedPointValue {
    const entry = this.entries[key];
    return entry && this.evaluate(entry, key);
  }

  getRPData(key: number): RedPointValue {
    return this.values.get(key);
  }

  /** Keeps a value and tells it, unless there is none. */
  updateRPData(key: number, value: RedPointValue): void {
    this.values.set(key, value);
    if (value === undefined || value === null) return;
    for (const { callback, node, number } of this.listeners.get(key)?.values() ?? []) {
      callback?.(key, value);
      const hasCount = typeof value === 'number' && value > 1;
      if (number?.isValid) {
        if (hasCount) number.string = String(value);
        number.node.active = hasCount;
      }
      if (node?.isValid) node.active = !!value;
    }
  }

  // ---- who wants to know

  /** Gives the listener's id, or nothing for a key that does not exist. */
  addRPListener(key: number, callback?: Callback, node?: Node, number?: Label): number | undefined {
    const entry = this.entries[key];
    if (!entry) return undefined;
    const id = ++this.lastId;
    const listeners = this.listeners.get(key);
    if (listeners) listeners.set(id, { callback, node, number });
    else this.listeners.set(key, new Map([[id, { callback, node, number }]]));
    this.updateRPData(key, this.values.get(key) || this.evaluate(entry, key));
    return id;
  }

  removeRPListener(key: number, id?: number): void {
    if (id !== undefined) this.listeners.get(key)?.delete(id);
  }

  /** The role has signed out: nothing of it stays but the table. */
  removeAllPointListener(): void {
    this.listeners.clear();
    this.queue.clear();
    this.dueByEvent.clear();
    this.values.clear();
    this.closed.clear();
    this.lastId = 0;
    this.isChecking = false;
  }
}
