import type { Common } from '../../../content/made/messages';
import { BUTTON } from '../../../content/names';
import { Attribute, type Gains, WHOLE } from '../../../content/rules/attributes';
import { seen } from '../../world/people/seen';
import { part, type Role } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { readRewards } from '../goods/gains';
import { owned, payFor, trade } from '../goods/trade';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, existing, Refusal } from '../refusal';
import { checkPlace } from './lineup';
import { strengthen } from './strength';
import { type Hero, team, tellTeam } from './team';

const { Flag } = proto;

declare module '../../world/people/person' {
  interface Person {
    readonly flags: Common.Flag[];
  }
}

/** Skills that a flag can be given. */
const SLOTS = 6;
const RAISED = [Attribute.HitPoints, Attribute.Attack, Attribute.Defence, Attribute.MagicDefence];

/** War flags, each on a place of the line-up or put away. */
export const flags = part<{ list: Common.Flag[] }>('flags', () => ({ list: [] }));

seen(
  'flags',
  role => flags(role).list,
  () => [],
);

const levelRow = rowsBy('flag', 'flagid', 'lv');
const feedingRow = rowsBy('flagexp', 'flagid', 'lv');
const skillRow = rowsBy('flagskill', 'flagid', 'lv');

// ---- what they give

strengthen((role, hero) =>
  flags(role).list.flatMap(flag => [
    ...(levelRow(flag.id, flag.flagLv)?.numattr ?? []),
    ...(feedingRow(flag.id, flag.strengLv)?.numattr ?? []),
    ...(standsAt(role, hero, flag) ? ownGains(flag) : []),
  ]),
);

const standsAt = (role: Role, { uid }: Hero, { groupPos }: Common.Flag) =>
  !!groupPos && team(role).lineup.some(slot => slot.pos === groupPos && slot.uid === uid);

/** For the hero who stands at the flag. */
function ownGains({ id, flagLv, strengLv, skillLv, skill = [] }: Common.Flag): Gains {
  const rate = (levelRow(id, flagLv)?.rateattrshow ?? 0) + (feedingRow(id, strengLv)?.rateattrshow ?? 0);
  return [
    ...RAISED.map(attribute => [attribute, rate, 1] as const),
    ...(skillRow(id, skillLv)?.attr ?? []),
    ...skill.map(({ itemId }) => skillGain(itemId)),
  ];
}

/** An item with a skill names the attribute, and by how much it rises, after its experience. */
function skillGain(item: number): Gains[number] {
  const [, attribute, rate] = table('item')[item].effectvalue ?? [];
  return [attribute, rate, 1];
}

// ---- where they stand

function tellFlags(player: Player): void {
  player.send(Flag.MsgFlagInfoRsp, flags(player.role));
}
answer(Flag.MsgFlagInfoReq, tellFlags);

/** A flag takes a place, whose own flag goes to where it came from; without a place it is put away. */
answer(Flag.MsgEquipFlagReq, (player, { id, groupPos = 0 }) => {
  const flag = flagOf(player, id);
  if (groupPos) checkPlace(groupPos);
  const other = groupPos && flags(player.role).list.find(each => each.groupPos === groupPos);
  if (other) other.groupPos = flag.groupPos;
  flag.groupPos = groupPos;
  tellFlags(player);
  tellTeam(player);
});

// ---- how they are raised

function flagOf({ role }: Player, id?: number): Common.Flag {
  return existing(flags(role).list.find(each => each.id === id));
}

answer(
  Flag.MsgFlagActiveReq,
  whileOpen(BUTTON.flags, (player, { id = 0 }) => {
    const { list } = flags(player.role);
    if (list.some(flag => flag.id === id)) throw new Refusal(ErrorId.Owned);
    payFor(player, levelRow(id, 0)?.consumes);
    list.push({ id, flagLv: 0, skillLv: 1, strengLv: 0, strengExp: 0, groupPos: 0, skill: [] });
    player.send(Flag.MsgFlagActiveRsp, { id });
    tellTeam(player);
  }),
);

answer(
  Flag.MsgFlagLvUpReq,
  whileOpen(BUTTON.flags, (player, { id }) => {
    const flag = flagOf(player, id);
    payFor(player, levelRow(flag.id, flag.flagLv + 1)?.consumes);
    flag.flagLv++;
    player.send(Flag.MsgFlagLvUpRsp, { id: flag.id, lv: flag.flagLv });
    tellTeam(player);
  }),
);

/** The price is gone whether it succeeds or not. */
answer(
  Flag.MsgFlagSkillLvUpReq,
  whileOpen(BUTTON.flags, (player, { id }) => {
    const flag = flagOf(player, id);
    const { consumes, rate = 0 } = skillRow(flag.id, flag.skillLv) ?? {};
    payFor(player, consumes);
    const isRaised = player.realm.random() < rate / WHOLE;
    if (isRaised) flag.skillLv++;
    player.send(Flag.MsgFlagSkillLvUpRsp, { id: flag.id, lv: flag.skillLv });
    if (isRaised) tellTeam(player);
  }),
);

/** Everything that the player has goes to the flag, but no more than leads to the next level. */
answer(
  Flag.MsgFlagUpdateExpReq,
  whileOpen(BUTTON.flags, (player, { id }) => {
    const flag = flagOf(player, id);
    const { consumes, lowexp = 0, highexp = 0 } = feedingRow(flag.id, flag.strengLv) ?? {};
    if (!consumes) throw new Refusal(ErrorId.AtMost);
    const [food] = readRewards(consumes);
    const [experience] = table('item')[food.id].effectvalue!;
    const missing = highexp - lowexp - flag.strengExp;
    const count = Math.min(owned(player, food.id), Math.ceil(missing / experience));
    if (!count) throw new Refusal(ErrorId.TooPoor);
    trade(player, { take: [{ id: food.id, count }] });
    const isRaised = count * experience >= missing;
    flag.strengExp = isRaised ? 0 : flag.strengExp + count * experience;
    if (isRaised) flag.strengLv++;
    player.send(Flag.MsgFlagUpdateExpRsp, { id: flag.id, lv: flag.strengLv, exp: flag.strengExp });
    if (isRaised) tellTeam(player);
  }),
);

/** A new skill takes the first free slot, or else that of the weakest one. */
answer(
  Flag.MsgAddSkillReq,
  whileOpen(BUTTON.flags, (player, { id, itemId = 0 }) => {
    const flag = flagOf(player, id);
    if (table('item')[itemId]?.effecttype !== 'FLAGBUFF') throw new Refusal();
    flag.skill ??= [];
    const pos = slotFor(flag.skill, itemId);
    if (!pos) throw new Refusal(ErrorId.AtMost);
    trade(player, { take: [{ id: itemId, count: 1 }] });
    flag.skill = [...flag.skill.filter(each => each.pos !== pos), { pos, itemId }];
    player.send(Flag.MsgAddSkillRsp, { id: flag.id, skill: flag.skill });
    tellTeam(player);
  }),
);

function slotFor(skills: readonly Common.FlagSkill[], itemId: number): number | undefined {
  const free = Array.from({ length: SLOTS }, (_, place) => place + 1).find(
    pos => !skills.some(each => each.pos === pos),
  );
  if (free) return free;
  const qualityOf = (item: number) => table('item')[item].quality ?? 1;
  const weakest = skills.reduce((one, other) => (qualityOf(other.itemId) < qualityOf(one.itemId) ? other : one));
  return qualityOf(weakest.itemId) < qualityOf(itemId) ? weakest.pos : undefined;
}
