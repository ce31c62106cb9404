/*
 * Lays out the popup of rates as two lists under headings, the special prizes above and the others
 * below.
 */
import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Heading } from '../../../kit/panel';
import { Popup } from '../../../kit/popup';
import { monthend_wearate_sys } from './monthend_wearate_sys';
import row from './monthend_wearate_unit.prefab';

/**
 * Shared by both lists, so that their rows line up; only place and height differ.
 */
const list = { item: row, spacing: 6, width: 540, centerX: 0 };

export default prefab(monthend_wearate_sys, ui => (
  <Popup view={ui} title="概率说明" height={796}>
    <Heading text="珍品" width={540} top={66} />
    <List bind={ui.svSpecial} {...list} top={120} height={134} />
    <Heading text="其他" width={540} top={276} />
    <List bind={ui.svOthers} {...list} top={330} bottom={34} />
  </Popup>
));
