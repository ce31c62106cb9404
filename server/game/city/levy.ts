/*
 * Answers a levy in the city hall: it uses up one levy of the day, then trades gold for coins.
 * Whether a free levy is left is settled first, and decides the counter, the price and the extra
 * order alike.
 */
import { BUTTON, COUNTER, CURRENCY, ITEM } from '../../../content/names';
import { table } from '../../world/tables';
import { answer } from '../answers';
import { showGains } from '../goods/gains';
import { trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { counter, spend } from '../main/counts';
import { campaign } from '../main/progress';
import { whileOpen } from '../openings';
import { proto } from '../protocol';
import { hallRow } from './buildings';

gives(BUTTON.hall, CURRENCY.coin, ITEM.sageOrder);

answer(
  proto.MainCity.MsgCityLevyReq,
  whileOpen(BUTTON.hall, player => {
    const { levyconsume = 0, effect = 1 } = hallRow(player.role);
    const isFree = counter(player, COUNTER.freeLevy).today > 0;
    spend(player, isFree ? COUNTER.freeLevy : COUNTER.levy);
    const { passLv } = campaign(player.role);
    // Coins go by the stage after the last one passed; when the table has no further row, the last
    // passed one serves.
    const { levycoin = 0 } = table('mainpass')[passLv + 1] ?? table('mainpass')[passLv];
    // Rounded down: 1001 coins at an effect of 1.5 make 1501.
    const value = Math.floor(levycoin * effect);
    // who levies for nothing may also search for sages
    const orders = isFree ? [{ id: ITEM.sageOrder, count: 1 }] : [];
    trade(player, {
      take: [{ id: CURRENCY.gold, count: isFree ? 0 : levyconsume }],
      give: [{ id: CURRENCY.coin, count: value }, ...orders],
    });
    if (isFree) showGains(player, orders);
    player.send(proto.MainCity.CityLevyRsp, { value });
  }),
);
