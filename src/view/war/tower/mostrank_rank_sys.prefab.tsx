/*
 * Lays out the tower screen: the seat with its holder and best reward above, the floors in a list
 * below, the job tabs on top and a bar with progress and time at the bottom. The component fills
 * the slots bound here. The seat's challenge button is there in three looks at one place, of which
 * `showChance` leaves one visible.
 */
import { prefab, set } from '../../../engine';
import { RoundIcon } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { List } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { RuleButton, Window } from '../../../kit/window';
import { FightButtons } from './fight_buttons';
import tab from './mostrank_job_unit.prefab';
import { mostrank_rank_sys } from './mostrank_rank_sys';
import floor from './mostrank_rank_unit.prefab';

/**
 * Height of the bar at the bottom. The list ends at 90 - 8 = 82, so its lower edge slips under the
 * bar.
 */
const BAR = 90;
/** Of the lowest floor: four are in sight at a time. */
const BEHIND_BAR = 8;

/**
 * The bar comes after the list, so that it covers the strip of the lowest floor that reaches
 * behind it. The floors overlap by 4 as well, each taking 150 - 4 = 146 of the height.
 */
export default prefab(mostrank_rank_sys, ui => (
  <Window view={ui} title="最强武将" corner={<RuleButton click={ui.didClickRule} />}>
    {set(ui.winFull, true)}
    <Landscape picture="scene/tower" />
    <List bind={ui.svFloors} item={floor} spacing={-4} width={720} top={514} bottom={BAR - BEHIND_BAR} centerX={0} />
    <node frame="scene/tower-seat" width={672} height={373} top={142} centerX={0} />
    <node node={ui.ndHolder} top={451} centerX={0}>
      <Figure sprite={ui.spHolder} size={0.46} />
      <label bind={ui.lbHolder} y={321} {...look.accent} fontSize={28} />
    </node>
    <node width={92} height={92} left={581} top={340}>
      <node frame="glow" width={190} height={190} />
      <node frame="festival-stand" width={122} height={54} y={-64} />
      <ItemCell bind={ui.best} size={92} />
    </node>
    <FightButtons
      nodes={ui.buttons}
      labels={ui.lbButtons}
      width={208}
      height={80}
      top={460}
      centerX={0}
      click={ui.didClickSeat}
    />
    <List bind={ui.svJobs} item={tab} horizontal spacing={4} width={556} height={112} left={12} top={-6} />
    <RoundIcon icon="icon-chest" text="奖励" right={25} top={6} click={ui.didClickReward} />
    <sprite frame="nav" type="tiled" width={960} height={BAR} bottom={0} centerX={0}>
      <label bind={ui.lbCleared} left={146} top={10} {...look.accent} fontSize={26} />
      <label bind={ui.lbRule} left={146} top={48} {...look.scene} fontSize={22} />
      <TimeRibbon bind={ui.time} right={128} centerY={0} />
    </sprite>
  </Window>
));
