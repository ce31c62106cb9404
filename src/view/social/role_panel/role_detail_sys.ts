import type { Common } from '../../../../content/made/messages';
import { BUTTON, VIEW } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { LEADER } from '../../../global/team';
import { i18n } from '../../../helpers/i18n';
import { placeText } from '../../../helpers/ranks';
import { setOutLineColor, setQualityColor } from '../../../helpers/texts/colors';
import { figureOf } from '../../../helpers/things/figures';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { star_row } from '../../../kit/heroes/star_row';
import { look } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import { lang } from '../../../tables/lang_cn';
import type { common_card_unit } from '../../common/units/common_card_unit';
import type { card_layout_unit } from '../../heroes/team/card_layout_unit';
import { view_base } from '../../view_base';
import type { role_flag_unit } from './role_flag_unit';
import { ROLE_TABS } from './role_tabs';
import { gains, heroNumbers, heroShares } from './sheet';
import { type OtherRole, otherRole, ownFacts, ownRole, type ShownRole } from './shown_role';
import type { worn_slots } from './worn_slots';

type Member = Common.Member;

/** Tabs by their numbers. */
const [SHEET, LINEUP, FLAGS, TROOPS] = [1, 7, 8, 10];
/** Seconds from one tab to the next. */
const TAB_REST = 0.5;
const TEXT = { none: 1001693, troopLevel: 1002915 };
const TROOP_SLOTS = 4;
/** Places of the line-up by rows: the front stands on the right. */
const PLACES = [4, 1, 5, 2, 6, 3];

const cardOf = ({ id }: Pick<Member, 'id'>) => Config('card')?.[id];

/** A role: who it is, its heroes, and what the chosen one wears. The player's own, or that of somebody else. */
export class role_detail_sys extends view_base {
  // who it is
  head!: item_cell;
  ndHead!: Node;
  lbRoleName!: Label;
  lbRoleJob!: Label;
  lbLegion!: Label;
  lbPost!: Label;
  lbArena!: Label;
  lbPass!: Label;
  ndName!: Node;
  ndDress!: Node;
  /** The official rank, if there is one. */
  ndOffice!: Node;
  lbOffice!: Label;
  /** Of somebody else, where the own panel has a button for it. */
  spTitle!: Sprite;
  // the chosen hero
  svHeroes!: ScrollView<common_card_unit>;
  figure!: entity_static_player;
  lbName!: Label;
  lbJob!: Label;
  stars!: star_row;
  worn!: worn_slots;
  lbGear!: Label;
  // the tabs and what they show
  tabs!: Node[];
  covers!: Node[];
  ndHero!: Node;
  ndScene!: Node;
  ndGains!: Node;
  ndLineup!: Node;
  svLineup!: ScrollView<card_layout_unit>;
  svFlags!: ScrollView<role_flag_unit>;
  lbTitle!: Label;
  numbers!: attribute_list;
  shares!: attribute_list;
  gains!: attribute_list;
  ndNoGains!: Node;

  private role!: ShownRole;
  private tab = SHEET;
  private rest = 0;
  private chosen: { card: common_card_unit; hero: Member } | undefined;

  override initData({ other }: { other?: OtherRole; otherLevel?: number } = {}): void {
    this.role = other ? otherRole(other) : ownRole();
    globalThis.OtherData = {};
    if (other) kivra.DataMgr.getDataInst('Card').setOtherData(other);
    this.tab = globalThis.ShareView ? LINEUP : SHEET;
    globalThis.ShareView = false;
    this.showRole();
  }

  override initWidget(): void {
    this.addStateLister(() => this.followOwnRole(), 'MsgRoleAttrUpdate');
    this.addStateLister(() => this.initData(), 'UpDataExterior');
  }

  override update(dt: number): void {
    super.update(dt);
    this.rest = Math.max(0, this.rest - dt);
  }

  override onDestroy(): void {
    super.onDestroy();
    globalThis.OtherData = {};
  }

  // ---- the role

  private showRole(): void {
    const { isOther, facts, team } = this.role;
    this.ndName.active = this.ndHead.active = !isOther;
    this.ndDress.active = !isOther && !!Config('buttonsort')?.[BUTTON.titles];
    for (const [place, { button }] of ROLE_TABS.entries())
      this.tabs[place].active = kivra.DataMgr.getDataInst('Role').getButtonOpenOrClose(button);
    this.showFacts();
    this.chosen = undefined;
    this.rest = 0;
    this.didClickEquip(null, this.tab);
    const click = (card: common_card_unit) => this.didClickCardFunc(card);
    const heroes = team.sort((one, other) => one.pos - other.pos);
    const first = { select: true, otherName: isOther ? facts.name : undefined };
    this.svHeroes.showItem(heroes.map((hero, place) => ({ ...hero, click, ...(place ? {} : first) })));
  }

  /** The name stands on its heroes, too. */
  private followOwnRole(): void {
    const { isOther, facts } = this.role;
    if (isOther) return;
    this.role.facts = ownFacts();
    if (this.role.facts.name === facts.name) this.showFacts();
    else this.showRole();
  }

