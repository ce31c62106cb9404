/*
 * Draws the window around the pages: a background, a row for tabs and above them in order the node
 * for pages. The script instantiates `pfTab` once for each page whose tab is to be seen.
 */
import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { Window } from '../../../kit/window';
import tab from './common_newbtn_unit.prefab';
import { common_uibase_sys } from './common_uibase_sys';

export default prefab(common_uibase_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.pfTab, tab)}
    <Window view={ui} title="" titleLabel={ui.lbTitle} back={ui.didClickbackBtn} tabbed>
      <sprite bind={ui.spUiBgs[0]} sizeMode="custom" {...full} />
      <layout node={ui.ndTabs} type="horizontal" spacingX={4} anchor={[0, 0]} left={12} top={8} />
      <node node={ui.parAddNode} {...full} />
    </Window>
  </node>
));
