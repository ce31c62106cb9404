import { COUNTER, ITEM } from '../../../../content/names';
import { type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { getMoneyCount, getOneTypeCount } from '../../../helpers/things/counts';
import { openItemView } from '../../../helpers/things/items';
import type { countdown } from '../../../kit/controls/countdown';
import type { row_grid } from '../../../kit/row_grid';
import { Config } from '../../../tables/config';
import type { common_count_unit } from '../../common/counts/common_count_unit';
import { view_base } from '../../view_base';
import type { legion_mining_unit } from './legion_mining_unit';
import { ALL_TROOPS, mines, oreWar, ownProfit } from './mines';

const TEXT = { rule: 1002378, most: 1002386, full: 1002413 };
/** Seconds between two looks at the cities. */
const LOOK = 5;
const SUPPLY_FOR_ONE = 2;

/** The cities of the ore war, and what the player has for it. */
export class legion_mining_sys extends view_base {
  time!: countdown;
  /** What was dug waits here for who is in no city: otherwise it hovers over that. */
  ndProfit!: Node;
  /** By quality. */
  cities!: row_grid<legion_mining_unit>[];
  troops!: common_count_unit;
  supply!: common_count_unit;
  attacks!: common_count_unit;

  override initWidget(): void {
    this.followState(() => this.showCities(), 'MsgOreCityInfoRsp');
    const counters = Config('globalcount') ?? {};
    const line = (id: number) => ({ id, name: counters[id]?.show ?? '' });
    this.troops.setData({ ...line(COUNTER.troops), click: () => this.buyTroops() });
    this.supply.setData({ ...line(COUNTER.supply), click: () => openItemView(ITEM.rations) });
    this.attacks.setData(line(COUNTER.attacks));
    this.showCities();
    this.look();
    this.schedule(() => this.look(), LOOK);
  }

  private look(): void {
    kivra.Net.request(Proto_MAP.AllianceOreWar.MsgOreCityInfoReq);
  }

  private showCities(): void {
    const { times, cityId } = oreWar();
    this.ndProfit.active = !cityId && ownProfit() > 0;
    this.time.node.active = !!times;
    if (times) this.time.countTo(times);
    const all = mines();
    this.cities.forEach((row, place) => {
      row.showItem(all.filter(({ quality }) => quality === place + 1));
    });
  }

  private buyTroops(): void {
    const id = COUNTER.troops;
    const { today = 0, todayall } = getOneTypeCount(id) ?? {};
    if (today === todayall) {
      tell(TEXT.full);
      return;
    }
    const supply = getOneTypeCount(COUNTER.supply)?.today ?? 0;
    const maxNum = Math.max(0, Math.min(ALL_TROOPS - today, Math.floor(supply / SUPPLY_FOR_ONE)));
    const paid = { costId: COUNTER.supply, costType: 2, cost: getMoneyCount(id) };
    kivra.ViewMgr.showBuyCount({ id, ...paid, type: 5, topDesId: TEXT.most, maxNum, oneBuy: true });
  }

  didClickLog(): void {
    kivra.ViewMgr.showUI('legion_minlog_sys');
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rule);
  }
}

register(legion_mining_sys);
