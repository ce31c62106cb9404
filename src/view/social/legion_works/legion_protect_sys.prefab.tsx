/*
 * Lays out the page of guards: a bar with today's fights, a button for more of them and the wins,
 * then the list of guards and a scene at the foot. The script fills the bound slots and answers
 * the button.
 */
import { prefab } from '../../../engine';
import { MiniButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { ENOUGH, look } from '../../../kit/text';
import { Scene } from '../legions/scene';
import { legion_protect_sys } from './legion_protect_sys';
import row from './legion_protect_unit.prefab';

/**
 * The list starts 7 below the bar of 80 and fits three rows with two gaps, 3 * 290 + 2 * 7 = 884.
 */
export default prefab(legion_protect_sys, ui => (
  <node {...full}>
    <node frame="row" width={696} height={80} top={0} centerX={0}>
      <layout type="horizontal" align="center" spacingX={12} left={28} centerY={0}>
        <label string="今日次数" {...look.note} fontSize={26} />
        <label bind={ui.lbFights} {...look.value} fontSize={28} color={ENOUGH} />
        <MiniButton text="+" width={72} height={72} click={ui.didClickMore} />
      </layout>
      <layout type="horizontal" align="center" spacingX={12} right={28} centerY={0}>
        <label string="守护胜场" {...look.note} fontSize={26} />
        <label bind={ui.lbWins} {...look.value} fontSize={28} />
      </layout>
    </node>
    <List bind={ui.svGuards} item={row} spacing={7} width={696} height={884} top={87} centerX={0} />
    {/* only in high windows */}
    <Scene picture="legion-camp" height={0} grows={420} top={978} />
  </node>
));
