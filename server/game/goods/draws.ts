import type { Common } from '../../../content/made/messages';
import { part } from '../../world/roles';
import { answer } from '../answers';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { Refusal } from '../refusal';

const { Activity } = proto;

type Draw = (player: Player, row: number, count: number) => Common.Reward[];

const kinds = new Map<number, ReturnType<typeof whileOpen<object>>>();

/** How many draws count towards the next sure thing of each kind, and when a recruitment is free again. */
export const draws = part('draws', () => ({ lowTimes: 0, drawCD: 0, cLowTimes: 0, fLowTimes: 0 }));

/**
 * Says what rows of `draw` bring while a function is open, by how many things each of them draws. They are paid for there,
 * too.
 */
export function drawing(button: number, counts: Record<number, number>, draw: Draw): void {
  for (const [row, count] of Object.entries(counts)) {
    const answered = whileOpen(button, player => {
      const list = draw(player, Number(row), count);
      player.send(Activity.MsgDrawCardRsp, { list, ...draws(player.role) });
    });
    kinds.set(Number(row), answered);
  }
}

/** What can be found in a draw that others talk about. */
export type Find = 'hero' | 'heavenlyHero' | 'troop';
type Hear = (player: Player, kind: Find, drawn: readonly Common.Reward[]) => void;

const hearers: Hear[] = [];

/** Hears of what players draw. */
export const onFind = (hear: Hear) => void hearers.push(hear);

export const found: Hear = (...find) => {
  for (const hear of hearers) hear(...find);
};

answer(Activity.MsgDrawCardInfoReq, player => player.send(Activity.MsgDrawCardInfoRsp, draws(player.role)));

answer(Activity.MsgDrawCardReq, (player, request) => {
  const draw = kinds.get(request.id ?? 0);
  if (!draw) throw new Refusal();
  draw(player, request);
});
