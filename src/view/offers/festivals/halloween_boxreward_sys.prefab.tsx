/*
 * A popup with the great prizes of all floors in three columns, two signs at its top, and a button
 * that confirms the choice.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { halloween_boxreward_sys } from './halloween_boxreward_sys';
import prize from './halloween_boxreward_unit.prefab';

const SIGNS = [-1, 1];

/**
 * The list's 536 is exactly three prizes of 176 and two gaps of 4.
 */
export default prefab(halloween_boxreward_sys, ui => (
  <Popup view={ui} title="选择大奖" height={950}>
    {SIGNS.map((side, i) => (
      <sprite bind={ui.spSigns[i]} frame="festival-sign-1" x={side * 214} top={-56} />
    ))}
    <List bind={ui.svPrizes} item={prize} columns={3} spacing={[4, 6]} width={536} top={52} height={778} centerX={0} />
    <TextButton text="确定" bottom={24} centerX={0} click={ui.didClickSure} />
  </Popup>
));