  private showFacts(): void {
    const { isOther, facts, team } = this.role;
    const { name = '', aname, allipos = 0, head, racerank, riselv, title, office } = facts;
    const none = i18n(TEXT.none);
    const leader = team.find(({ pos }) => pos === LEADER);
    this.lbRoleName.string = name;
    this.lbLegion.string = aname || none;
    this.lbPost.string = lang.PosName[allipos - 1] ?? none;
    this.lbArena.string = placeText(racerank);
    this.lbPass.string = String(riselv || none);
    this.lbRoleJob.string = leader ? jobOf(leader) : '';
    this.ndOffice.active = !!office;
    this.lbOffice.string = Config('officialrank')?.[office ?? 0]?.name ?? '';
    this.head.setItem(head ? { id: head } : undefined);
    const picture = isOther && Config('title')?.[title ?? 0]?.pic;
    this.spTitle.node.active = !!picture;
    if (picture) this.autoSetSprite(this.spTitle, `art/herotitle/${picture}`);
  }

  // ---- the chosen hero

  didClickCardFunc(card: common_card_unit): void {
    const hero = this.role.team.find(({ pos }) => pos === card.data.pos);
    if (!hero) return;
    if (this.chosen?.card.isValid) this.chosen.card.setLight(false);
    card.setLight(true);
    this.chosen = { card, hero };
    this.showHero(hero);
    this.showTab();
  }

  private showHero(hero: Member): void {
    const { isOther, facts } = this.role;
    const figure = figureOf(hero.id, isOther ? (facts.outfit ?? 0) : undefined);
    this.stars.setStars(hero.star, hero.awaken);
    if (figure) this.figure.setRoleImage(figure, null, true);
  }

  /** Names the hero, or tells how far the troops have come. */
  private showPlate(hero: Member): void {
    const { name, lead, quality } = cardOf(hero) ?? {};
    const { facts, troops } = this.role;
    const isTroops = this.tab === TROOPS;
    this.lbName.string = isTroops
      ? i18n(TEXT.troopLevel, troops.corpsLv || 1)
      : `【${lead ? facts.name : name}】+${hero.rank}`;
    this.lbJob.string = isTroops ? '' : jobOf(hero);
    if (isTroops) setOutLineColor(this.lbName, look.scene.color, look.scene.outline.color);
    else setQualityColor(this.lbName, quality);
  }

  // ---- tabs

  /** Taps come too soon while the last choice is fresh. */
  didClickEquip(_event: unknown, tab: unknown): void {
    if (this.rest > 0) return;
    this.rest = TAB_REST;
    this.tab = Number(tab);
    for (const [place, cover] of this.covers.entries()) cover.active = place + 1 === this.tab;
    const { titles } = ROLE_TABS[this.tab - 1];
    if (titles) [this.lbTitle.string, this.lbGear.string] = titles.map(text => i18n(text));
    this.showTab();
  }

  private showTab(): void {
    const { tab, role, chosen } = this;
    if (!chosen) return;
    const { hero } = chosen;
    const page = ROLE_TABS[tab - 1];
    this.ndLineup.active = tab === LINEUP;
    this.ndScene.active = this.ndGains.active = tab !== LINEUP;
    this.ndHero.active = tab !== FLAGS;
    this.svFlags.node.active = tab === FLAGS;
    this.showPlate(hero);
    this.worn.show(page, role, hero);
    if (tab === LINEUP) this.showLineup();
    else if (tab === FLAGS) this.svFlags.showItem(PLACES.map(place => flagAt(role, place)));
    else if (tab === TROOPS) this.worn.showThings(TROOP_SLOTS, role.troops.list, true);
    this.showGains(tab === SHEET ? hero : undefined, page.attributes?.(role, hero) ?? []);
  }

  /** A hero's own sheet, or what the tab adds to it. */
  private showGains(hero: Member | undefined, added: Parameters<typeof gains>[0]): void {
    this.numbers.setAttributes(hero ? heroNumbers(hero) : []);
    this.shares.setAttributes(hero ? heroShares(hero) : []);
    this.gains.setAttributes(gains(added));
    this.ndNoGains.active = !hero && !added.length;
  }

  private showLineup(): void {
    const { lineup, team, isOther, facts } = this.role;
    const places = PLACES.map(pos => {
      const index = pos - 1;
      const uid = lineup.find(slot => slot.pos === pos)?.uid;
      const hero = uid ? team.find(each => each.uid === uid) : undefined;
      if (!hero) return { index };
      const otherName = isOther && hero.pos === LEADER ? facts.name : undefined;
      return { index, pos, uid, detail: { ...hero, otherName }, other: isOther };
    });
    this.svLineup.showItem(places);
  }

  // ---- buttons of the own role

  didClickName(): void {
    if (!this.role.isOther) openDesignatedUI(VIEW.rename);
  }

  didClickHead(): void {
    if (!this.role.isOther) openDesignatedUI(VIEW.heads);
  }

  didClickDress(): void {
    openDesignatedUI(VIEW.titles);
  }
}

const jobOf = (hero: Member) => lang.OccupationType[cardOf(hero)?.type ?? 0] ?? '';
const flagAt = ({ flags }: ShownRole, place: number) => flags.find(({ groupPos }) => groupPos === place) ?? {};

register(role_detail_sys);
