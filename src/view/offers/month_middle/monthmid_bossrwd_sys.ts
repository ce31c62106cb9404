import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { getRewardItemData } from '../../../helpers/things/rewards';
import type { tab_bar } from '../../../kit/tab_bar';
import type { item_row } from '../../../kit/things/item_row';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { monthmid_bossrwd_unit } from './monthmid_bossrwd_unit';
import type { BoxRule } from './rules';

const BOX = 1002803;
/** The heads of both columns, by tab. */
const HEADS = [
  [1001544, 1001545],
  [1002783, 1002784],
];

interface OpenData {
  rateRwd: readonly BoxRule[];
  bossId: number;
}

/** What a tyrant brings: by rank; and for damage, to everybody. */
export class monthmid_bossrwd_sys extends view_base {
  tabs!: tab_bar;
  lbHeads!: Label[];
  svRanks!: ScrollView<monthmid_bossrwd_unit>;
  svBoxes!: ScrollView<monthmid_bossrwd_unit>;
  ndDamage!: Node;
  /** For a fight, and for taking part. */
  fight!: item_row;
  part!: item_row;

  override initData({ rateRwd, bossId }: OpenData): void {
    const bands = Object.values(Config('qxzlbossrankrwd') ?? {});
    this.svRanks.showItem(
      bands.flatMap(({ rank, reward = 0 }) => (rank ? [{ rank, items: getRewardItemData(reward) }] : [])),
    );
    const boxes = rateRwd.toSorted((one, other) => other.percent - one.percent);
    this.svBoxes.showItem(
      boxes.map(({ percent, reward: items }, place) => ({ text: `${i18n(BOX, place + 1)}\n${percent}%`, items })),
    );
    this.fight.setItems(getRewardItemData(Config('qxzlboss')?.[bossId]?.reward ?? 0));
    this.part.setItems(getRewardItemData(bands.find(({ rank }) => !rank)?.reward ?? 0));
  }

  override initWidget(): void {
    this.tabs.choose(0);
  }

  showPage(tab: number): void {
    this.svRanks.node.active = !tab;
    this.svBoxes.node.active = !!tab;
    this.ndDamage.active = !!tab;
    this.lbHeads.forEach((label, place) => {
      label.string = i18n(HEADS[tab][place]);
    });
  }
}

register(monthmid_bossrwd_sys);
