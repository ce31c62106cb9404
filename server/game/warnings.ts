import type { Game } from './game';
import { proto } from './protocol';

/** What is said on this channel runs across the top of the screen. */
export const NOTICES = 3;
/** Rows of `i18n`: maintenance is near, and it begins. */
export const [ENDS_SOON, ENDS] = [1001634, 1001635];

/** Whoever plays, on any server, hears of it at once; it means nothing to who comes later. */
export function warn(game: Game, txtId: number): void {
  const time = game.realm.clock.seconds();
  const msg = { roleId: 0, name: '', lv: 0, servId: 0, txtId, key: 0, aid: 0, cityId: 0, time, expired: 0 };
  for (const player of game.playingAll()) {
    player.send(proto.Chat.MsgWorldChatUpdate, { msgList: [{ channel: NOTICES, roleId: 0, msg }] });
  }
}
