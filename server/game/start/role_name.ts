import { PERMITTED_NAME } from '../../../content/schema/names';
import { isNameBlocked } from '../../world/stopwords';
import { table } from '../../world/tables';
import type { Player } from '../player';
import { ErrorId } from '../refusal';

const SHORTEST_NAME = 2;
/** `err` row: the length of the longest name, which the client reads too. */
const LONGEST_NAME = 37039;

/** Why a role cannot have a name, if so. */
export function faultOf({ realm, serverId }: Player, name: string): ErrorId | undefined {
  if (!isProper(name)) return ErrorId.NameRefused;
  return realm.people.isTaken(name, serverId) ? ErrorId.NameTaken : undefined;
}

/** Whether a name is long and decent enough for anything that players name. */
export function isProper(name: string): boolean {
  const isLongEnough = name.length >= SHORTEST_NAME && name.length <= Number(table('err')[LONGEST_NAME].content);
  return isLongEnough && PERMITTED_NAME.test(name) && !isNameBlocked(name);
}
