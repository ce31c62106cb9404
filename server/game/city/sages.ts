/*
 * Lets a player visit sages one after the other, each visit paid with an order or coins. A find
 * does not go to the player at once: it waits in the role's `sages` part until
 * `MsgSageUnderstandReq` hands over everything and empties the list. How far the player has come
 * is kept apart from that, so taking the finds does not change the next sage.
 */
import type { Common } from '../../../content/made/messages';
import { BUTTON, CURRENCY, ITEM, SETTING } from '../../../content/names';
import { outcome } from '../../../content/rules/draws';
import { SAGES } from '../../../content/rules/sages';
import { part } from '../../world/roles';
import { numbersIn, table } from '../../world/tables';
import { answer } from '../answers';
import { deed } from '../deeds';
import { owned, totals, trade } from '../goods/trade';
import { gives } from '../goods/ways';
import { whileOpen } from '../openings';
import type { Player } from '../player';
import { proto } from '../protocol';
import { ErrorId, Refusal } from '../refusal';

gives(BUTTON.sages, SAGES);

const { MainCity } = proto;

/** Whom the player visits next, from 1, and what the last ones have given. */
const search = part('sages', () => ({ sage: 1, finds: [] as Common.Reward[] }));

function tellSages(player: Player): void {
  const { sage, finds } = search(player.role);
  player.send(MainCity.MsgSageInfoRsp, { sage, sageRwd: finds });
}
answer(MainCity.MsgSageInfoReq, tellSages);

answer(
  MainCity.MsgSearchSageReq,
  whileOpen(BUTTON.sages, player => {
    const state = search(player.role);
    if (state.finds.length >= numbersIn(SETTING.mostSages)[0]) throw new Refusal(ErrorId.AtMost);
    // Sages count from 1 and the arrays from 0, hence the `- 1` here and below.
    const price = table('searchsage')[1].consume[state.sage - 1];
    // One order pays for any sage, whatever he costs in coins, and goes first.
    trade(player, {
      take: [owned(player, ITEM.sageOrder) ? { id: ITEM.sageOrder, count: 1 } : { id: CURRENCY.coin, count: price }],
    });
    deed(player, 'sage');
    const { finds, onward } = SAGES[state.sage - 1];
    const { realm } = player;
    const [id, count] = outcome(finds, realm.random());
    state.finds.push({ id, count });
    // `onward` is a percentage: at 60, a roll of 59 leads to the next sage and one of 60 back to
    // the first. Nothing here caps the number, so the last of `SAGES` must not lead onward.
    state.sage = realm.random() * 100 < onward ? state.sage + 1 : 1;
    tellSages(player);
  }),
);

answer(MainCity.MsgSageUnderstandReq, player => {
  const state = search(player.role);
  if (!state.finds.length) throw new Refusal(ErrorId.NoReward);
  // `totals` puts equal finds together, and the list is emptied only after they are given.
  trade(player, { give: totals(state.finds) });
  state.finds = [];
  player.send(MainCity.MsgSageUnderstandRsp, {});
});
