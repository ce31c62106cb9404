import { handlerOf } from './answers';
import type { Player } from './player';
import { type Incoming, proto } from './protocol';
import { ErrorId, Refusal } from './refusal';

const BEFORE_LOGIN = ['Login.MsgLoginReq', 'System.MsgTickReq'];
const missing = new Set<string>();

/** Has a request carried out, or tells the player why not. */
export function handle(player: Player, { id, model, name, fields }: Incoming): void {
  const message = `${model}.${name}`;
  try {
    if (!player.account && !BEFORE_LOGIN.includes(message)) throw new Refusal(ErrorId.NotLoggedIn);
    const handler = handlerOf(id);
    if (!handler) {
      if (!missing.has(message)) console.warn(`${message} has no answer`);
      missing.add(message);
      throw new Refusal(ErrorId.Unavailable);
    }
    handler(player, fields);
    player.save();
  } catch (error) {
    if (!(error instanceof Refusal)) console.error(`${message} failed:`, error);
    const { errorId, args } = error instanceof Refusal ? error : new Refusal(ErrorId.Unavailable);
    player.send(proto.System.MsgError, { errorId, args });
  }
}
