/*
 * Lays out the page of a spenders' contest: the scene with the first three, below it the player's
 * own rank and sum, and then the list of prizes. One tree serves both as a page among other
 * activities and as a window of its own. The two nodes of `ndAlone`, a backing panel and the
 * buttons for rules and closing, start inactive, and the view turns them on when it stands alone.
 */
import { prefab } from '../../../engine';
import { RoundIcon } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Heading } from '../../../kit/panel';
import { look } from '../../../kit/text';
import { RuleButton } from '../../../kit/window';
import { monthend_consume_sys } from './monthend_consume_sys';
import row from './monthend_consume_unit.prefab';
import { SpendersScene } from './spenders_scene';

/**
 * The view changes two edges set here: those of `ndPage` when it stands alone, and the top of
 * `ndBelow` when the scene is made lower. Their values must therefore keep fitting the constants
 * of the view.
 */
export default prefab(monthend_consume_sys, ui => (
  <node {...full}>
    <node node={ui.ndPage} width={720} top={0} bottom={0} centerX={0}>
      <node node={ui.ndAlone[0]} frame="panel-lacquer" left={0} right={0} top={-4} bottom={2} active={false} />
      <SpendersScene node={ui.ndScene} places={ui.places} top={12} centerX={0}>
        <TimeRibbon bind={ui.time} caption="剩余时间：" left={10} top={10} />
      </SpendersScene>
      <node node={ui.ndBelow} width={696} top={442} bottom={14} centerX={0}>
        <node frame="panel-lacquer" width={692} height={98} top={0} centerX={0}>
          <label {...look.onDark} left={30} top={18} string="我的排名" />
          <label bind={ui.lbOwnRank} {...look.accent} fontSize={30} left={30} top={48} />
          <label {...look.onDark} left={246} top={18} string="我的消费" />
          <label bind={ui.lbSpent} {...look.accent} fontSize={30} left={246} top={48} string="0" />
          <RoundIcon icon="icon-rank" text="排行" right={22} top={4} scale={0.9} click={ui.didClickRank} />
        </node>
        <node frame="panel-silk" left={0} right={0} top={110} bottom={0}>
          <Heading label={ui.lbHeading} top={18} />
          <List bind={ui.svPrizes} item={row} spacing={4} width={664} top={62} bottom={50} centerX={0} />
          <label bind={ui.lbHint} {...look.note} fontSize={22} bottom={14} centerX={0} />
        </node>
      </node>
      <node node={ui.ndAlone[1]} {...full} active={false}>
        <RuleButton right={22} top={56} click={ui.didClickRule} />
        <button frame="btn-close" right={-2} top={-30} quick click={ui.close} />
      </node>
    </node>
  </node>
));
