import type { Event } from '../../global/events';
import type { DataClasses } from '../data/data_classes';

/** False, 0 and nothing at all show no badge; a number above 1 is shown as well. */
export type RedPointValue = number | boolean | undefined;

/** Gets the badge's key, and what its last event brought. */
export type Predicate = (key: number, argument?: unknown) => RedPointValue;

/** What a badge shows: a method of a data class tells, and is asked anew after each of these messages and events. */
export interface RedPointEntry {
  dcls: string;
  func: string;
  event: readonly Event[];
  /** Tells in place of the data class. */
  value?: Predicate;
  /** A group's badge also stands for these, beside its members. */
  own?: readonly RedPointEntry[];
}

/** A badge that a feature adds: what it shows, and after which messages and events it is asked anew. */
type Badge = { events: readonly Event[] } & ({ value: Predicate } | { dcls: string; func: string });
/** By their keys, which are mostly ids of function buttons. */
export type Badges = Record<number, Badge>;

/** Methods of a data class that tell what a badge shows. */
type Teller<Data> = { [Name in keyof Data]: Data[Name] extends Predicate ? Name : never }[keyof Data] & string;

/** A badge that a data class tells of. */
export const toldBy = <Name extends keyof DataClasses>(
  dcls: Name,
  func: Teller<DataClasses[Name]>,
  events: readonly Event[],
): Badge => ({ dcls, func, events });

const added: Record<number, RedPointEntry> = {};

/** Adds badges by key. None may take the place of another. */
export function addBadges(badges: Badges): void {
  for (const [key, { events, ...told }] of Object.entries(badges)) {
    if (added[Number(key)]) throw new Error(`badge ${key} exists already`);
    added[Number(key)] = { dcls: '', func: '', ...told, event: events };
  }
}

/** A new table of all badges by key. */
export const redPointEntries = (): Record<number, RedPointEntry> => ({ ...added });
