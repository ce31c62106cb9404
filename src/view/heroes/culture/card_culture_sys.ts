import { SETTING, VIEW } from '../../../../content/names';
import { STUDY_QUALITY } from '../../../../content/rules/tracks';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Component, type Node, type Prefab, register } from '../../../engine';
import { getBuildDataById } from '../../../helpers/data';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getLvName } from '../../../helpers/texts/colors';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { rowWith } from '../../../tables/row_with';
import { setting } from '../../../tables/setting';
import type { common_card_unit } from '../../common/units/common_card_unit';
import { view_base } from '../../view_base';
import type { card_awake_unit } from '../awakening/card_awake_unit';
import type { HeroRecord } from '../detail/hero_record';
import type { enlightenment_unit } from '../insights/enlightenment_unit';
import { bonusList } from './bonus_texts';
import type { fodder_board } from './fodder_board';
import type { growth_board } from './growth_board';
import type { price_board } from './price_board';
import { type Insight, offeredTabs, TABS, type Tab } from './tabs';
import { isFull, qualityOf, type Track, tracks } from './tracks';

interface CultureData {
  /** Who is shown first. */
  select?: HeroRecord;
  /** In place of the team. */
  cardList?: HeroRecord[];
}

interface InsightPanel extends Component {
  setData(hero: HeroRecord): void;
}

const TEXT = { tooCommon: 1001306, notOpen: 1002976, noStudy: 1001308 };
const RULES: Record<Insight, number> = { Awake: 1002332, Kaiwu: 1002981 };
const HALL = 1;
/** Heroes or goods have changed, or all of them come anew after a lost link. */
const EVENTS = [
  ...(['MsgUpdateOneCardDataRsp', 'MsgUpdateCardBagRsp', 'MsgUpdateCardDataRsp'] as const),
  ...(['MsgMapBagItemDataUpdate', 'MsgBagDataRsp'] as const),
];

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** Raises one hero after the other: ranks, stars and studies. */
export class card_culture_sys extends view_base {
  svHeroes!: ScrollView<common_card_unit>;
  /** Awakening and enlightenment have rules to tell. */
  ndRule!: Node;
  /** All that ranks, stars and studies share. */
  ndTrack!: Node;
  /** Where the panels of the other tabs stand, once they were asked for. */
  ndPanels!: Node;
  pfPanels!: { Awake: Prefab<card_awake_unit>; Kaiwu: Prefab<enlightenment_unit> };
  /** In the order of `TABS`. */
  ndTabs!: Node[];
  ndCovers!: Node[];
  growth!: growth_board;
  price!: price_board;
  fodder!: fodder_board;
  /** Where no step is left. */
  ndTop!: Node;
  ndRank!: Node;
  ndStar!: Node;
  ndStudy!: Node;
  ndUninstall!: Node;
  /** On the tabs and buttons of ranks and stars. */
  ndRankLights!: Node[];
  ndStarLights!: Node[];

  private cardList: HeroRecord[] | undefined;
  private first: number | undefined;
  private hero: HeroRecord | undefined;
  private card: common_card_unit | undefined;
  private tab: Tab = 'Rank';
  private readonly panels: Partial<Record<Tab, InsightPanel>> = {};

  override initData({ select, cardList }: CultureData = {}): void {
    this.cardList = cardList;
    this.first = select?.uid;
  }

  override initWidget(): void {
    this.followState(() => this.showHeroes(), ...EVENTS);
    this.showHeroes(this.first);
  }

  // ---- the column of heroes

  /** The choice stays at its position of the team, whoever stands there; at first it is a hero. */
  private showHeroes(uid?: number): void {
    const guests = this.cardList?.map(hero => ({ ...hero, ...heroes().getBagCardByUid(hero.uid ?? 0) }));
    const list: HeroRecord[] = guests ?? heroes().getGroupData().list ?? [];
    list.sort((one, other) => (one.pos ?? 0) - (other.pos ?? 0));
    const isChosen = (hero: HeroRecord) => (uid ? hero.uid === uid : hero.pos === this.hero?.pos);
    const chosen = list.find(isChosen) ?? list[0];
    const rows = list.map(hero => ({
      ...hero,
      pos: hero.pos ?? 0,
      showShine: true,
      select: hero === chosen,
      click: (card: common_card_unit) => this.choose(card, hero),
    }));
    this.svHeroes.showItem(rows, uid ? list.indexOf(chosen) : undefined);
    if (chosen) this.showHero(chosen);
  }

  private choose(card: common_card_unit, hero: HeroRecord): void {
    if (this.tab === 'Study' && qualityOf(hero) < STUDY_QUALITY) {
      tell(TEXT.tooCommon);
      return;
    }
    if (this.card?.isValid) this.card.setLight(false);
    this.card = card;
    card.setLight(true);
    if (hero.uid !== this.hero?.uid) this.showHero(hero);
  }

