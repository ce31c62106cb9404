import { vi } from 'vitest';
import type { Descriptor, Sent } from '../content/made/messages';
import { handlerOf } from '../server/game/answers';
import type { Player } from '../server/game/player';
import { Clock } from '../server/world/clock';
import type { Realm } from '../server/world/realm';
import type { Role } from '../server/world/roles';
// level, stage and outfit, by which functions open and heroes look
import '../server/game/heroes/squads';
import '../server/game/main/progress';
import '../server/game/social/appearance';

/** A player with a new role and no link, for tests of single features: `send` is a mock that hears what it is told. */
export function fakePlayer(realm: Partial<Realm> = {}): Player {
  const role: Partial<Role> = { roleId: 1, sex: 1, job: 1, name: '子敬', parts: {} };
  return { role, realm: { clock: new Clock(), ...realm }, send: vi.fn() } as unknown as Player;
}

/** Has the feature answer a request, which throws when it refuses. */
export function askFor<M>(player: Player, request: Descriptor<M>, fields: Sent<M>): void {
  handlerOf(request.id)!(player, fields);
}

/** The same for the player of the test at hand. */
export const asking =
  (player: () => Player) =>
  <M>(request: Descriptor<M>, fields: Sent<M>) =>
    askFor(player(), request, fields);
