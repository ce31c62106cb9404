import { COUNTER, SETTING } from '../../../../content/names';
import { isWithin } from '../../../../content/rules/bands';
import { type Label, type Node, type Prefab, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { placeText } from '../../../helpers/ranks';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import type { common_count_unit } from '../../common/counts/common_count_unit';
import { view_base } from '../../view_base';
import type { city_arena_unit } from './city_arena_unit';

/** Rows of `i18n`. */
const TEXT = { hint: 1001303, tries: 1001389, rule: 1001305, rules: 1001115 };
/** Where the feet of the five stand, from the middle of the screen. */
const DRUMS = [
  [-154, 126],
  [154, 126],
  [-236, -226],
  [0, -226],
  [236, -226],
] as const;

/** The arena: each rival holds a place, which is the winner's. */
export class city_arena_sys extends view_base {
  pfRival!: Prefab<city_arena_unit>;
  ndRivals!: Node;
  txtRank!: Label;
  txtPower!: Label;
  txtTips!: Label;
  rewards!: item_row;
  tries!: common_count_unit;
  private rivals: city_arena_unit[] = [];

  override initWidget(): void {
    this.txtTips.string = i18n(TEXT.hint);
    const { power = 0 } = kivra.DataMgr.getDataInst('Role').getRoleData() ?? {};
    this.txtPower.string = String(formatNumToBig(power, 1));
    this.tries.setData({ id: COUNTER.arena, name: i18n(TEXT.tries) });
    this.rivals = DRUMS.map(([x, y]) => {
      const node = this.pfRival.instantiate();
      node.setPosition(x, y);
      node.active = false;
      this.ndRivals.addChild(node);
      return node.getComponent(this.pfRival.script) as city_arena_unit;
    });
    this.followState(() => this.showAll(), 'MsgBattleListInfoRsp', 'MsgRaceRefreshListRsp', 'MsgRaceUpdateRankRsp');
    kivra.Net.request(Proto_MAP.Race.MsgBattleListInfoReq);
  }

  private showAll(): void {
    const { list = [], rank } = kivra.NewStore.getData('RaceInfo');
    this.rivals.forEach((rival, place) => {
      rival.node.active = !!list[place];
      if (list[place]) rival.initData(place, list[place]);
    });
    if (!rank) return;
    this.txtRank.string = placeText(rank < Number(setting(SETTING.lastListedRank, 0)) ? rank : 0);
    this.rewards.setItems(rewardOf(rank));
  }

  didClickReward(): void {
    kivra.ViewMgr.showUI('city_arena_pop');
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rule, TEXT.rules);
  }
}

/** What a place brings each day. */
export function rewardOf(rank: number) {
  const row = Object.values(Config('arearank') ?? {}).findLast(each => isWithin(rank, each.rank));
  return row?.reward ? getRewardItemData(row.reward) : [];
}

register(city_arena_sys);
