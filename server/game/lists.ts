import { existing, Refusal } from './refusal';

/** What a request lists: each thing once, and no more than anybody can mean. */
export function distinct<T>(values: readonly T[], most = Number.POSITIVE_INFINITY): readonly T[] {
  if (values.length > most || new Set(values).size < values.length) throw new Refusal();
  return values;
}

/** Those that a request names by their uids, in its order. Nothing is chosen twice, nor what the player does not have. */
export function chosen<Thing extends { uid: number }>(owned: readonly Thing[], uids: readonly number[] = []): Thing[] {
  const byUid = new Map(owned.map(thing => [thing.uid, thing]));
  return distinct(uids).map(uid => existing(byUid.get(uid)));
}