  // ---- the chosen hero

  private showHero(hero: HeroRecord): void {
    const before = this.hero;
    this.hero = hero;
    if (before && before.uid === hero.uid) this.growth.celebrate(before, hero);
    this.showTab();
  }

  private showTab(): void {
    const { hero } = this;
    if (!hero) return;
    const offered = offeredTabs(hero);
    if (!offered.includes(this.tab)) this.tab = this.tab === 'Kaiwu' && offered.includes('Awake') ? 'Awake' : 'Rank';
    const { tab } = this;
    for (const [place, each] of TABS.entries()) {
      this.ndTabs[place].active = offered.includes(each);
      this.ndCovers[place].active = each === tab;
    }
    const isTrack = tab in tracks;
    this.ndTrack.active = isTrack;
    this.ndRule.active = !isTrack;
    for (const each of Object.values(this.panels)) each.node.active = false;
    if (isTrack) this.showTrack(tab as Track, hero);
    else this.showPanel(tab as Insight, hero);
    for (const light of this.ndRankLights) light.active = heroes().setCultureRankRedPoint(hero);
    for (const light of this.ndStarLights) light.active = heroes().setCultureStarRedPoint(hero);
  }

  private showPanel(tab: Insight, hero: HeroRecord): void {
    const panel = this.panels[tab] ?? this.makePanel(tab);
    panel.node.active = true;
    panel.setData(hero);
  }

  private makePanel(tab: Insight): InsightPanel {
    const node = this.pfPanels[tab].instantiate();
    this.ndPanels.addChild(node);
    const panel = node.getComponent(node.name) as InsightPanel;
    this.panels[tab] = panel;
    return panel;
  }

  private showTrack(tab: Track, hero: HeroRecord): void {
    const full = isFull(tab, hero);
    this.ndTop.active = full;
    this.ndRank.active = tab === 'Rank' && !full;
    this.ndStar.active = tab === 'Star' && !full;
    this.ndStudy.active = tab === 'Study' && !full;
    this.ndUninstall.active = tab === 'Study';
    this.growth.show(tab, hero);
    this.price.show(tab, hero);
    this.fodder.show(tab === 'Study' ? undefined : tab, hero);
  }

  private openTab(tab: Tab): void {
    this.tab = tab;
    this.showTab();
  }

  didClickRank(): void {
    this.openTab('Rank');
  }

  didClickStar(): void {
    this.openTab('Star');
  }

  didClickStudy(): void {
    if (this.hero && qualityOf(this.hero) >= STUDY_QUALITY) this.openTab('Study');
    else tell(TEXT.tooCommon);
  }

  didClickAwake(): void {
    this.openTab('Awake');
  }

  didClickKaiwu(): void {
    const [level, hall] = setting(SETTING.insights, []).map(Number);
    const hallLevel = (getBuildDataById(HALL) || { lv: 1 }).lv;
    if ((this.hero?.level ?? 0) >= level && hallLevel >= hall) this.openTab('Kaiwu');
    else {
      const { titlename = '' } = rowWith('maincity', { buildid: HALL, lv: hall }) ?? {};
      kivra.ViewMgr.showAlert({ describe: i18n(TEXT.notOpen, getLvName(level), titlename) });
    }
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(RULES[this.tab as Insight]);
  }

  didClickDetail(): void {
    const { hero } = this;
    const tab = this.tab as Track;
    if (!hero) return;
    const { bonuses, under = '' } = tracks[tab].texts;
    openDesignatedUI(VIEW.rules, { i18Id: bonusList(tab, hero), titleId: bonuses, underId: under });
  }

  // ---- the next step

  didClickRankBtn(): void {
    this.raise(Proto_MAP.Card.MsgStrengCardRankReq);
  }

  didClickStarBtn(): void {
    this.raise(Proto_MAP.Card.MsgStrengCardStarReq);
  }

  private raise(request: typeof Proto_MAP.Card.MsgStrengCardRankReq | typeof Proto_MAP.Card.MsgStrengCardStarReq) {
    const uid = this.hero?.uid;
    if (this.price.canPay()) this.fodder.give(offer => kivra.Net.request(request, { uid, ...offer }));
  }

  didClickStudyBtn(): void {
    if (this.price.canPay()) kivra.Net.request(Proto_MAP.Card.MsgCardStudyReq, { uid: this.hero?.uid });
  }

  didClikcUninstallBtn(): void {
    const { hero } = this;
    if (hero?.study) kivra.ViewMgr.showUI('card_study_pop', null, 0, { item: hero });
    else tell(TEXT.noStudy);
  }
}

register(card_culture_sys);
