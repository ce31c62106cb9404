import type { RedPoint } from '../../../core/component/redpoint';
import { bindBadge } from '../../common/pages/tab_look';
import type { Sample } from './samples';

interface Row {
  redPoint: RedPoint;
  setSelect(on: boolean): void;
}

/** The first is chosen, as its strip would; the second calls for the player. */
const NAMES = ['道具', '装备', '武将', '锦囊与神兵'];

const mark = (row: Row, place: number) => {
  if (place === 0) row.setSelect(true);
  if (place === 1) bindBadge(row.redPoint, 0, true);
};

const strip: Sample = { rows: NAMES.map(name => ({ name, clickBack() {} })), filled: mark as Sample['filled'] };

const choices: Sample = {
  rows: ['白马将军', '常胜将军', '五虎上将'].map((name, i) => ({ cfg: { name }, data: { dressed: !i }, click() {} })),
  filled: mark as Sample['filled'],
};

const bar: Sample = { rows: [{ list: NAMES, redPoint: [false, true], click() {} }] };

/** Tabs and the like, each in its states. */
export const tabSamples: Record<string, Sample> = {
  common_btn_base: strip,
  common_button1_unit: choices,
  common_button_unit: bar,
  common_newbtn_unit: strip,
  common_topbtn_unit: strip,
  common_upbutton_unit: bar,
  shop_btn_unit: strip,
};
