/** Merges one message into one slice. Nothing returned keeps the old slice, which it may have changed in place. */
export type Reduce = (slice: never, message: never, key: string) => unknown;

/** Reducers by model, then by message name; a message without one becomes the slice itself. */
export const RduLists: Record<string, Record<string, Reduce | undefined> | undefined> = {};
