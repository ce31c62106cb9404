import type { ProtoMap } from '../../../content/made/messages';
import type { Player } from '../player';
import type { Request } from '../protocol';
import { Login } from './Login';
import { System } from './System';

/**
 * A model's handlers, by the name of the request. Each answers and pushes through its player, and runs to its end
 * before the next request of anybody starts.
 */
export type Handlers<Model extends keyof ProtoMap> = {
  [Name in keyof ProtoMap[Model]]?: (player: Player, request: Request<ProtoMap[Model][Name]>) => void;
};

export const models: { [Model in keyof ProtoMap]?: Handlers<Model> } = { Login, System };
