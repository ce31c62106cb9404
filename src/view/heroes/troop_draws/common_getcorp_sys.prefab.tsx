/*
 * Lays out the celebration: a dark cover, a burst, the title, the list of new troops and a closing
 * hint.
 */
import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import unit from './common_corps_unit.prefab';
import { common_getcorp_sys } from './common_getcorp_sys';

/**
 * The list's 600 by 760 is a starting size: the script resizes it by the number of troops,
 * counting 4 in a row, so `columns` has to stay in step with `CARDS_ACROSS`.
 */
export default prefab(common_getcorp_sys, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <fill {...full} color="#0b1430" opacity={242} />
    <Burst y={60} glow={760} />
    <node frame="title" y={500} width={368}>
      <label y={4} {...look.windowTitle} string="喜得精兵" />
    </node>
    <List
      bind={ui.vwTroops}
      item={unit}
      columns={4}
      spacing={[15, 22]}
      padding={14}
      maxRefreshCount={1}
      updateTime={0.7}
      width={600}
      height={760}
      y={40}
    />
    <label bind={ui.txtUnderCloseTips} y={-480} {...look.onDark} />
  </node>
));
