import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { ENOUGH, look, SHORT } from '../../../kit/text';
import { Costs } from '../../../kit/things/costs';
import { Window } from '../../../kit/window';
import { card_uplv_sys } from './card_uplv_sys';
import { levelParts } from './level_parts';

export default prefab(card_uplv_sys, ui => {
  const parts = levelParts(ui.level);
  return (
    <Window view={ui} title="晋升">
      <FramedScene
        picture="scene/hall"
        width={692}
        height={588}
        top={14}
        centerX={0}
        front={
          <node frame="plate" width={270} centerX={0} bottom={-24}>
            <label bind={ui.lbName} y={2} {...look.scene} fontSize={32} />
          </node>
        }
      >
        <node frame="tablet" y={92} />
        <label
          bind={ui.lbTitle}
          y={92}
          width={330}
          height={76}
          align="center"
          overflow="shrink"
          {...look.heading}
          fontSize={58}
        />
      </FramedScene>
      <Panel top={642} width={704} height={500} grows={220}>
        {parts.script}
        <label node={parts.ndTop} {...look.heading} string="已满级" />
        <node node={parts.ndSteps} {...full}>
          <label left={44} top={56} {...look.body} string="成功率" />
          <ProgressBar bind={parts.rate} left={148} top={52} width={510} height={44} />
          <label left={44} top={132} {...look.body} string="失败损失" />
          <label bind={parts.lbLoss} left={162} top={131} {...look.value} fontSize={28} color={SHORT} />
          <label left={44} top={200} {...look.body} string="晋升后" />
          <label bind={parts.lbGains} left={162} top={200} {...look.value} color={ENOUGH} />
          <Costs bind={parts.cost} left={392} top={276} />
          <TextButton
            node={parts.ndUse}
            role="jade"
            text=""
            label={parts.lbPills}
            width={314}
            height={92}
            left={36}
            bottom={54}
          />
          <TextButton node={parts.ndLevelUp} text="晋升" loginTouch width={298} height={92} right={36} bottom={54} />
        </node>
      </Panel>
    </Window>
  );
});
