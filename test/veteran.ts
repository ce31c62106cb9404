import { proto } from '../server/game/protocol';
import { functions as all } from '../tools/functions';
import { startRole } from './role';

/** What a free player has reached in a month. */
const MONTH = ['zerorefresh 29', 'setpass 199', 'setrolelv 120', 'additem 1 5000'];

/** Makes a role of thirty days, for an account that may give test commands. */
export async function makeVeteran(world: { url: string }, account: string): Promise<void> {
  const role = await startRole(world, account);
  for (const line of MONTH) await role.command(line);
  role.leave();
}

/** In a second month there were purchases, and no end of money; then everything runs at once. */
const SECOND_MONTH = [
  'zerorefresh 30',
  'settime 12:00',
  'setpass 260',
  'setrolelv 140',
  'recharge 6',
  'recharge 1601',
  'recharge 1831',
  ...['gold', 'coin', 'support', 'honor', 'bless', 'allicoin', 'herocoin'].map(name => `roledata ${name} 987654321`),
  ...new Set(Object.values(all).flatMap(({ activityId = [] }) => activityId.map(id => `activity ${id} 3`))),
];

/** Makes a role of sixty days, with a legion and a country, for an account that may give test commands. */
export async function makeElder(world: { url: string }, account: string): Promise<void> {
  await makeVeteran(world, account);
  const role = await startRole(world, account);
  for (const line of SECOND_MONTH) await role.command(line);
  await role.ask(proto.Alliance.MsgNewAllianceReq, { name: account });
  await role.ask(proto.CountryFight.MsgEnterReq);
  role.leave();
}

/** All functions but those of activities. */
export const functions = Object.values(all).filter(({ openType, activityId }) => openType && !activityId);
