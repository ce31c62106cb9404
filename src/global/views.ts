import { VIEW } from '../../content/names';
import type { BaseuidataRow, ViewRow } from '../../content/tables/common/basis.rows';
import type { ViewNumber } from '../../content/tables/forms';

/** The screen that shows other views as its pages. */
export const CONTAINER = 'common_uibase_sys';

/** What a role must have before a view opens. */
export interface ViewCondition {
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
  ViewName?: string;
  /** Texts: a tip, and a question before the other view opens. */
  tips?: number;
  alart?: number;
}

/** A view that can be opened by number. The view gets all of these members. */
export interface ViewEntry extends Omit<ViewRow, 'btnId' | 'cond'> {
  /** Function button that must be open. */
  btnId?: number | null;
  cond?: readonly ViewCondition[];
}

/** Pages of a screen with tabs. */
export interface TabLayout extends Omit<BaseuidataRow, 'ui' | 'floorTop'> {
  defaultOpen?: number;
  floorTop?: boolean | number;
}

const view = <Name extends string>(viewName: Name, options: Omit<ViewEntry, 'viewName'> = {}) => ({
  viewName,
  chooseNum: 0,
  btnId: null,
  ...options,
});

/** Players without a legion see the list of legions. */
const IN_LEGION: ViewCondition[] = [{ type: 'role', name: 'aid', viewId: VIEW.legions }];

