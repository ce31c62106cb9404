/*
 * Lays out the donation page: hint bar, the count of gifts left at its right, the list of ways to
 * give and a scene at the foot. The script fills the bound labels and the list.
 */
import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { look } from '../../../kit/text';
import { Scene } from '../legions/scene';
import { HintBar } from './hint_bar';
import { legion_build_sys } from './legion_build_sys';
import row from './legion_build_unit.prefab';

/**
 * The list height fits three rows with two gaps, 3 * 250 + 2 * 12 = 774.
 */
export default prefab(legion_build_sys, ui => (
  <node {...full}>
    <node frame="panel-lacquer" width={696} top={0} bottom={14} centerX={0}>
      <HintBar hint={ui.lbHint} owned={ui.lbOwned} />
      <layout type="horizontal" align="center" spacingX={14} right={44} top={80}>
        <label string="剩余次数" {...look.onDark} fontSize={24} />
        <label bind={ui.lbLeft} {...look.accent} fontSize={28} />
      </layout>
      <List bind={ui.svWays} item={row} spacing={12} width={652} height={774} top={138} centerX={0} />
      {/* only in high windows */}
      <Scene picture="provisions" width={652} height={0} grows={420} top={924} />
    </node>
  </node>
));
