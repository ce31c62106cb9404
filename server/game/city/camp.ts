/*
 * Lets heroes live in the camp and lend part of their attributes to the role's strength. A hero's
 * own `camp` field holds his tent, with 0 for none, so there is no separate list to keep in step.
 * The camp building's level picks the row that sets both the number of tents and the share lent.
 */
import { BUTTON } from '../../../content/names';
import { attributesOf, WHOLE } from '../../../content/rules/attributes';
import type { Role } from '../../world/roles';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { strengthen } from '../heroes/strength';
import { heroOf, heroRecord, isFree, team, tellTeam } from '../heroes/team';
import { whileOpen } from '../openings';
import { Opt } from '../opt';
import { proto } from '../protocol';
import { Refusal } from '../refusal';
import { buildingLevel } from './buildings';

const { MainCity } = proto;

const BUILDING = 12;
const PLACE = 1;

const campRow = (role: Role) => table('magic')[buildingLevel(role, BUILDING)];
const guests = (role: Role) => team(role).heroes.filter(({ camp }) => camp);

/** Everybody gets a part of what the heroes in the camp have of their own. */
strengthen(role => {
  // A rate of a tenth of `WHOLE` makes 25.5 out of 255; the result isn't rounded here, so
  // fractions reach the strength.
  const { rate = 0 } = campRow(role);
  return guests(role).flatMap(guest =>
    Object.entries(attributesOf(table('card')[guest.id], guest)).map(
      ([id, value]) => [Number(id), (value * rate) / WHOLE] as const,
    ),
  );
});

answer(MainCity.MsgMagicInfoReq, player => {
  player.send(MainCity.MsgMagicInfoRsp, { list: guests(player.role).map(({ uid, camp: pos = 0 }) => ({ uid, pos })) });
});

/** A hero moves into an empty tent, or out of his own. No card is there twice. */
answer(
  MainCity.MsgChangeMagicPosReq,
  whileOpen(BUTTON.camp, (player, { type = 0, uid = 0, pos = 0 }) => {
    const { role } = player;
    const hero = heroOf(role, uid);
    const isPlaced = type === PLACE;
    const { gridlimit = 0 } = campRow(role);
    // Place 0 must be kept out, since a hero with `camp` 0 counts as no guest.
    const isRoom = Number.isInteger(pos) && pos >= 1 && pos <= gridlimit;
    const mayCome = isRoom && isFree(hero) && !guests(role).some(({ id, camp }) => id === hero.id || camp === pos);
    // A type other than `PLACE` means leaving. `pos` is 0 when omitted, so without `!hero.camp` a
    // hero outside would match it.
    if (isPlaced ? !mayCome : !hero.camp || hero.camp !== pos) throw new Refusal();
    hero.camp = isPlaced ? pos : 0;
    player.send(proto.Bag.MsgUpdateCardBagRsp, { opt: Opt.Replace, list: [heroRecord(hero)] });
    player.send(MainCity.MsgChangeMagicPosRsp, { type, uid, pos });
    tellTeam(player);
  }),
);
