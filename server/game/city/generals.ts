import type { Common } from '../../../content/made/messages';
import { BUTTON } from '../../../content/names';
import { part } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { greet } from '../arrival';
import { strengthen } from '../heroes/strength';
import { team, tellTeam } from '../heroes/team';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';

const { MainCity } = proto;

const [MISSING, READY, ACTIVE] = [0, 1, 2];

/** Groups of heroes that were together once: they count for good. */
const fetters = part('fetters', () => ({ active: [] as number[] }));

strengthen(role => fetters(role).active.flatMap(id => table('fetter')[id]?.attr ?? []));

function statusOf({ role }: Player, { id, card = [] }: { id: number; card?: number[] }): number {
  if (fetters(role).active.includes(id)) return ACTIVE;
  return card.every(each => team(role).heroes.some(hero => hero.id === each)) ? READY : MISSING;
}

function tellGenerals(player: Player): void {
  const list: Common.IdStatus[] = Object.values(table('fetter')).map(row => ({
    id: row.id,
    status: statusOf(player, row),
  }));
  player.send(MainCity.MsgFamousCardRsp, { list });
}

answer(MainCity.MsgFamousCardInfoReq, tellGenerals);
greet(tellGenerals);

answer(
  MainCity.MsgFamousCardReq,
  whileOpen(BUTTON.generals, (player, { id = 0 }) => {
    const row = table('fetter')[id];
    if (!row || statusOf(player, row) !== READY) throw new Refusal();
    fetters(player.role).active.push(id);
    tellGenerals(player);
    tellTeam(player);
  }),
);
