import type { TongQueTan } from '../../../../content/made/messages';
import type { Person } from '../../../world/people/person';
import { dice } from '../../../world/random';
import { table } from '../../../world/tables';
import type { Server } from '../../diary';

interface Guide {
  roleId: number;
  name: string;
  begun: number;
  expired: number;
}

/** What others have done to a painting, which began in that second. */
interface Guidance {
  /** `tongque` row. */
  id: number;
  begun: number;
  robList: TongQueTan.Guide[];
  /** Who is there right now. */
  guide: Guide | null;
}

/** Seconds that a guide stays who is not driven away. */
export const STAY = 1800;
/** The world's people guide each other in every other half of their paintings. */
const VISITED = 0.5;

const fileOf = ({ serverId }: Server) => `guidance/${serverId}`;

/** What was last done to a painting of somebody, to be changed. */
export const lastGuidance = (server: Server, painterId: number) =>
  server.realm.disk.openPiece<Guidance>(fileOf(server), String(painterId), () => ({
    id: 0,
    begun: 0,
    robList: [],
    guide: null,
  }));

/** What was done to the present one, to be looked at. */
export function guidanceOf(server: Server, painter: Person): Readonly<Guidance> {
  const last = server.realm.disk.pieces<Guidance>(fileOf(server))[painter.roleId];
  return last?.begun === painter.painting.begun ? last : untouched(server, painter);
}

/** As long as no player has come. */
function untouched({ realm }: Server, { roleId, isPlayed, painting }: Person): Guidance {
  const { id, begun, expired } = painting;
  const guidance: Guidance = { id, begun, robList: [], guide: null };
  if (isPlayed || !table('tongque')[id]?.limit) return guidance;
  const [now, half] = [realm.clock.seconds(), (expired - begun) / 2];
  const die = dice(roleId + begun);
  for (const start of [begun, begun + half]) {
    const [comes, isVisited] = [start + Math.floor(die() * (half - STAY)), die() < VISITED];
    const leaves = comes + STAY;
    if (!isVisited || comes > now) continue;
    const { name } = realm.people.byId(roleId + 1) ?? { name: '' };
    if (leaves <= now) guidance.robList.push({ time: STAY, name });
    else guidance.guide = { roleId: 0, name, begun: comes, expired: leaves };
  }
  return guidance;
}
