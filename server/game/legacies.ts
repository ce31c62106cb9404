import { attempt } from '../world/disk/unit';
import type { Role } from '../world/roles';
import type { Server } from './diary';

type Heir = (server: Server, roles: readonly Role[]) => void;

const heirs: Heir[] = [];

/**
 * Says what becomes of what a server has kept in another form since before there was a diary. It happens once, as the
 * diary begins: whoever asks for the time is told the last second in which somebody was there.
 */
export function inherit(heir: Heir): void {
  heirs.push(heir);
}

export function handOver(server: Server): void {
  const roles = server.realm.roles.on(server.serverId);
  for (const heir of heirs) attempt('What an older version has left', () => heir(server, roles));
}
