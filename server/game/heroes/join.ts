import { TEAM_SIZE } from '../../../content/rules/economy';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { Opt } from '../opt';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { heroOf, heroRecord, isFree, team, tellTeam } from './team';

/** A hero takes a position of the team, and the place in battle of whoever stood there; the gear stays. */
answer(proto.Card.MsgReplaceCardReq, (player, { uid, pos = 0 }) => {
  const { heroes, lineup } = team(player.role);
  const newcomer = heroOf(player.role, uid);
  const members = heroes.filter(hero => hero.pos > 0);
  const former = members.find(hero => hero.pos === pos);
  const isOpen = former ? pos > 1 : members.length < TEAM_SIZE && pos === members.length + 1;
  const isStranger = isFree(newcomer) && !table('card')[newcomer.id].lead;
  if (!isOpen || !isStranger || members.some(({ id }) => id === newcomer.id && id !== former?.id)) throw new Refusal();
  newcomer.pos = pos;
  if (former) former.pos = 0;
  const place = lineup.find(slot => slot.uid === former?.uid);
  if (place) place.uid = newcomer.uid;
  else lineup.push({ pos: firstFree(lineup.map(slot => slot.pos)), uid: newcomer.uid });

  const changed = former ? [newcomer, former] : [newcomer];
  player.send(proto.Bag.MsgUpdateCardBagRsp, { opt: Opt.Replace, list: changed.map(heroRecord) });
  player.send(proto.Card.MsgFightGroupRsp, { list: lineup });
  tellTeam(player);
});

function firstFree(taken: readonly number[]): number {
  let place = 1;
  while (taken.includes(place)) place++;
  return place;
}
