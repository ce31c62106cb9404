import { attempt } from '../world/disk/unit';
import type { Role } from '../world/roles';
import type { Server } from './diary';

type Heir = (server: Server, roles: readonly Role[]) => void;

const heirs: Heir[] = [];

/**
 * Says what becomes of what an older version has left on a server. It is looked for whenever a world starts, before
 * anything else happens there: whoever asks for the time is told the last second in which the world has lived.
 */
export function inherit(heir: Heir): void {
  heirs.push(heir);
}

export function handOver(server: Server): void {
  const roles = server.realm.roles.on(server.serverId);
  for (const heir of heirs) attempt('What an older version has left', () => heir(server, roles));
}
