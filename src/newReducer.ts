import type { Descriptor, ProtoMap } from '../content/made/messages';

/** Merges one message into one slice. Nothing returned keeps the old slice, which it may have changed in place. */
type Reduce = (slice: never, message: never, key: string) => unknown;

/** The reducers of one model, by the name of the message; the slice's type is the writer's to name. */
export type Reducers<Model extends keyof Map, Map = ProtoMap> = {
  [Name in keyof Map[Model]]?: Map[Model][Name] extends Descriptor<infer Message>
    ? (slice: never, message: Message, key: string) => unknown
    : never;
};

const files = import.meta.glob<Record<string, Record<string, Reduce>>>(
  ['./newReducers/*/*.ts', '!./newReducers/shared/*', '!**/*.test.ts'],
  { eager: true },
);

/**
 * Reducers by model, then by message name; a message without one becomes the slice itself. The reducers of a model are
 * what its file, which has its name, exports under that name.
 */
export const RduLists: Record<string, Record<string, Reduce | undefined> | undefined> = {};
for (const [path, module] of Object.entries(files)) {
  const model = path.slice(path.lastIndexOf('/') + 1, -'.ts'.length);
  RduLists[model] = module[model];
}
