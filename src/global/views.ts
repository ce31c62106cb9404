/*
 * Tells what opens under each view number: the view's name, the tab to start on, the function
 * button and the conditions that gate it. VIEWS holds the entries written by hand, festivalPages
 * computes those of the later festivals, and TaskViewNum merges both, a later part winning where
 * numbers meet. An entry's ComBaseId is the key of its tab layout in BaseUiData. ViewId and
 * NameByNumber are derived from VIEW and VIEWS, so the compiler follows changes there. The name
 * lists build on each other: DungeonUI goes into HideChat and HideChat into BotUI, so a view added
 * to the first joins all three.
 */
import { ACTIVITY, BUTTON, VIEW } from '../../content/names';
import type { BaseuidataRow, ViewRow } from '../../content/tables/common/basis.rows';
import type { ViewNumber } from '../../content/tables/forms';
import type { ViewName } from './view_names';

/** The screen that shows other views as its pages. */
export const CONTAINER = 'common_uibase_sys';

/** What a role must have before a view opens. */
export interface ViewCondition {
  /**
   * What `name` is looked up in. The condition written here, IN_LEGION, uses 'role' with the field
   * `aid` and leaves out `value`, so any number from 1 satisfies it: with `aid` at 0 the list of
   * legions opens in place of the legion, with 7 the legion itself. The type is any text, so the
   * compiler does not notice a misspelt word.
   */
  type?: string;
  /** Field of the role record. */
  name?: string;
  /** A number that the field must exceed, or the text that it must be; without it any number from 1 will do. */
  value?: number | string;
  /** The field chooses the tab, counted from 1. */
  defChoose?: unknown;
  /** This method of the role's data class chooses the tab, counted from 1. */
  roleFunc?: string;
  /** View, or its name, opened instead. */
  viewId?: ViewId | ViewNumber;
  /**
   * The alternative to `viewId` for a target given by name. Despite its spelling it is not checked
   * against the imported type ViewName: it is plain text, so a name that no view has still
   * compiles. `viewId` is the stricter choice for conditions written in code, as IN_LEGION does
   * with VIEW.legions. Both members are optional, and the type forbids neither setting both nor
   * leaving both out, which code that reads a condition has to allow for.
   */
  ViewName?: string;
  /** Texts: a tip, and a question before the other view opens. */
  tips?: number;
  /**
   * Like `tips`, this holds a number and not the words themselves, and either may be left out.
   * IN_LEGION sets neither, so that condition names a view to go to but no text to go with it. The
   * spelling is part of the key: a literal typed as ViewCondition is refused by the compiler if it
   * spells the member otherwise, while data that arrive at run time are not checked and would just
   * leave this undefined.
   */
  alart?: number;
}

/** A view that can be opened by number. The view gets all of these members. */
export interface ViewEntry extends Omit<ViewRow, 'btnId' | 'cond'> {
  /** Function button that must be open. */
  btnId?: number | null;
  /**
   * Replaces the row's own `cond`, which the Omit above takes out. The list is readonly because
   * entries share it: the legion, its building and its guards hold the very same IN_LEGION array,
   * since `view` copies options only one level deep, and a change made through one entry would
   * show in the other two. `view` supplies no default here, unlike for `chooseNum` and `btnId`, so
   * an entry without conditions has undefined and not an empty list.
   */
  cond?: readonly ViewCondition[];
}

/** Pages of a screen with tabs. */
export interface TabLayout extends Omit<BaseuidataRow, 'ui' | 'floorTop'> {
  /**
   * Optional, and 0 is a real value: legion_sys sets it, while the other layouts below leave it
   * undefined, so a test for truth cannot tell the two apart. Places in `list` count from 0, as
   * the entries of common_exterior_sys show: titles keep chooseNum 0 and match its first page,
   * common_title_sys, and the wardrobe has chooseNum 1 and matches the second, common_dress_sys.
   * Reordering a list therefore means changing the chooseNum of the views that point into it.
   */
  defaultOpen?: number;
  /**
   * The row's own type for this member is dropped by the Omit above, so that both `true`, as
   * legion_sys writes it, and a number are accepted. Code that reads it should test for truth: a
   * comparison with `true` would miss a 1, while 0, false and a missing member count alike as no.
   * The other layouts written here leave it out.
   */
  floorTop?: boolean | number;
}

