import { type Label, prefab, ref, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { ProgressBar } from '../../../kit/gauge';
import { Panel } from '../../../kit/panel';
import type { progress_bar } from '../../../kit/progress_bar';
import { ENOUGH, look, SHORT } from '../../../kit/text';
import type { cost_line } from '../../../kit/things/cost_line';
import { Costs } from '../../../kit/things/costs';
import { Window } from '../../../kit/window';
import { card_uplv_sys } from './card_uplv_sys';
import { level_panel } from './level_panel';

const [rate, cost] = [ref<progress_bar>(), ref<cost_line>()];
const [loss, gains, pills] = [ref<Label>(), ref<Label>(), ref<Label>()];
const [steps, useButton, levelUp] = [ref(), ref(), ref()];

export default prefab(card_uplv_sys, ui => (
  <Window view={ui} title="晋升">
    <node left={8} top={8} width={704} height={600}>
      <node frame="scene/hall" left={6} top={6} />
      <node frame="frame-scene" left={0} right={0} top={0} bottom={0} />
      <node frame="tablet" centerX={0} top={110} />
      <label
        bind={ui.lbTitle}
        centerX={0}
        top={170}
        width={330}
        height={76}
        align="center"
        overflow="shrink"
        {...look.heading}
        fontSize={58}
      />
      <node frame="plate" width={270} centerX={0} bottom={-24}>
        <label bind={ui.lbName} y={2} {...look.scene} fontSize={32} />
      </node>
    </node>
    <Panel top={642} width={704} height={408}>
      {use(level_panel, {
        bind: ui.level,
        rate,
        cost,
        lbLoss: loss,
        lbGains: gains,
        lbPills: pills,
        ndSteps: steps,
        ndUse: useButton,
        ndLevelUp: levelUp,
      })}
      <node node={steps} left={0} right={0} top={0} bottom={0}>
        <label left={44} top={44} {...look.body} string="成功率" />
        <ProgressBar bind={rate} left={148} top={40} width={510} height={44} />
        <label left={44} top={104} {...look.body} string="失败损失" />
        <label bind={loss} left={162} top={103} {...look.value} fontSize={28} color={SHORT} />
        <label left={44} top={156} {...look.body} string="晋升后" />
        <label bind={gains} left={162} top={156} {...look.value} color={ENOUGH} />
        <Costs bind={cost} left={392} top={204} />
        <TextButton node={useButton} role="jade" text="" label={pills} width={314} height={92} left={36} bottom={54} />
        <TextButton node={levelUp} text="晋升" width={298} height={92} right={36} bottom={54} />
      </node>
    </Panel>
  </Window>
));
