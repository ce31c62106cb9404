import { COUNTER } from '../../../../content/names';
import { table } from '../../../world/tables';
import { effect } from '../../goods/effects';
import { trade } from '../../goods/trade';
import { counter, regain } from '../../main/counts';
import { ErrorId, Refusal } from '../../refusal';

/** Lamps, rations and pickaxes. Nobody leads more troops than all, so no lamp is burnt for nothing. */
effect('TRIES', (player, { id, count }) => {
  const [type, each] = table('item')[id].effectvalue!;
  const { today, todayall } = counter(player, type);
  const room = type === COUNTER.troops ? todayall - today : Number.POSITIVE_INFINITY;
  if (each * (count - 1) >= room) throw new Refusal(ErrorId.AtMost);
  trade(player, { take: [{ id, count }] });
  regain(player, type, Math.min(room, each * count));
});