/**
 * Fills in the defaults and lets the options win, because they are spread last:
 * view('card_horse_sys', { chooseNum: 1 }) gives chooseNum 1 and btnId null, and without options
 * chooseNum is 0. A null btnId means that no function button gates the view. An option passed as
 * an explicit undefined would still overwrite its default. The type parameter keeps the exact name
 * in the result instead of widening it to ViewName, and NameByNumber depends on that to tell which
 * view a number opens.
 */
const view = <Name extends ViewName>(viewName: Name, options: Omit<ViewEntry, 'viewName'> = {}) => ({
  viewName,
  chooseNum: 0,
  btnId: null,
  ...options,
});

/** Players without a legion see the list of legions. */
const IN_LEGION: ViewCondition[] = [{ type: 'role', name: 'aid', viewId: VIEW.legions }];

/**
 * Has no type annotation on purpose of inference: declared as Record<number, ViewEntry>, it would
 * lose the exact names that NameByNumber reads. The entries are checked against ViewEntry when
 * TaskViewNum takes them in. Several numbers may lead to one view and differ in the rest:
 * copy_list_sys stands under six numbers with chooseNum 0 to 5, and halloween_base_sys under five,
 * four of them with showType 2 to 5. Those four values are also what the calls of festivalPages
 * pass, so a festival's main view and its pages carry the same showType.
 */
