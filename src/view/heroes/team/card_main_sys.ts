import type { Common } from '../../../../content/made/messages';
import { BUTTON, VIEW } from '../../../../content/names';
import { TEAM_SIZE } from '../../../../content/rules/economy';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { LEADER } from '../../../global/team';
import { tell } from '../../../helpers/tell';
import { getLvName, setTxtItemColor } from '../../../helpers/texts/colors';
import { figureOf } from '../../../helpers/things/figures';
import { heroName, jobName } from '../../../helpers/things/heroes';
import { getBtnOpenLv } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { Config } from '../../../tables/config';
import { chooseHero } from '../../common/units/choose_hero';
import type { common_card_unit } from '../../common/units/common_card_unit';
import { view_base } from '../../view_base';
import type { wear_all } from '../gear/wear_all';
import type { level_panel } from '../level/level_panel';
import { level_watch } from '../level/level_watch';
import type { card_item_unit } from './card_item_unit';
import type { combat_values } from './combat_values';
import { type GearGroup, gearGroups } from './gear_groups';

type Member = Common.Member;

/** What heroes could wear or be raised by has come, or is gone. */
const GOODS = [
  ...(['MsgMapBagItemDataUpdate', 'MsgUpdateCardBagRsp', 'MsgUpdateEquipBagRsp', 'MsgUpdateClothBagRsp'] as const),
  ...([
    'MsgUpdateJewelyBagRsp',
    'MsgUpdateWeaponBagRsp',
    'MsgUpdateMountBagRsp',
    'MsgArrangeBagUpdate',
    'MsgSoulBagUpdate',
  ] as const),
];
const TEXT = { nobody: 1001051, soulsClosed: 1002137, rules: 1001011, rulesTitle: 1001010 };

const heroes = () => kivra.DataMgr.getDataInst('Card');

/** The team: its heroes, and for the chosen one gear, attributes, the next level and the ways to all else. */
export class card_main_sys extends view_base {
  svTeam!: ScrollView<common_card_unit>;
  figure!: entity_static_player;
  ndLead!: Node;
  lbName!: Label;
  lbJob!: Label;
  ndChange!: Node;
  ndForma!: Node;
  ndAdvise!: Node;
  ndCultureLight!: Node;
  ndSoulLight!: Node;
  ndFormaLight!: Node;
  ndAdviseLight!: Node;
  combat!: combat_values;
  level!: level_panel;
  // slots for gear
  equipment!: card_item_unit[];
  ornaments!: card_item_unit[];
  mounts!: card_item_unit[];
  silkBags!: card_item_unit[];
  wearAll!: wear_all;

  private chosen: { card: common_card_unit; hero: Member } | undefined;
  private team: Member[] | undefined;
  /** Who is to be chosen when the team comes anew. */
  private next: number | undefined;
  private readonly levels = new level_watch();

  override initWidget(): void {
    this.showTeam();
    this.addStateLister(() => this.showTeam(), 'MsgUpdateCardDataRsp');
    this.addStateLister(({ list }) => {
      this.showTeam();
      this.levels.hear(list);
    }, 'MsgUpdateOneCardDataRsp');
    for (const group of Object.keys(gearGroups) as GearGroup[])
      this.followState(() => this.showGear(group), ...gearGroups[group].events);
    this.followState(() => this.showTeam(), ...GOODS);
    this.level.asked = hero => this.levels.expect(hero);
    this.ndForma.active = !!Config('buttonsort')?.[BUTTON.trigrams];
    this.ndAdvise.active = !!Config('buttonsort')?.[BUTTON.advisers];
  }

  // ---- the strip

