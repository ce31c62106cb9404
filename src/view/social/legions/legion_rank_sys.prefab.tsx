import { prefab } from '../../../engine';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { legion_rank_sys } from './legion_rank_sys';
import row from './legion_rank_unit.prefab';

/** Where the columns stand, from the middle. */
const COLUMNS: [text: string, x: number][] = [
  ['名次', -236],
  ['军团', -84],
  ['等级', 76],
  ['成员', 206],
];

export default prefab(legion_rank_sys, ui => (
  <Popup view={ui} title="军团排行" height={780}>
    {COLUMNS.map(([text, x]) => (
      <label string={text} x={x} top={58} {...look.note} />
    ))}
    <List bind={ui.svLegions} item={row} spacing={10} width={540} top={94} bottom={34} centerX={0} />
  </Popup>
));
