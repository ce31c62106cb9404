import { type Label, type NodeProps, ref, type Slot, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { ProgressBar } from '../../../kit/gauge';
import { Panel } from '../../../kit/panel';
import type { progress_bar } from '../../../kit/progress_bar';
import { ENOUGH, look, SHORT } from '../../../kit/text';
import type { cost_line } from '../../../kit/things/cost_line';
import { Costs } from '../../../kit/things/costs';
import { level_panel } from '../level/level_panel';

interface LevelBoardProps extends Pick<NodeProps, 'bottom'> {
  bind: Slot<level_panel>;
}

/** Prices on the team's page are written out up to here. */
const SHORT_FROM = 100_000;

/** The next level of the chosen hero, below the team. */
export const LevelBoard = ({ bind, bottom }: LevelBoardProps) => {
  const [rate, cost] = [ref<progress_bar>(), ref<cost_line>()];
  const [loss, gains, pills] = [ref<Label>(), ref<Label>(), ref<Label>()];
  const [steps, useButton, levelUp] = [ref(), ref(), ref()];
  return (
    <Panel width={704} height={209} bottom={bottom}>
      {use(level_panel, {
        bind,
        rate,
        cost,
        lbLoss: loss,
        lbGains: gains,
        lbPills: pills,
        ndSteps: steps,
        ndUse: useButton,
        ndLevelUp: levelUp,
        shortFrom: SHORT_FROM,
      })}
      <node node={steps} left={0} right={0} top={0} bottom={0}>
        <label left={20} top={20} {...look.note} string="成功率" />
        <ProgressBar bind={rate} left={94} top={20} />
        <Costs bind={cost} left={412} top={12} />
        <label left={20} top={57} {...look.note} string="失败损失" />
        <label bind={loss} left={122} top={57} {...look.value} color={SHORT} />
        <layout type="horizontal" align="center" spacingX={10} right={20} top={62}>
          <label {...look.note} fontSize={22} string="晋升后" />
          <label bind={gains} {...look.value} fontSize={22} color={ENOUGH} />
        </layout>
        <TextButton node={useButton} role="jade" text="" label={pills} width={330} height={80} left={16} bottom={14} />
        <TextButton node={levelUp} role="main" text="晋升" width={318} right={14} bottom={6} />
      </node>
    </Panel>
  );
};