const VIEWS = {
  [VIEW.stageRewards]: view('battle_reward_sys'),
  [VIEW.city]: view('city_scene_sys'),
  [VIEW.hall]: view('city_command_sys'),
  [VIEW.levy]: view('city_levy_sys'),
  [VIEW.recruitment]: view('city_card_sys'),
  [VIEW.heroExchange]: view('city_tankexc_sys'),
  [VIEW.heroPool]: view('city_tankpre_sys'),
  [VIEW.equipment]: view('card_equipment_sys'),
  [VIEW.role]: view('role_detail_sys'),
  [VIEW.heroes]: view('card_main_sys'),
  [VIEW.hero]: view('card_detail_pop'),
  [VIEW.culture]: view('card_culture_sys'),
  [VIEW.heroChoice]: view('card_up_pop'),
  [VIEW.itemInfo]: view('common_info_pop'),
  [VIEW.rules]: view('common_rule_pop'),
  [VIEW.ornaments]: view('card_firectrl_sys'),
  [VIEW.silkBags]: view('card_firectrl_sys', { chooseNum: 1 }),
  [VIEW.mounts]: view('card_horse_sys'),
  [VIEW.howMany]: view('common_itemadd_pop'),
  [VIEW.rename]: view('common_changename_pop'),
  [VIEW.heads]: view('common_changehead_pop'),
  [VIEW.weapons]: view('card_horse_sys', { chooseNum: 1 }),
  [VIEW.souls]: view('card_willsoul_sys'),
  [VIEW.soulBook]: view('card_book_pop'),
  [VIEW.shop]: view('city_shop_sys'),
  [VIEW.yields]: view('city_collect_sys'),
  [VIEW.temple]: view('city_temple_sys'),
  [VIEW.library]: view('city_book_sys'),
  [VIEW.workshops]: view('city_stove_sys'),
  [VIEW.papers]: view('city_paper_sys'),
  [VIEW.bag]: view('common_bag_sys'),
  [VIEW.camp]: view('city_camp_sys'),
  [VIEW.gallery]: view('city_tong_sys'),
  [VIEW.terrace]: view('city_center_sys', { btnId: BUTTON.terrace }),
  [VIEW.passes]: view('city_customs_sys', { btnId: BUTTON.passes }),
  [VIEW.soul]: view('card_winsoul_pop'),
  [VIEW.welfareHub]: view('welfare_base_sys'),
  [VIEW.legion]: view('common_uibase_sys', { btnId: BUTTON.legion, ComBaseId: 'legion_sys', cond: IN_LEGION }),
  [VIEW.legions]: view('common_uibase_sys', { chooseNum: 1, btnId: BUTTON.legion, ComBaseId: 'legion_sys' }),
  [VIEW.ranks]: view('common_rank_sys', { btnId: BUTTON.ranks }),
  [VIEW.mail]: view('common_email_sys', { chooseNum: 1, btnId: BUTTON.mail }),
  [VIEW.chat]: view('common_email_sys'),
  [VIEW.dungeons]: view('copy_list_sys', { btnId: BUTTON.dungeons }),
  [VIEW.dailyDungeons]: view('daily_copy_sys', { btnId: BUTTON.dailyDungeons }),
  [VIEW.drill]: view('city_exercises_sys', { btnId: BUTTON.drill }),
  [VIEW.arena]: view('city_arena_sys', { btnId: BUTTON.arena }),
  [VIEW.ore]: view('dig_copy_sys'),
  [VIEW.nobility]: view('actGeneral_sys', { btnId: BUTTON.nobility }),
  [VIEW.craftShop]: view('city_shop_sys', { chooseNum: 6 }),
  [VIEW.settings]: view('setting_sys'),
  [VIEW.arrest]: view('copy_arrest_sys', { btnId: BUTTON.arrest }),
  [VIEW.handbook]: view('common_book_sys'),
  [VIEW.arrestInList]: view('copy_list_sys', { chooseNum: 2 }),
  [VIEW.oreInList]: view('copy_list_sys', { chooseNum: 3, btnId: BUTTON.ore }),
  [VIEW.giantInList]: view('copy_list_sys', { chooseNum: 4 }),
  [VIEW.dailyInList]: view('copy_list_sys', { chooseNum: 1 }),
  [VIEW.giant]: view('copy_dzBoss_sys', { btnId: BUTTON.giant }),
  [VIEW.monthCard]: view('active_month_sys'),
  [VIEW.strategy]: view('strategy_sys'),
  [VIEW.recharge]: view('shop_recharge_sys'),
  [VIEW.firstPurchases]: view('first_pay_sys'),
  [VIEW.weaponTrialInList]: view('copy_list_sys', { chooseNum: 5 }),
  [VIEW.weaponTrial]: view('copy_weapon_sys', { btnId: BUTTON.weaponTrial }),
  [VIEW.horses]: view('city_warhorse_sys', { btnId: BUTTON.horses }),
  [VIEW.welfare]: view('welfare_base_sys', { chooseNum: 1 }),
  [VIEW.welfareTab2]: view('welfare_base_sys', { chooseNum: 2 }),
  [VIEW.welfareTab3]: view('welfare_base_sys', { chooseNum: 3 }),
  [VIEW.welfareTab4]: view('welfare_base_sys', { chooseNum: 4 }),
  [VIEW.welfareTab5]: view('welfare_base_sys', { chooseNum: 5 }),
  [VIEW.welfareTab6]: view('welfare_base_sys', { chooseNum: 6 }),
  [VIEW.welfareTab7]: view('welfare_base_sys', { chooseNum: 6 }),
  [VIEW.terraceShop]: view('city_shop_sys', { chooseNum: 7 }),
  [VIEW.contests]: view('city_duel_sys', { btnId: BUTTON.contests }),
  [VIEW.tournament]: view('city_duel_sys', { chooseNum: 1 }),
  [VIEW.town]: view('city_scene_sys'),
  [VIEW.sages]: view('city_search_sys', { btnId: BUTTON.sages }),
  [VIEW.ladderRanks]: view('common_rank_sys', { chooseNum: 3, btnId: BUTTON.ranks }),
  [VIEW.soulShop]: view('city_shop_sys', { chooseNum: 10 }),
  [VIEW.mount]: view('card_horseInfo_sys'),
  [VIEW.weapon]: view('card_horseInfo_sys', { chooseNum: 1 }),
  [VIEW.legionBuilding]: view('common_uibase_sys', {
    btnId: BUTTON.legion,
    ComBaseId: 'legion_sys',
    cond: IN_LEGION,
    typeBtn: 2,
  }),
  [VIEW.world]: view('world_map_sys'),
  [VIEW.posts]: view('global_post_sys'),
  [VIEW.patrolTask]: view('global_post2_sys'),
  [VIEW.tradingPosts]: view('global_floor_sys'),
  [VIEW.overlords]: view('global_overlord_sys'),
  [VIEW.patrolShop]: view('world_shop_sys'),
  [VIEW.patrolLog]: view('world_log_sys'),
  [VIEW.treasures]: view('world_draw_sys'),
  [VIEW.treasureList]: view('world_prereward_sys'),
  [VIEW.ladderShop]: view('city_shop_sys', { chooseNum: 1 }),
  [VIEW.redPacket]: view('redbag_anim'),
  [VIEW.flags]: view('main_flag_sys', { btnId: BUTTON.flags }),
  [VIEW.share]: view('common_share_sys'),
  [VIEW.rushes]: view('common_rush_sys'),
  [VIEW.rushRanks]: view('rush_rank_sys'),
  [VIEW.rushRewards]: view('rush_reward_sys'),
  [VIEW.rushOffers]: view('rush_limited_sys'),
  [VIEW.videos]: view('adgift_sys', { btnId: BUTTON.videos }),
  [VIEW.supplyBoxes]: view('supplybox_sys', { btnId: BUTTON.supplyBoxes }),
  [VIEW.events]: view('act_actbtns_sys', { btnId: BUTTON.events }),
  [VIEW.firstRecharge]: view('first_pay2_sys', { btnId: BUTTON.firstRecharge }),
  [VIEW.spirits]: view('common_hatch_sys', { btnId: BUTTON.spirits, activeId: ACTIVITY.hatching }),
  [VIEW.elite]: view('elite_draw_sys', { btnId: BUTTON.elite }),
  [VIEW.eliteChances]: view('elite_probability_sys'),
  [VIEW.eliteExchange]: view('elite_tankexc_sys'),
  [VIEW.eliteSwap]: view('elite_exchange_sys'),
  [VIEW.generals]: view('city_general_sys', { btnId: BUTTON.generals }),
  [VIEW.banquet]: view('banquet_base_sys', { btnId: BUTTON.banquet }),
  [VIEW.otherBanquets]: view('banquet_home_sys', { btnId: BUTTON.otherBanquets }),
  [VIEW.ownBanquet]: view('banquet_hold_sys', { btnId: BUTTON.ownBanquet }),
  [VIEW.prestige]: view('banquet_exchange_sys', { btnId: BUTTON.prestige }),
  [VIEW.trigrams]: view('card_base_sys', { btnId: BUTTON.trigrams, ComBaseId: 'card_formation_sys' }),
  [VIEW.flashSale]: view('act_quick_gift_sys', { btnId: BUTTON.flashSale }),
  [VIEW.countryWar]: view('fight_main_sys', { btnId: BUTTON.countryWar }),
  [VIEW.luckyRecharge]: view('lucky_recharge_sys', { btnId: BUTTON.luckyRecharge }),
  [VIEW.overlordExchange]: view('overlord_exchange_sys', { btnId: BUTTON.overlordExchange }),
  [VIEW.revelry]: view('monthend_base_sys', { btnId: BUTTON.revelry }),
  [VIEW.weekend]: view('weekend_hack_sys', { btnId: BUTTON.weekend }),
  [VIEW.poolWheel]: view('pool_turntable_sys', { btnId: BUTTON.poolWheel }),
  [VIEW.rechargeWheel]: view('recharge_turntable_sys', { chooseNum: 1, btnId: BUTTON.payWheel }),
  [VIEW.adventures]: view('adventure_sys', { btnId: BUTTON.adventures }),
  [VIEW.specials]: view('act_actbtns_sys', { btnId: BUTTON.specials }),
  [VIEW.cardFlip]: view('act_revelry_flip_unit', { btnId: BUTTON.cardFlip }),
  [VIEW.superRecharge]: view('act_revelry_pay_unit', { chooseNum: 1, btnId: BUTTON.superRecharge }),
  [VIEW.heroFall]: view('act_revelry_draw_unit', { chooseNum: 2, btnId: BUTTON.heroFall }),
  [VIEW.rebate]: view('act_revelry_rebate_unit', { chooseNum: 3, btnId: BUTTON.rebate }),
  [VIEW.abacus]: view('abacus_sys', { btnId: BUTTON.abacus }),
  [VIEW.monthEnd]: view('monthend_base_sys', { btnId: BUTTON.monthEnd }),
  [VIEW.monthSpenders]: view('monthend_consume_sys', { btnId: BUTTON.monthSpenders }),
  [VIEW.sevenLamps]: view('monthend_light_sys', { chooseNum: 1, btnId: BUTTON.sevenLamps }),
  [VIEW.lanternFestival]: view('halloween_base_sys', { btnId: BUTTON.lanternFestival }),
  [VIEW.festivalSpenders]: view('monthend_consume_sys', { btnId: BUTTON.festivalSpenders }),
  [VIEW.festivalRecharges]: view('halloween_recharge_sys', { btnId: BUTTON.festivalRecharges }),
  [VIEW.festivalPacks]: view('hallween_keepcharging_sys', { activeId: ACTIVITY.festivalPacks }),
  [VIEW.festivalExchange]: view('halloween_exchange_sys', { btnId: BUTTON.festivalExchange }),
  [VIEW.festivalBoxes]: view('halloween_box_sys', { btnId: BUTTON.festivalBoxes }),
  [VIEW.festivalTasks]: view('halloween_task_sys', { btnId: BUTTON.festivalTasks }),
  [VIEW.ministry]: view('government_sys', { btnId: BUTTON.ministry }),
  [VIEW.monthMiddle]: view('monthmid_base_sys', { btnId: BUTTON.monthMiddle }),
  [VIEW.tyrants]: view('monthmid_boss_sys', { btnId: BUTTON.tyrants }),
  [VIEW.advisers]: view('card_base_sys', { btnId: BUTTON.advisers, ComBaseId: 'card_adviser_sys' }),
  [VIEW.wishes]: view('monthmid_turntable_sys', { btnId: BUTTON.wishes }),
  [VIEW.boardGame]: view('monthmid_roll_sys', { btnId: BUTTON.boardGame }),
  [VIEW.wardrobe]: view('common_exterior_sys', {
    chooseNum: 1,
    btnId: BUTTON.wardrobe,
    ComBaseId: 'common_exterior_sys',
  }),
  [VIEW.titles]: view('common_exterior_sys', { btnId: BUTTON.titles, ComBaseId: 'common_exterior_sys' }),
  [VIEW.dailyGift]: view('active_day_sys', { btnId: BUTTON.dailyGift }),
  [VIEW.monthTreasury]: view('monthend_base_sys', { btnId: BUTTON.monthTreasury }),
  [VIEW.monthTotal]: view('monthend_total_sys', { btnId: BUTTON.monthTotal }),
  [VIEW.treasureGift]: view('active_day_sys', { btnId: BUTTON.treasureGift }),
  [VIEW.choice]: view('consumer_choice_sys', { btnId: BUTTON.choice }),
  [VIEW.weaponPavilion]: view('monthend_weapon_sys', { btnId: BUTTON.weaponPavilion }),
  [VIEW.mountPavilion]: view('monthend_weapon_sys', { btnId: BUTTON.mountPavilion }),
  [VIEW.endlessTrial]: view('endless_trial_sys', { btnId: BUTTON.endlessTrial }),
  [VIEW.tower]: view('mostrank_rank_sys', { btnId: BUTTON.tower }),
  [VIEW.towerShop]: view('mostrank_exchange_sys', { btnId: BUTTON.towerShop }),
  [VIEW.springFestival]: view('halloween_base_sys', { btnId: BUTTON.springFestival, showType: 2 }),
  [VIEW.machines]: view('mechanism_main_sys', { btnId: BUTTON.machines }),
  [VIEW.troops]: view('card_corps_sys', { btnId: BUTTON.troops }),
  [VIEW.silkBagPavilion]: view('monthend_weapon_sys', { btnId: BUTTON.silkBagPavilion }),
  [VIEW.ornamentPavilion]: view('monthend_weapon_sys', { btnId: BUTTON.ornamentPavilion }),
  [VIEW.boatFestival]: view('halloween_base_sys', { btnId: BUTTON.boatFestival, showType: 3 }),
  [VIEW.ladderPage]: view('city_duel2_sys', { btnId: BUTTON.ladder }),
  [VIEW.tournamentPage]: view('city_duel3_sys', { chooseNum: 1, btnId: BUTTON.tournament }),
  [VIEW.hegemonyPage]: view('hegemony_sys', { chooseNum: 2, btnId: BUTTON.hegemony }),
  [VIEW.hegemony]: view('city_duel_sys', { chooseNum: 2, btnId: BUTTON.hegemony }),
  [VIEW.moonFestival]: view('halloween_base_sys', { btnId: BUTTON.moonFestival, showType: 4 }),
  [VIEW.legionGuards]: view('common_uibase_sys', {
    btnId: BUTTON.legion,
    ComBaseId: 'legion_sys',
    cond: IN_LEGION,
    typeBtn: 4,
  }),
  [VIEW.weaponOfBag]: { viewName: 'card_horsebag_sys', chooseNum: 1 },
  [VIEW.mountOfBag]: { viewName: 'card_horsebag_sys', chooseNum: 0 },
  [VIEW.newYearFestival]: view('halloween_base_sys', { btnId: BUTTON.newYearFestival, showType: 5 }),
  [VIEW.sevenSigns]: view('active_sevenday_sys', { btnId: BUTTON.sevenSigns }),
  [VIEW.heroPavilion]: view('monthend_weapon_sys', { btnId: BUTTON.heroPavilion }),
  [VIEW.equipmentPavilion]: view('monthend_weapon_sys', { btnId: BUTTON.equipmentPavilion }),
  [VIEW.friends]: view('common_email_sys', { chooseNum: 2 }),
};

