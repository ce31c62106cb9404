/*
 * Lets a player change name and head, which others see through the person of the role. Both
 * requests check first, then write to the role and tell the player's client of the new value.
 */
import { SETTING } from '../../../content/names';
import { seen } from '../../world/people/seen';
import { part } from '../../world/roles';
import { setting } from '../../world/tables';
import { answer } from '../answers';
import { tellAttributes } from '../goods/gains';
import { payFor } from '../goods/trade';
import { ownCard, ownHero, team } from '../heroes/team';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';
import { faultOf } from '../start/role_name';

declare module '../../world/people/person' {
  interface Person {
    /** card row of the hero whose head it shows. */
    readonly head: number;
  }
}

/** The hero whose head a role shows: its own one until it has chosen. */
const identity = part('identity', () => ({ head: 0 }));

// A stored 0 stands for no choice, so the own hero's id takes its place.
seen('head', role => identity(role).head || ownHero(role).id, ownCard);

answer(proto.Role.MsgChangeNameReq, (player, { name = '' }) => {
  const fault = faultOf(player, name);
  if (fault) throw new Refusal(fault);
  // The name has been checked by now, so a bad one costs nothing. `join` turns a setting such as
  // [1, 200] into the text '1:200'.
  payFor(player, [{ type: 'currency', value: setting(SETTING.renamePrice).join(':') }]);
  player.role.name = name;
  tellAttributes(player, { name });
});

answer(proto.Role.MsgChangeHeadReq, (player, { id = 0 }) => {
  const { role } = player;
  // Only heroes in the team can lend their head.
  if (!team(role).heroes.some(hero => hero.id === id)) throw new Refusal(ErrorId.NoHero);
  identity(role).head = id;
  tellAttributes(player, { head: id });
});
