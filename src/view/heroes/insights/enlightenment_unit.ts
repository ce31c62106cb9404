import { levelText } from '../../../../content/rules/terms';
import type { Rewards } from '../../../../content/tables/forms';
import { BaseComponent } from '../../../core/component/base_component';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { setQualityColor } from '../../../helpers/texts/colors';
import { attributeTexts, type Entry } from '../../../helpers/things/attributes';
import { heroName } from '../../../helpers/things/heroes';
import { canAfford } from '../../../helpers/things/prices';
import { getItemDataAtStr, type RewardEntry } from '../../../helpers/things/rewards';
import type { tab_bar } from '../../../kit/tab_bar';
import type { price_tag } from '../../../kit/things/price_tag';
import type { skill_words } from '../../../kit/things/skill_words';
import { type attribute_list, risen } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import type { HeroRecord } from '../detail/hero_record';
import type { enlightenment_iten_unit, InsightEntry } from './enlightenment_iten_unit';
import { type Insight, levelRows, rankRows } from './insight_rows';

const TEXT = { star: 1001713, top: 1001114, notOwned: 1002997, takeOff: 1002978 };
/** Captions of the ordinary skill and of the own one. */
const SKILLS = [1001715, 1001716];
/** Of the left column, with the next level beside it and alone. */
const COLUMN = { left: -164, middle: 0 };

const insights = () => kivra.NewStore.getData('KaiwuData');
const costsOf = (row?: { cost?: Rewards }) => getItemDataAtStr(row?.cost, false);

/** What the player's own hero has understood: schools of thought, one of which he wears. */
export class enlightenment_unit extends BaseComponent {
  lbTitle!: Label;
  svInsights!: ScrollView<enlightenment_iten_unit>;
  now!: attribute_list;
  next!: attribute_list;
  ndNow!: Node;
  /** All that is gone after the last level. */
  ndNext!: Node;
  lbLevel!: Label;
  levelCost!: price_tag;
  skillTabs!: tab_bar;
  skillNow!: skill_words;
  skillNext!: skill_words;
  rankCost!: price_tag;
  ndReset!: Node;
  ndRank!: Node;
  ndDress!: Node;
  ndActivate!: Node;

  private hero!: HeroRecord;
  private cell: enlightenment_iten_unit | undefined;
  private chosen: InsightEntry | undefined;
  private skillTab = 0;
  private rankCosts: RewardEntry<number>[] = [];
  private levelCosts: RewardEntry<number>[] = [];

  override onLoad(): void {
    this.followState(() => this.showList(), 'MsgKaiwuInfoRsp', 'MsgUpdateKaiwulvRsp', 'MsgKaiwuDressRsp');
  }

  setData(hero: HeroRecord): void {
    this.hero = hero;
    this.lbTitle.string = `【${heroName(hero)}  ${hero.star ?? 0}${i18n(TEXT.star)}】`;
    setQualityColor(this.lbTitle, Config('card')?.[hero.id]?.quality);
    this.skillTabs.choose(0);
    this.showList();
  }

  // ---- the schools

  private showList(): void {
    const { list = [], dressed } = insights();
    const rows = Object.values(Config('cardsator') ?? {});
    const id = this.chosen?.row.id ?? (dressed || rows[0]?.id);
    const entries = rows.map(row => ({
      row,
      record: list.find(record => record.id === row.id),
      isChosen: row.id === id,
      choose: (cell: enlightenment_iten_unit) => this.choose(cell),
    }));
    this.svInsights.showItem(entries);
    this.chosen = entries.find(({ isChosen }) => isChosen);
    this.show();
  }

  private choose(cell: enlightenment_iten_unit): void {
    if (this.cell?.isValid) this.cell.setLight(false);
    this.cell = cell;
    cell.setLight(true);
    const isOther = this.chosen?.row !== cell.entry.row;
    this.chosen = cell.entry;
    // it stays the chosen one when it comes back into sight, and no other one does
    if (isOther) this.show();
  }

  private get insight(): Insight {
    const { row, record } = this.chosen ?? {};
    return { id: row?.id ?? 0, record };
  }

  private show(): void {
    if (!this.chosen) return;
    const { record } = this.chosen;
    this.showLevels();
    this.showSkills();
    this.lbLevel.string = record ? levelText(record.lv) : i18n(TEXT.notOwned);
    const isWorn = !!record?.dressed;
    this.ndReset.active = this.ndRank.active = isWorn;
    this.ndDress.active = !!record && !record.dressed;
    this.ndActivate.active = !record;
  }

  // ---- levels

  private showLevels(): void {
    const { now, next } = levelRows(this.insight);
    const texts = (attributes: readonly Entry[] = []) => attributes.map(attribute => attributeTexts(attribute));
    this.now.setAttributes(texts(now?.attr));
    this.next.setAttributes(risen(texts(now?.attr), texts(next?.attr)));
    this.ndNext.active = !!next;
    this.ndNow.x = next ? COLUMN.left : COLUMN.middle;
    this.levelCosts = costsOf(now);
    showCost(this.levelCost, this.levelCosts);
  }

  didClickLevelUp(): void {
    const { record } = this.insight;
    if (!record) tell(TEXT.notOwned);
    else if (!this.levelCosts.length) tell(TEXT.top);
    else if (canAfford(this.levelCosts)) kivra.Net.request(Proto_MAP.Kaiwu.MsgKaiwuLvUpReq, { id: record.id });
  }

  didClickBuy(): void {
    kivra.ViewMgr.showUI('enlightenment_up_pop');
  }

  // ---- skills and ranks

  didClickSkill(tab: number): void {
    this.skillTab = tab;
    if (this.chosen) this.showSkills();
  }

  private showSkills(): void {
    const { skillTab, insight } = this;
    const { now, next } = rankRows(Config('card')?.[this.hero.id]?.type ?? 0, insight);
    const title = (name: string) => `${i18n(SKILLS[skillTab])}${name}`;
    this.skillNow.setSkill(now?.skill?.[1 - skillTab], title);
    this.skillNext.setSkill(next?.skill?.[1 - skillTab], title);
    const { record } = insight;
    this.rankCosts = next && (!record || record.dressed) ? costsOf(now) : [];
    showCost(this.rankCost, this.rankCosts);
  }

  /** A scroll of the school teaches the next rank, and the first. */
  didClickRank(): void {
    const [cost] = this.rankCosts;
    if (!cost) tell(TEXT.top);
    else if (canAfford(this.rankCosts)) kivra.DataMgr.getDataInst('Bag').useBagItemById(cost.id, null, 1);
  }

  // ---- wearing

  didClickDress(): void {
    kivra.Net.request(Proto_MAP.Kaiwu.MsgKaiwuDressReq, { id: this.insight.id });
  }

  didClickReset(): void {
    const describe = i18n(TEXT.takeOff, this.chosen?.row.name ?? '');
    kivra.ViewMgr.showAlert({ describe, sureCallback: () => this.didClickDress() });
  }
}

function showCost(tag: price_tag, [cost]: readonly RewardEntry<number>[]): void {
  tag.node.active = !!cost;
  if (cost) tag.setPrice(cost);
}

register(enlightenment_unit);