/** Pages of each later festival. Their numbers, and those of their buttons, follow each other in this order. */
export const FESTIVAL_PAGES: [viewName: ViewName, options?: Partial<ViewEntry>][] = [
  ['monthend_consume_sys'],
  ['halloween_recharge_sys'],
  ['hallween_keepcharging_sys', { activeId: ACTIVITY.festivalPacks }],
  ['halloween_exchange_sys'],
  ['halloween_box_sys'],
  ['halloween_task_sys'],
];

/**
 * Numbers the pages of one festival by their place in FESTIVAL_PAGES, counted from 0. For showType
 * 2 the fourth page, halloween_exchange_sys, has place 3 and so gets VIEW.springPages + 3 and
 * BUTTON.springPages + 3. Six pages take up `first` to `first` + 5, and a page inserted in the
 * middle would shift the numbers of those after it in each festival. The page's own options are
 * spread last, so they add to the computed members, as activeId does, and would override them on
 * the same key.
 */
const festivalPages = (showType: number, first: number, firstButton: number): Record<number, ViewEntry> =>
  Object.fromEntries(
    FESTIVAL_PAGES.map(([viewName, options], place) => [
      first + place,
      view(viewName, { btnId: firstButton + place, showType, ...options }),
    ]),
  );

/** Views by number, as tables and the server name them. The table `view` may replace entries. */
export const TaskViewNum: Record<number, ViewEntry> = {
  ...VIEWS,
  ...festivalPages(2, VIEW.springPages, BUTTON.springPages),
  ...festivalPages(3, VIEW.boatPages, BUTTON.boatPages),
  ...festivalPages(4, VIEW.moonPages, BUTTON.moonPages),
  ...festivalPages(5, VIEW.newYearPages, BUTTON.newYearPages),
};

