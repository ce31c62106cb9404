import { type Holder, type Label, type NodeProps, prefab, type Slot } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Panel } from '../../../kit/panel';
import { ENOUGH, look, SHORT } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { LowerBar, Window } from '../../../kit/window';
import { fight_protect_sys } from './fight_protect_sys';

interface BoxProps extends Pick<NodeProps, 'left' | 'right'>, Holder {
  heading?: string;
  headingLabel?: Slot<Label>;
  lines: Slot<Label>;
}

const Box = ({ heading, headingLabel, lines, children, ...place }: BoxProps) => (
  <node frame="panel-well" width={320} height={170} top={128} {...place}>
    <label bind={headingLabel} {...look.heading} fontSize={26} left={20} top={14} string={heading} />
    <label bind={lines} {...look.value} fontSize={26} color={ENOUGH} left={20} top={52} lineHeight={36} />
    {children}
  </node>
);

/** In a high window one sees so much more of the sky over the walls. */
const HALL = { width: 720, height: 700, sky: 300 };
const ACTION = { width: 154, height: 76, right: 12, bottom: 14 };
const BUTTON = { width: 194, height: 84 };

export default prefab(fight_protect_sys, ui => (
  <Window view={ui} title="" titleLabel={ui.txtTitle}>
    <node width={HALL.width} height={HALL.height} grows={HALL.sky} top={0} centerX={0} clips>
      <node frame="scene/seat" bottom={0} />
      <node frame="scene/seat-eaves" top={0} />
      <node frame="plate" width={342} height={66} top={79} centerX={0}>
        <label
          bind={ui.txtOwner}
          {...look.scene}
          fontSize={28}
          y={2}
          width={290}
          height={40}
          align="center"
          overflow="shrink"
        />
      </node>
      <node node={ui.ndTeams} bottom={0} centerX={0} />
    </node>
    <Panel top={710} height={338} width={692} centerX={0}>
      <node height={88} left={28} top={20}>
        <layout type="vertical" spacingY={8} left={0} centerY={0}>
          <label bind={ui.txtHeld} {...look.body} />
          <node node={ui.ndProtected} frame="panel-well" width={202} height={44}>
            <label bind={ui.txtProtected} {...look.value} color={SHORT} />
          </node>
        </layout>
      </node>
      <layout type="horizontal" align="center" spacingX={12} right={24} top={20}>
        <label bind={ui.txtReward} {...look.note} />
        <ItemRow bind={ui.rewards} size={88} />
      </layout>
      <Box headingLabel={ui.txtHeading} lines={ui.txtGains} left={20}>
        <TextButton node={ui.ndCourage} text="鼓舞" role="jade" {...ACTION} click={ui.didClickCourage} />
        <TextButton node={ui.ndClaim} text="领取" {...ACTION} active={false} click={ui.didClickClaim} />
        <TextButton
          node={ui.ndNothing}
          text="领取"
          role="off"
          interactable
          {...ACTION}
          active={false}
          click={ui.didClickClaim}
        />
      </Box>
      <Box heading="守城加成" lines={ui.txtWalls} right={20} />
    </Panel>
    <LowerBar>
      <TextButton text="战报" role="silk" {...BUTTON} left={14} centerY={0} click={ui.didClickLog} />
      <TextButton text="挑战" {...BUTTON} width={266} centerX={0} centerY={0} click={ui.didClickChallenge} />
      <TextButton text="布防" role="silk" {...BUTTON} right={14} centerY={0} click={ui.didClickOrder} />
    </LowerBar>
  </Window>
));
