import type { RuleReader } from '../../../content/rules/rule';
import { endsWith, rulesOf } from '../../world/calendar';
import type { Person } from '../../world/people/person';
import { answer } from '../answers';
import { chore, rolesOn } from '../chores';
import { happens } from '../diary';
import type { Player } from '../player';
import { proto } from '../protocol';
import { existing } from '../refusal';
import { claims } from './claims';
import type { Owner } from './late';

const { Activity } = proto;

interface Goals {
  actId: number;
  /** The rules that have a goal each. */
  rule: RuleReader<{ goal: number }>;
  /** What somebody has reached, whom others see as `person`. */
  value(person: Person, owner: Owner): number;
  /** Title of the letter that brings what nobody has claimed. */
  letter: string;
}

interface Goal {
  /** The goal itself. */
  key: number;
  /** Of its rule, from 1. */
  number: number;
}

interface Kept {
  rewards: ReturnType<typeof claims>;
  list(): Goal[];
}

const known = new Map<number, Kept>();

/** What somebody had earned in the last second of an activity counts. */
const settle = chore<number>('goals', (server, roleId, actId) => {
  const { clock, roles } = server.realm;
  const role = roles.byId(roleId);
  const { rewards } = known.get(actId) ?? {};
  if (!role || !rewards) return;
  const owner = { ...server, role };
  clock.holdAt(clock.seconds() - 1, () => rewards.note(owner));
  rewards.mailLate?.(owner);
});

/**
 * Rewards for what somebody has reached while an activity runs. The client names them by their goals, and asks for them
 * by itself; `tell` is for what a player has reached just now.
 */
export function goals({ actId, rule, value, letter }: Goals) {
  const list = () => rulesOf(actId, rule).map(({ key: number, goal: key }) => ({ key, number }));
  const rewards = claims({
    actId,
    rule,
    isEarned: ({ realm, role }, { goal }) => value(realm.people.who(role), { realm, role }) >= goal,
    letter,
  });
  known.set(actId, { rewards, list });

  // also of those who never came back
  happens({
    at: [0],
    isDay: (day, { realm, serverId }) => endsWith(realm, actId, day - 1, serverId),
    act: server => settle(server, rolesOn(server), actId),
  });
  return { tell: (player: Player) => tell(player, actId) };
}

function tell(player: Player, actId: number): void {
  const { rewards, list = () => [] } = known.get(actId) ?? {};
  const states = rewards?.states(player) ?? [];
  player.send(Activity.MsgRankRewardRsp, {
    actId,
    list: list().map(({ key, number }) => ({ key, state: states[number - 1] })),
  });
}

answer(Activity.MsgRankRewardReq, (player, { actId = 0 }) => tell(player, actId));

answer(Activity.MsgGetRankRewardReq, (player, { actId = 0, key = 0 }) => {
  const { rewards, list } = existing(known.get(actId));
  rewards.claim(player, existing(list().find(goal => goal.key === key)).number);
  player.send(Activity.MsgGetRankRewardRsp, { actId, key });
});
