import type { NodeProps, Slot } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { ENOUGH, look, SHORT } from '../../../kit/text';
import { Costs } from '../../../kit/things/costs';
import type { level_panel } from '../level/level_panel';
import { levelParts } from '../level/level_parts';

interface LevelBoardProps extends Pick<NodeProps, 'bottom'> {
  bind: Slot<level_panel>;
}

/** The next level of the chosen hero, below the team. */
export const LevelBoard = ({ bind, bottom }: LevelBoardProps) => {
  const parts = levelParts(bind);
  return (
    <node frame="row" width={704} height={209} bottom={bottom}>
      {parts.script}
      <label node={parts.ndTop} {...look.heading} string="已满级" />
      <node node={parts.ndSteps} {...full}>
        <label left={20} top={20} {...look.note} string="成功率" />
        <ProgressBar bind={parts.rate} left={94} top={20} />
        <Costs bind={parts.cost} left={412} top={12} />
        <label left={20} top={57} {...look.note} string="失败损失" />
        <label bind={parts.lbLoss} left={122} top={57} {...look.value} color={SHORT} />
        <layout type="horizontal" align="center" spacingX={10} right={20} top={62}>
          <label {...look.note} fontSize={22} string="晋升后" />
          <label bind={parts.lbGains} {...look.value} fontSize={22} color={ENOUGH} />
        </layout>
        <TextButton
          node={parts.ndUse}
          role="jade"
          text=""
          label={parts.lbPills}
          width={330}
          height={80}
          left={16}
          bottom={14}
        />
        <TextButton
          node={parts.ndLevelUp}
          role="main"
          text="晋升"
          loginTouch
          width={318}
          height={94}
          right={14}
          bottom={10}
        />
      </node>
    </node>
  );
};
