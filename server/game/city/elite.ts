import { BUTTON, ITEM } from '../../../content/names';
import { outcome } from '../../../content/rules/draws';
import type { RecruitshowRow } from '../../../content/tables/main/stage.rows';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { deed } from '../deeds';
import { readRewards } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { heroOf, isTrained } from '../heroes/team';
import { whileOpen } from '../openings';
import { proto } from '../protocol';
import { Refusal } from '../refusal';

gives(BUTTON.elite, ITEM.elitePoint, 'recruitshow.prop', 'card.get');
gives(null, 'card.getitem');

const { Activity } = proto;

/** Draws are numbered by camp from here. */
const BEFORE_FIRST_CAMP = 8;
const POINTS_A_DRAW = 10;
/** What a hero is given for: tokens, or goods. */
const FOR_TOKENS = 1;

answer(
  Activity.MsgEliteDrawCardReq,
  whileOpen(BUTTON.elite, (player, { id = 0 }) => {
    const pool = Object.values(table('recruitshow')).filter(({ camp = 0 }) => camp === id - BEFORE_FIRST_CAMP);
    if (!pool.length) throw new Refusal();
    const chances = pool.map((row): [RecruitshowRow, number] => [row, row.probability ?? 0]);
    const { prop, count = 1 } = outcome(chances, player.realm.random());
    const list = [
      { id: prop!, count },
      { id: ITEM.elitePoint, count: POINTS_A_DRAW },
    ];
    trade(player, { take: [{ id: ITEM.eliteOrder, count: 1 }], give: list });
    deed(player, 'recruitment');
    player.send(Activity.MsgEliteDrawCardRsp, { list });
  }),
);

/** Only who was never raised can go. */
answer(
  Activity.MsgCardExchangeReq,
  whileOpen(BUTTON.elite, (player, { uid = 0, type }) => {
    const hero = heroOf(player.role, uid);
    const { use, get, useitem, getitem } = table('card')[hero.id];
    const [price, gain] = type === FOR_TOKENS ? [use, get] : [useitem, getitem];
    if (!price || !gain || isTrained(hero)) throw new Refusal();
    const list = readRewards(gain);
    trade(player, { take: [...readRewards(price), { uid, id: hero.id, count: 1 }], give: list });
    player.send(Activity.MsgCardExchangeRsp, { list });
  }),
);