/** A view by its name in `VIEW`. */
export type ViewId = (typeof VIEW)[keyof typeof VIEW];

/** The name of the view with a number that the code knows; else any text. */
export type NameByNumber<Id> = Id extends keyof typeof VIEWS ? (typeof VIEWS)[Id]['viewName'] : string;

/** Tab layouts by key. The table `baseuidata` may add to them. */
export const BaseUiData: Record<string, TabLayout> = {
  legion_sys: {
    defaultOpen: 0,
    floorTop: true,
    list: [{ panelUI: 'legion_btn_sys' }, { panelUI: 'legion_list_sys' }],
  },
  card_formation_sys: {
    titleName: 'icon_title_zf',
    list: [{ panelUI: 'card_formation_sys', btnId: BUTTON.trigramPage }],
  },
  card_adviser_sys: { titleName: 'icon_title_js', list: [{ panelUI: 'card_adviser_sys', btnId: BUTTON.advisers }] },
  common_exterior_sys: {
    titleName: '',
    list: [
      { panelUI: 'common_title_sys', btnId: BUTTON.titles },
      { panelUI: 'common_dress_sys', btnId: BUTTON.wardrobe },
    ],
  },
};

/** Page of the welfare hub for each of its types. */
export const WelfareUI: Record<number, ViewName> = {
  1: 'task_achieve_sys',
  2: 'sign_sys',
  3: 'task_day_sys',
  4: 'task_every_sys',
  5: 'recharge_sys',
  6: 'recharge_one_sys',
  7: 'recharge_direct_sys',
  8: 'recharge_dayFir_sys',
  9: 'recharge_total_sys',
  10: 'limit_exchange_sys',
  11: 'recharge_rob_sys',
  12: 'lucky_draw_sys',
  13: 'recharge_invest_sys',
  14: 'recharge_gift_sys',
  15: 'recharge_gift_sys',
  16: 'recharge_gift_sys',
  17: 'recharge_gift_sys',
  18: 'recharge_gift_sys',
  19: 'recharge_seven_sys',
  [VIEW.ministry]: 'government_sys',
};

