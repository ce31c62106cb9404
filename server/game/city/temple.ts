/*
 * Raises blessings for a currency of their own and adds their attributes to the role's strength.
 * Each type has its level in the role's `temple` part, and the `bless` row of type and level gives
 * both the attributes and the price of the next step.
 */
import { BUTTON, CURRENCY } from '../../../content/names';
import { part, type Role } from '../../world/roles';
import { rowsBy } from '../../world/row_index';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { trade } from '../goods/trade';
import { strengthen } from '../heroes/strength';
import { tellTeam } from '../heroes/team';
import { whileOpen } from '../openings';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

const { MainCity } = proto;

const rowAt = rowsBy('bless', 'type', 'lv');
/**
 * The table has a row for every level, so the set keeps each type once.
 */
const TYPES = [...new Set(Object.values(table('bless')).map(({ type }) => type))];

/** Levels of the blessings, by their types. */
const temple = part('temple', () => ({ levels: Object.fromEntries(TYPES.map(type => [type, 0])) }));
const levelOf = (role: Role, type: number) => temple(role).levels[type];

// A level without a row adds nothing.
strengthen(role => TYPES.flatMap(type => rowAt(type, levelOf(role, type))?.attr ?? []));

answer(MainCity.MsgTempleInfoReq, player => {
  player.send(MainCity.MsgTempleInfoRsp, { list: TYPES.map(type => ({ type, lv: levelOf(player.role, type) })) });
});

answer(
  MainCity.MsgBlessReq,
  whileOpen(BUTTON.temple, (player, { type = 0 }) => {
    const { consume } = rowAt(type, levelOf(player.role, type)) ?? {};
    // Without a price there is no next step; an unknown `type` has no level and hence no row, and
    // ends here too.
    if (!consume) throw new Refusal(ErrorId.AtMost);
    trade(player, { take: [{ id: CURRENCY.blessing, count: consume }] });
    // Raised after the payment, as the price belongs to the level before.
    const lv = ++temple(player.role).levels[type];
    player.send(MainCity.MsgBlessRsp, { type, lv });
    tellTeam(player);
  }),
);
