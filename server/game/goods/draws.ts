import type { Common } from '../../../content/made/messages';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';

const { Activity } = proto;

type Draw = (player: Player, row: number) => Common.Reward[];

const kinds = new Map<number, ReturnType<typeof whileOpen<number>>>();

/** How many draws count towards the next sure thing of each kind, and when a recruitment is free again. */
export const draws = part('draws', () => ({ lowTimes: 0, drawCD: 0, cLowTimes: 0, fLowTimes: 0 }));

/** Says what these rows of `draw` bring while a function is open. The draw is paid for there, too. */
export function drawing(button: number, rows: readonly number[], draw: Draw): void {
  const answered = whileOpen<number>(button, (player, row) => {
    const list = draw(player, row);
    player.send(Activity.MsgDrawCardRsp, { list, ...draws(player.role) });
  });
  for (const row of rows) kinds.set(row, answered);
}

answer(Activity.MsgDrawCardInfoReq, player => player.send(Activity.MsgDrawCardInfoRsp, draws(player.role)));

answer(Activity.MsgDrawCardReq, (player, { id = 0 }) => {
  const draw = kinds.get(id);
  if (!draw) throw new Refusal();
  draw(player, id);
});
