import type { Descriptor } from '../../content/made/messages';
import type { Player } from './player';

/** A handler or a greeting that tells everybody the same: the state a feature begins with, while nobody can use it. */
export function always<M>(message: Descriptor<M>, fields: NoInfer<M>): (player: Player) => void {
  return player => player.send(message, fields);
}
