import type { Descriptor, Sent } from '../../content/made/messages';
import type { Player } from './player';

/** Answers and pushes through its player, and runs to its end before the next request of anybody starts. */
type Handler<M> = (player: Player, request: Sent<M>) => void;

const handlers = new Map<number, Handler<never>>();

/** Says what the server does with a request. Any field of it may be missing. */
export function answer<M>(request: Descriptor<M>, handler: NoInfer<Handler<M>>): void {
  if (handlers.has(request.id)) throw new Error(`request ${request.id} has two answers`);
  handlers.set(request.id, handler);
}

export const handlerOf = (id: number) => handlers.get(id) as Handler<object> | undefined;