const VIEWS = {
  1: view('battle_reward_sys'),
  2: view('city_scene_sys'),
  3: view('city_command_sys'),
  4: view('city_levy_sys'),
  5: view('city_card_sys'),
  6: view('city_tankexc_sys'),
  7: view('city_tankpre_sys'),
  8: view('card_equipment_sys'),
  9: view('role_detail_sys'),
  10: view('card_main_sys'),
  11: view('card_detail_pop'),
  12: view('card_culture_sys'),
  13: view('card_up_pop'),
  14: view('common_info_pop'),
  15: view('common_rule_pop'),
  16: view('card_firectrl_sys'),
  17: view('card_firectrl_sys', { chooseNum: 1 }),
  18: view('card_horse_sys'),
  19: view('common_itemadd_pop'),
  20: view('common_changename_pop'),
  21: view('common_changehead_pop'),
  22: view('card_horse_sys', { chooseNum: 1 }),
  23: view('card_willsoul_sys'),
  24: view('card_book_pop'),
  25: view('city_shop_sys'),
  26: view('city_collect_sys'),
  27: view('city_temple_sys'),
  28: view('city_book_sys'),
  29: view('city_stove_sys'),
  30: view('city_paper_sys'),
  31: view('common_bag_sys'),
  32: view('city_camp_sys'),
  33: view('city_tong_sys'),
  35: view('city_center_sys', { btnId: 1023 }),
  36: view('city_customs_sys', { btnId: 1024 }),
  37: view('card_winsoul_pop'),
  38: view('welfare_base_sys'),
  39: view('common_uibase_sys', { btnId: 1039, ComBaseId: 'legion_sys', cond: IN_LEGION }),
  40: view('common_uibase_sys', { chooseNum: 1, btnId: 1039, ComBaseId: 'legion_sys' }),
  41: view('common_rank_sys', { btnId: 1042 }),
  42: view('common_email_sys', { chooseNum: 1, btnId: 1076 }),
  43: view('common_email_sys'),
  44: view('copy_list_sys', { btnId: 1030 }),
  45: view('daily_copy_sys', { btnId: 1031 }),
  46: view('city_exercises_sys', { btnId: 1026 }),
  47: view('city_arena_sys', { btnId: 1025 }),
  48: view('dig_copy_sys'),
  49: view('actGeneral_sys', { btnId: 1040 }),
  50: view('city_shop_sys', { chooseNum: 6 }),
  51: view('setting_sys'),
  52: view('copy_arrest_sys', { btnId: 1033 }),
  53: view('common_book_sys'),
  54: view('copy_list_sys', { chooseNum: 2 }),
  55: view('copy_list_sys', { chooseNum: 3, btnId: 1032 }),
  56: view('copy_list_sys', { chooseNum: 4 }),
  57: view('copy_list_sys', { chooseNum: 1 }),
  58: view('copy_dzBoss_sys', { btnId: 1034 }),
  59: view('active_month_sys'),
  60: view('strategy_sys'),
  61: view('shop_recharge_sys'),
  62: view('first_pay_sys'),
  63: view('copy_list_sys', { chooseNum: 5 }),
  64: view('copy_weapon_sys', { btnId: 1035 }),
  65: view('city_warhorse_sys', { btnId: 1036 }),
  66: view('welfare_base_sys', { chooseNum: 1 }),
  67: view('welfare_base_sys', { chooseNum: 2 }),
  68: view('welfare_base_sys', { chooseNum: 3 }),
  69: view('welfare_base_sys', { chooseNum: 4 }),
  70: view('welfare_base_sys', { chooseNum: 5 }),
  71: view('welfare_base_sys', { chooseNum: 6 }),
  72: view('welfare_base_sys', { chooseNum: 6 }),
  73: view('city_shop_sys', { chooseNum: 7 }),
  74: view('city_duel_sys', { btnId: 1027 }),
  75: view('city_duel_sys', { chooseNum: 1 }),
  76: view('city_scene_sys'),
  77: view('city_search_sys', { btnId: 1070 }),
  78: view('common_rank_sys', { chooseNum: 3, btnId: 1042 }),
  79: view('city_shop_sys', { chooseNum: 10 }),
  80: view('card_horseInfo_sys'),
  81: view('card_horseInfo_sys', { chooseNum: 1 }),
  82: view('common_uibase_sys', { btnId: 1039, ComBaseId: 'legion_sys', cond: IN_LEGION, typeBtn: 2 }),
  83: view('world_map_sys'),
  84: view('global_post_sys'),
  85: view('global_post2_sys'),
  86: view('global_floor_sys'),
  87: view('global_overlord_sys'),
  88: view('world_shop_sys'),
  89: view('world_log_sys'),
  90: view('world_draw_sys'),
  91: view('world_prereward_sys'),
  92: view('city_shop_sys', { chooseNum: 1 }),
  93: view('redbag_anim'),
  94: view('main_flag_sys', { btnId: 1082 }),
  95: view('common_share_sys'),
  96: view('common_rush_sys'),
  97: view('rush_rank_sys'),
  98: view('rush_reward_sys'),
  99: view('rush_limited_sys'),
  100: view('adgift_sys', { btnId: 1085 }),
  101: view('supplybox_sys', { btnId: 1094 }),
  102: view('act_actbtns_sys', { btnId: 1093 }),
  103: view('first_pay2_sys', { btnId: 1043 }),
  104: view('common_hatch_sys', { btnId: 1101, activeId: 10157 }),
  105: view('elite_draw_sys', { btnId: 1102 }),
  106: view('elite_probability_sys'),
  107: view('elite_tankexc_sys'),
  108: view('elite_exchange_sys'),
  109: view('city_general_sys', { btnId: 1103 }),
  110: view('banquet_base_sys', { btnId: 1104 }),
  111: view('banquet_home_sys', { btnId: 1105 }),
  112: view('banquet_hold_sys', { btnId: 1106 }),
  113: view('banquet_exchange_sys', { btnId: 1107 }),
  114: view('card_base_sys', { btnId: 1109, ComBaseId: 'card_formation_sys' }),
  115: view('act_quick_gift_sys', { btnId: 1111 }),
  116: view('fight_main_sys', { btnId: 1108 }),
  117: view('lucky_recharge_sys', { btnId: 1112 }),
  118: view('overlord_exchange_sys', { btnId: 1113 }),
  119: view('monthend_base_sys', { btnId: 1118 }),
  120: view('weekend_hack_sys', { btnId: 1114 }),
  121: view('pool_turntable_sys', { btnId: 1115 }),
  122: view('recharge_turntable_sys', { chooseNum: 1, btnId: 1116 }),
  123: view('adventure_sys', { btnId: 1117 }),
  124: view('act_actbtns_sys', { btnId: 1119 }),
  125: view('act_revelry_flip_unit', { btnId: 1120 }),
  126: view('act_revelry_pay_unit', { chooseNum: 1, btnId: 1121 }),
  127: view('act_revelry_draw_unit', { chooseNum: 2, btnId: 1122 }),
  128: view('act_revelry_rebate_unit', { chooseNum: 3, btnId: 1123 }),
  129: view('abacus_sys', { btnId: 1124 }),
  130: view('monthend_base_sys', { btnId: 1125 }),
  131: view('monthend_consume_sys', { btnId: 1126 }),
  132: view('monthend_light_sys', { chooseNum: 1, btnId: 1127 }),
  133: view('halloween_base_sys', { btnId: 1128 }),
  134: view('monthend_consume_sys', { btnId: 1129 }),
  135: view('halloween_recharge_sys', { btnId: 1134 }),
  136: view('hallween_keepcharging_sys', { activeId: 10172 }),
  137: view('halloween_exchange_sys', { btnId: 1132 }),
  138: view('halloween_box_sys', { btnId: 1131 }),
  139: view('halloween_task_sys', { btnId: 1133 }),
  140: view('government_sys', { btnId: 1135 }),
  141: view('monthmid_base_sys', { btnId: 1137 }),
  142: view('monthmid_boss_sys', { btnId: 1138 }),
  143: view('card_base_sys', { btnId: 1136, ComBaseId: 'card_adviser_sys' }),
  144: view('monthmid_turntable_sys', { btnId: 1139 }),
  145: view('monthmid_roll_sys', { btnId: 1140 }),
  146: view('common_exterior_sys', { chooseNum: 1, btnId: 1142, ComBaseId: 'common_exterior_sys' }),
  147: view('common_exterior_sys', { btnId: 1143, ComBaseId: 'common_exterior_sys' }),
  148: view('active_day_sys', { btnId: 1141 }),
  149: view('monthend_base_sys', { btnId: 1144 }),
  150: view('monthend_total_sys', { btnId: 1145 }),
  151: view('active_day_sys', { btnId: 1146 }),
  152: view('consumer_choice_sys', { btnId: 1147 }),
  153: view('monthend_weapon_sys', { btnId: 1148 }),
  154: view('monthend_weapon_sys', { btnId: 1149 }),
  155: view('endless_trial_sys', { btnId: 1150 }),
  156: view('mostrank_rank_sys', { btnId: 1151 }),
  157: view('mostrank_exchange_sys', { btnId: 1152 }),
  158: view('halloween_base_sys', { btnId: 1153, showType: 2 }),
  159: view('monthend_consume_sys', { btnId: 1154, showType: 2 }),
  160: view('halloween_recharge_sys', { btnId: 1155, showType: 2 }),
  161: view('hallween_keepcharging_sys', { btnId: 1156, activeId: 10172, showType: 2 }),
  162: view('halloween_exchange_sys', { btnId: 1157, showType: 2 }),
  163: view('halloween_box_sys', { btnId: 1158, showType: 2 }),
  164: view('halloween_task_sys', { btnId: 1159, showType: 2 }),
  165: view('mechanism_main_sys', { btnId: 1160 }),
  167: view('card_corps_sys', { btnId: 1171 }),
  168: view('monthend_weapon_sys', { btnId: 1161 }),
  169: view('monthend_weapon_sys', { btnId: 1162 }),
  170: view('halloween_base_sys', { btnId: 1164, showType: 3 }),
  171: view('monthend_consume_sys', { btnId: 1165, showType: 3 }),
  172: view('halloween_recharge_sys', { btnId: 1166, showType: 3 }),
  173: view('hallween_keepcharging_sys', { btnId: 1167, activeId: 10172, showType: 3 }),
  174: view('halloween_exchange_sys', { btnId: 1168, showType: 3 }),
  175: view('halloween_box_sys', { btnId: 1169, showType: 3 }),
  176: view('halloween_task_sys', { btnId: 1170, showType: 3 }),
  177: view('city_duel2_sys', { btnId: 1173 }),
  178: view('city_duel3_sys', { chooseNum: 1, btnId: 1080 }),
  179: view('hegemony_sys', { chooseNum: 2, btnId: 1172 }),
  180: view('city_duel_sys', { chooseNum: 2, btnId: 1172 }),
  181: view('monthend_consume_sys', { btnId: 1175, showType: 4 }),
  182: view('halloween_recharge_sys', { btnId: 1176, showType: 4 }),
  183: view('hallween_keepcharging_sys', { btnId: 1177, activeId: 10172, showType: 4 }),
  184: view('halloween_exchange_sys', { btnId: 1178, showType: 4 }),
  185: view('halloween_box_sys', { btnId: 1179, showType: 4 }),
  186: view('halloween_task_sys', { btnId: 1180, showType: 4 }),
  187: view('halloween_base_sys', { btnId: 1174, showType: 4 }),
  188: view('common_uibase_sys', { btnId: 1039, ComBaseId: 'legion_sys', cond: IN_LEGION, typeBtn: 4 }),
  189: { viewName: 'card_horsebag_sys', chooseNum: 1 },
  190: { viewName: 'card_horsebag_sys', chooseNum: 0 },
  191: view('monthend_consume_sys', { btnId: 1182, showType: 5 }),
  192: view('halloween_recharge_sys', { btnId: 1183, showType: 5 }),
  193: view('hallween_keepcharging_sys', { btnId: 1184, activeId: 10172, showType: 5 }),
  194: view('halloween_exchange_sys', { btnId: 1185, showType: 5 }),
  195: view('halloween_box_sys', { btnId: 1186, showType: 5 }),
  196: view('halloween_task_sys', { btnId: 1187, showType: 5 }),
  197: view('halloween_base_sys', { btnId: 1181, showType: 5 }),
  198: view('active_sevenday_sys', { btnId: 1188 }),
  199: view('monthend_weapon_sys', { btnId: 1189 }),
  200: view('monthend_weapon_sys', { btnId: 1190 }),
  201: view('common_email_sys', { chooseNum: 2 }),
};

