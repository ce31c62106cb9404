import type { ButtonsortRow } from '../../content/tables/main/guide.rows';
import { seasonOf } from '../world/calendar';
import { seenOf } from '../world/people/seen';
import { table } from '../world/tables';
import type { Player } from './player';
import { ErrorId, Refusal } from './refusal';

type Rule = (player: Player, first: number, second: number) => boolean;

const stage = ({ role }: Player) => seenOf(role, 'passLv');
const level = ({ role }: Player) => seenOf(role, 'lv');
const day = ({ realm, role }: Player) => realm.servers.age(role.serverId) + 1;

/** What opens a function, by the `openType` of its button. Servers have never been merged. */
const rules: Record<NonNullable<ButtonsortRow['openType']>, Rule> = {
  1: (player, first) => level(player) >= first,
  2: (player, first) => stage(player) >= first,
  3: (player, first, second) => stage(player) >= first && day(player) >= second,
  4: (player, first) => day(player) >= first,
  5: (player, first, second) => day(player) >= first && level(player) >= second,
  6: () => false,
};

/** The stage or the level that opens a function, also to those whom the world made up. */
export const opensAt = (buttonId: number): number => table('buttonsort')[buttonId].key?.[0] ?? 0;

/** Makes a handler for what only an open function can do. */
export function whileOpen<Request>(buttonId: number, handler: (player: Player, request: Request) => void) {
  return (player: Player, request: Request): void => {
    if (!isFunctionOpen(player, buttonId)) throw new Refusal(ErrorId.Closed);
    handler(player, request);
  };
}

/** The same for what can only be done while an activity runs. */
export function whileRuns<Request>(
  actId: number,
  buttonId: number,
  handler: (player: Player, request: Request) => void,
) {
  return whileOpen<Request>(buttonId, (player, request) => {
    if (!seasonOf(player.realm, actId)) throw new Refusal(ErrorId.Over);
    handler(player, request);
  });
}

/** Whether the player has come far enough for a function. Activities have their own hours. */
export function isFunctionOpen(player: Player, buttonId: number): boolean {
  const { openType, key } = table('buttonsort')[buttonId] ?? {};
  return !openType || !key || rules[openType](player, key[0], key[1]);
}
