import type { CountryFight } from '../../../../content/made/messages';

type Team = CountryFight.SiegeTeam;
export type Siege = Required<CountryFight.MsgBattleInfoRsp>;

/** With all its lists: the server sends none that is empty. */
export const whole = (siege: CountryFight.MsgBattleInfoRsp): Siege => ({
  country: [],
  attack: [],
  defence: [],
  ohp: [],
  hp: [],
  win: [],
  ...siege,
});

/** Rows of `i18n` that tell what a team does. */
export const STATE = { waits: 1002465, fights: 1002466, stays: 1002467 };

/** Nobody has the edge, or the defender, or the attacker. */
export enum Edge {
  None,
  Defender,
  Attacker,
}

/** Each formation is beaten by the next one, the last by the first. */
export const edgeOf = (attacker: number, defender: number): Edge => (defender - attacker + 3) % 3;

const countryOf = ({ player }: Team) => player?.info?.[4];

/** Teams in a queue by their countries, that of the side first. Soldiers belong to whoever stands before them. */
export function forcesOf(queue: readonly Team[], side: number): [country: number, count: number][] {
  const counts = new Map<number, number>();
  let last = side;
  for (const team of queue) {
    last = countryOf(team) ?? last;
    counts.set(last, (counts.get(last) ?? 0) + 1);
  }
  return [...counts].sort(([one], [other]) => Number(other === side) - Number(one === side) || one - other);
}

/** What the player's teams do in a siege, and how often they have won. */
export function ownPart(queues: readonly (readonly Team[])[], roleId: number): { state: number; wins: number } {
  const parts = queues.map(queue => {
    const places = queue.flatMap(({ player }, place) => (player?.info?.[0] === roleId ? place : []));
    const state = places.length ? (places[0] ? STATE.waits : STATE.fights) : STATE.stays;
    return { state, wins: places.reduce((sum, place) => sum + queue[place].win, 0) };
  });
  return { state: Math.min(...parts.map(({ state }) => state)), wins: Math.max(...parts.map(({ wins }) => wins)) };
}

/** How a siege has ended for a country: its side, and what `fight_result_sys` tells. Nothing for who was not in it. */
export function outcomeOf(
  [side, attacker, defender]: readonly number[],
  country: number,
): { win: number; typeNum: number } | undefined {
  const own = [attacker, defender].indexOf(country) + 1;
  if (!own) return undefined;
  return { win: own, typeNum: own === side ? side : side + 2 };
}