/** Views by number, as tables and the server name them. The table `view` may replace entries. */
export const TaskViewNum: Record<number, ViewEntry> = VIEWS;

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
  card_formation_sys: { titleName: 'icon_title_zf', list: [{ panelUI: 'card_formation_sys', btnId: 1110 }] },
  card_adviser_sys: { titleName: 'icon_title_js', list: [{ panelUI: 'card_adviser_sys', btnId: 1136 }] },
  common_exterior_sys: {
    titleName: '',
    list: [
      { panelUI: 'common_title_sys', btnId: 1143 },
      { panelUI: 'common_dress_sys', btnId: 1142 },
    ],
  },
};

/** Page of the welfare hub for each of its types. */
export const WelfareUI: Record<number, string> = {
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
  140: 'government_sys',
};

/** Components that the main screen adds to itself, by number. */
export const NewMgrNode: Record<number, { JsName: string }> = { 0: { JsName: 'eventfunc' }, 1: { JsName: 'newfunc' } };

/** Bars of the main screen. */
export const MainJSType = { Top: 'main_top_sys', Bot: 'main_bottom_sys' } as const;

/** Views behind the dungeon tab of the bottom bar: the list of all, and each kind. */
export const DungeonUI: readonly string[] = [
  'copy_list_sys',
  'daily_copy_sys',
  'copy_arrest_sys',
  'dig_copy_sys',
  'copy_dzBoss_sys',
  'copy_weapon_sys',
];

/** While one of these is open, the bottom bar hides its chat strip. */
export const HideChat: readonly string[] = [
  'card_main_sys',
  'common_bag_sys',
  'common_uibase_sys',
  ...DungeonUI,
  'welfare_base_sys',
];

/** Views that close when another tab of the bottom bar is chosen. */
export const BotUI: readonly string[] = ['city_scene_sys', ...HideChat];

/** Numbers of the views that leave the bottom bar in sight. */
export const BotUINum: readonly number[] = [
  10, 31, 66, 39, 40, 44, 45, 48, 52, 54, 55, 56, 57, 58, 63, 64, 67, 68, 69, 70, 71, 72, 82, 188,
];

/** While one of these is open, rewards of the stage show no tip. */
export const RewardHideUI: readonly string[] = ['legion_battlelist_sys', 'city_scene_sys'];

export const RechargeViewId: ReadonlySet<number> = new Set([5, 30, 31, 33, 36, 39, 40, 41]);
