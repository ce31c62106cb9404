import type { Descriptor, ProtoMap } from '../content/made/messages';
import * as reducers from './newReducers';

/** Merges one message into one slice. Nothing returned keeps the old slice, which it may have changed in place. */
export type Reduce = (slice: never, message: never, key: string) => unknown;

/** The reducers of one model, by the name of the message; the slice's type is the writer's to name. */
export type Reducers<Model extends keyof ProtoMap> = {
  [Name in keyof ProtoMap[Model]]?: ProtoMap[Model][Name] extends Descriptor<infer Message>
    ? (slice: never, message: Message, key: string) => unknown
    : never;
};

/** Reducers by model, then by message name; a message without one becomes the slice itself. */
export const RduLists: Record<string, Record<string, Reduce | undefined> | undefined> = { ...reducers };
