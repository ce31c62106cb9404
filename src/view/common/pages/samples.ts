/*
 * Provides sample data for the tabs, the bars and the page container. The tabs share `strip`, four
 * rows that `filled` touches up by place, and the bars share `bar`, a single row with all four
 * texts.
 */
import { BUTTON } from '../../../../content/names';
import type { RedPoint } from '../../../core/component/redpoint';
import { BaseUiData } from '../../../global/views';
import type { Samples } from '../../dev/kit/sample';
import { bindBadge } from './tab_look';

interface Row {
  redPoint: RedPoint;
  setSelect(on: boolean): void;
}

/** A container of two pages. */
const CONTAINER = 'sample_sys';
const PAGES = ['battle_reward_sys', 'setting_sys'];

const NAMES = ['道具', '装备', '武将', '神兵'];

/** The first is chosen, as its strip would; the second calls for the player. */
function filled(row: Row, place: number): void {
  if (place === 0) row.setSelect(true);
  if (place === 1) bindBadge(row.redPoint, 0, true);
}

const strip = { rows: NAMES.map(name => ({ name, clickBack() {} })), filled };
const bar = { rows: [{ list: NAMES, redPoint: [false, true], click() {} }] };

export const samples: Samples = {
  common_btn_base: strip,
  common_button1_unit: {
    rows: ['白马将军', '常胜将军', '五虎上将'].map((name, i) => ({
      cfg: { name },
      data: { dressed: !i },
      click() {},
    })),
    filled,
  },
  common_button_unit: bar,
  common_newbtn_unit: strip,
  common_topbtn_unit: strip,
  common_uibase_sys: {
    before() {
      // The container looks its layout up by `ComBaseId` as it loads, so the entry must exist
      // before it opens. Its two tabs get the function buttons 1030 and 1031.
      BaseUiData[CONTAINER] = { createButtonBtn: 1, list: PAGES.map((panelUI, i) => ({ panelUI, btnId: 1030 + i })) };
    },
    data: { ComBaseId: CONTAINER, btnId: BUTTON.dungeons },
  },
  common_upbutton_unit: bar,
  shop_btn_unit: strip,
};