  private showTeam(): void {
    const team = (heroes().getGroupData().list ?? []).sort((one, other) => one.pos - other.pos);
    const { team: before } = this;
    if (before && before.length < TEAM_SIZE && team.length > before.length) this.next = team.at(-1)?.pos;
    const position = this.next ?? this.chosen?.hero.pos ?? team[0]?.pos;
    this.next = undefined;
    this.team = team;
    const click = (card: common_card_unit) => this.choose(card);
    const calls = (hero: Member) => heroes().setCultureRedPoint(hero) || heroes().getPosCardRedPoint(hero);
    const places = team.map(hero => ({ ...hero, click, calls, showShine: true, select: hero.pos === position }));
    const free = team.length < TEAM_SIZE ? [{ pos: team.length + 1, showShine: true }] : [];
    const place = team.findIndex(({ pos }) => pos === position);
    this.svTeam.showItem([...places, ...free], Math.max(0, place));
  }

  private choose(card: common_card_unit): void {
    const hero = this.team?.find(({ pos }) => pos === card.data.pos);
    if (!hero) return;
    const before = this.chosen;
    if (before?.card.isValid) before.card.setLight(false);
    card.setLight(true);
    this.chosen = { card, hero };
    this.showFigure(hero);
    for (const group of Object.keys(gearGroups) as GearGroup[]) this.showGear(group);
    this.combat.show(hero, before?.hero.pos === hero.pos ? before.hero : undefined);
    this.level.setHero(hero);
    this.showLights();
  }

  // ---- the chosen hero

  private showFigure({ id, pos }: Member): void {
    const isLead = pos === LEADER;
    setTxtItemColor(this.lbName, { name: heroName({ id, pos }), quality: Config('item')?.[id]?.quality });
    this.lbJob.string = `·${jobName(id)}`;
    this.ndLead.active = isLead;
    this.ndChange.active = !isLead;
    const figure = figureOf(id);
    if (figure && figure !== this.figure._modelId) this.figure.setRoleImage(figure, null, true);
  }

  private showGear(group: GearGroup): void {
    const { pos } = this.chosen?.hero ?? {};
    if (!pos) return;
    const slots = gearGroups[group].slotsOf(pos);
    for (const [place, slot] of this[group].entries()) slot.setData({ ...slots[place], cardPos: pos, showShine: true });
  }

  private showLights(): void {
    const { hero } = this.chosen ?? {};
    if (!hero) return;
    this.ndCultureLight.active = heroes().setCultureRedPoint(hero);
    this.ndSoulLight.active = heroes().getPosSoulRedPoint(hero);
    this.ndFormaLight.active = heroes().getCardFormaRedPoint(hero.pos);
    this.ndAdviseLight.active = heroes().getCardAdviserRedPoint(hero.pos);
    this.wearAll.show(hero.pos);
  }

  // ---- buttons

  didClickDetail(): void {
    if (this.chosen) openDesignatedUI(VIEW.hero, { item: this.chosen.hero });
  }

  didClickCulture(): void {
    openDesignatedUI(VIEW.culture, { select: this.chosen?.hero });
  }

  didClickInfo(): void {
    openDesignatedUI(VIEW.rules, { i18Id: TEXT.rules, titleId: TEXT.rulesTitle });
  }

  didClickForma(): void {
    openDesignatedUI(VIEW.trigrams, { pos: this.chosen?.hero.pos });
  }

  didClickAdvise(): void {
    openDesignatedUI(VIEW.advisers, { pos: this.chosen?.hero.pos });
  }

  didClickSoulBtn(): void {
    if (kivra.DataMgr.getDataInst('Role').getButtonOpenOrClose(BUTTON.souls))
      openDesignatedUI(VIEW.souls, { pos: this.chosen?.hero.pos });
    else tell(TEXT.soulsClosed, getLvName(getBtnOpenLv(BUTTON.souls) || 0));
  }

  /** Another hero takes the place of the chosen one. */
  didClickChange(): void {
    const { pos } = this.chosen?.hero ?? {};
    const chosen = () => {
      this.next = pos;
    };
    chooseHero(pos, { showType: 'wear7', nobody: TEXT.nobody, chosen });
  }
}

register(card_main_sys);
