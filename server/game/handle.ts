import type { ProtoMap } from '../../content/made/messages';
import { models } from './models';
import type { Player } from './player';
import { type Incoming, proto } from './protocol';
import { ErrorId, Refusal } from './refusal';

type Handler = (player: Player, request: object) => void;

const BEFORE_LOGIN = ['Login.MsgLoginReq', 'System.MsgTickReq'];
const missing = new Set<string>();

/** Has a request carried out, or tells the player why not. */
export function handle(player: Player, { model, name, fields }: Incoming): void {
  const message = `${model}.${name}`;
  try {
    if (!player.account && !BEFORE_LOGIN.includes(message)) throw new Refusal(ErrorId.NotLoggedIn);
    const handlers = models[model as keyof ProtoMap] as Record<string, Handler> | undefined;
    if (!handlers?.[name]) {
      if (!missing.has(message)) console.warn(`${message} has no handler`);
      missing.add(message);
      throw new Refusal(ErrorId.Unavailable);
    }
    handlers[name](player, fields);
    player.save();
  } catch (error) {
    if (!(error instanceof Refusal)) console.error(`${message} failed:`, error);
    const { errorId, args } = error instanceof Refusal ? error : new Refusal(ErrorId.Unavailable);
    player.send(proto.System.MsgError, { errorId, args });
  }
}
