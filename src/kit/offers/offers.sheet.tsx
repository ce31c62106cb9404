/*
 * Fills a page of tabs, a banner, a track of chests and three reward rows with sample values. The
 * prefab binds its parts to the fields of offers_sheet, and onLoad then chooses the tabs, starts
 * the countdown and sets the rows and the track. Taps on tabs and claim buttons go to the empty
 * didChoose, so they alter no reward.
 */
import { CURRENCY, ITEM } from '../../../content/names';
import { DAY } from '../../../content/rules/time';
import { Component, prefab } from '../../engine';
import { getServTime } from '../../helpers/time';
import type { countdown } from '../controls/countdown';
import { full } from '../full';
import { Panel } from '../panel';
import type { tab_bar } from '../tab_bar';
import { TabBar } from '../tabs';
import { Banner } from './banner';
import type { milestone_track } from './milestone_track';
import { Milestones } from './milestones';
import { RewardRow } from './reward';
import type { reward_row } from './reward_row';

const ITEMS = [
  { id: CURRENCY.gold, count: 200 },
  { id: ITEM.goodHeroBox, count: 2 },
  { id: ITEM.breakthroughPill, count: 30 },
  { id: CURRENCY.coin, count: 50_000 },
];

export class offers_sheet extends Component {
  groups!: tab_bar;
  pages!: tab_bar;
  time!: countdown;
  track!: milestone_track;
  /**
   * Filled by index from the prefab, so the order here is the order down the page: tops at 330,
   * 480 and 630.
   */
  rewards!: reward_row[];

  override onLoad(): void {
    this.groups.choose(0);
    this.pages.choose(2);
    this.time.countTo(getServTime() + DAY / 3);
    this.showRewards();
  }

  private showRewards(): void {
    const [ready, waiting, got] = this.rewards;
    ready.setReward({ title: '累计充值30元', items: ITEMS, state: 'ready' });
    // The note is seen only in this state; setReward empties it for the other two.
    waiting.setReward({ title: '累计充值68元', items: ITEMS, state: 'waiting', note: '还差38元' });
    got.setReward({ title: '累计充值6元', items: ITEMS.slice(1), state: 'got' });
    // Six chests on a bar of 640 stand 640 / 6 = 106.7 apart. At 2.4 the first two marks are on,
    // and the fill ends (0.62 + 1.4) × 106.7 = 215 along, four tenths of the way from the second
    // chest to the third.
    this.track.setSteps(
      [
        { text: '6元', state: 'got' },
        { text: '30元', state: 'ready', chest: 'bronze' },
        { text: '68元', state: 'waiting', chest: 'silver' },
        { text: '128元', state: 'waiting', chest: 'gold' },
        { text: '198元', state: 'waiting', chest: 'jade' },
        { text: '328元', state: 'waiting', chest: 'qilin' },
      ],
      2.4,
    );
  }

  didChoose(): void {}
}

export const title = '福利';

export default prefab(offers_sheet, ui => (
  <node {...full}>
    <TabBar
      bind={ui.groups}
      kind="group"
      tabs={['福利', '抽奖', '充值', '特惠商城', '专享']}
      icons={['tab-welfare', 'tab-lucky', 'tab-recharge', 'tab-shop', 'tab-special']}
      choose={ui.didChoose}
      left={12}
      top={-6}
    />
    <Panel top={186} height={800}>
      <Banner theme="gold" title="每日累充" time={ui.time} top={22} centerX={0} />
      <Milestones bind={ui.track} top={158} centerX={0} />
      {[0, 1, 2].map(i => (
        <RewardRow bind={ui.rewards[i]} click={ui.didChoose} top={330 + i * 150} centerX={0} />
      ))}
    </Panel>
    <TabBar
      bind={ui.pages}
      kind="page"
      tabs={['元宝', '每日首充', '每日累充', '每周礼包', '直购礼包']}
      choose={ui.didChoose}
      left={12}
      top={106}
    />
  </node>
));
