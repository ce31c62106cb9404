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

/** All functions but those of activities. */
export const functions = Object.values(all).filter(({ openType, activityId }) => openType && !activityId);