/** Components that the main screen adds to itself, by number. */
export const NewMgrNode: Record<number, { JsName: string }> = { 0: { JsName: 'eventfunc' }, 1: { JsName: 'newfunc' } };

/** Bars of the main screen. */
export const MainJSType = { Top: 'main_top_sys', Bot: 'main_bottom_sys' } as const;

/** Views behind the dungeon tab of the bottom bar: the list of all, and each kind. */
export const DungeonUI: readonly ViewName[] = [
  'copy_list_sys',
  'daily_copy_sys',
  'copy_arrest_sys',
  'dig_copy_sys',
  'copy_dzBoss_sys',
  'copy_weapon_sys',
];

/** While one of these is open, the bottom bar hides its chat strip. */
export const HideChat: readonly ViewName[] = [
  'card_main_sys',
  'common_bag_sys',
  'common_uibase_sys',
  ...DungeonUI,
  'welfare_base_sys',
];

/** Views that close when another tab of the bottom bar is chosen. */
export const BotUI: readonly ViewName[] = ['city_scene_sys', ...HideChat];

/** Numbers of the views that leave the bottom bar in sight. */
export const BotUINum: readonly number[] = [
  VIEW.heroes,
  VIEW.bag,
  VIEW.welfare,
  VIEW.legion,
  VIEW.legions,
  VIEW.dungeons,
  VIEW.dailyDungeons,
  VIEW.ore,
  VIEW.arrest,
  VIEW.arrestInList,
  VIEW.oreInList,
  VIEW.giantInList,
  VIEW.dailyInList,
  VIEW.giant,
  VIEW.weaponTrialInList,
  VIEW.weaponTrial,
  VIEW.welfareTab2,
  VIEW.welfareTab3,
  VIEW.welfareTab4,
  VIEW.welfareTab5,
  VIEW.welfareTab6,
  VIEW.welfareTab7,
  VIEW.legionBuilding,
  VIEW.legionGuards,
];

/** While one of these is open, rewards of the stage show no tip. */
export const RewardHideUI: readonly ViewName[] = ['legion_battlelist_sys', 'city_scene_sys'];

/**
 * Written as bare numbers, unlike BotUINum, which takes its numbers from VIEW: renumbering a view
 * there changes that list but not this one, and the compiler gives no sign of it. A Set compares
 * without converting, so has(30) is true while the text '30' is not found; numbers that arrive as
 * text must be converted before they are looked up. The set is readonly by type alone and is not
 * frozen at run time.
 */
export const RechargeViewId: ReadonlySet<number> = new Set([5, 30, 31, 33, 36, 39, 40, 41]);
