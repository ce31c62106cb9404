import { prefab, set } from '../../../engine';
import { Press, TextButton } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { DrawButtons } from '../../../kit/draws/buttons';
import { LIGHT } from '../../../kit/draws/ring';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { Panel } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { PageScene } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { MONTH_PAGE } from '../activities/activity_window';
import { act_revelry_draw_unit } from './act_revelry_draw_unit';

const CHOSEN = 122;
/** Of the others, from the middle of the page and from its top. */
const CLOUDS = [
  [-272, 286],
  [272, 286],
  [-272, 446],
  [272, 446],
];

export default prefab(act_revelry_draw_unit, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    <PageScene picture="scene/draw-heaven" sky={4} height={MONTH_PAGE}>
      <node frame="scene/cloud-stage" top={544} centerX={-6} />
      <node top={604} centerX={0}>
        <Figure sprite={ui.spHero} size={0.84} />
      </node>
      {CLOUDS.map(([x, top], place) => (
        <node width={96} height={96} centerX={x} top={top}>
          <node frame="cloud-seat" y={-62} />
          <ItemCell bind={ui.heads[place + 1]} size={96} />
        </node>
      ))}
      <node width={CHOSEN} height={CHOSEN} left={178} top={612}>
        <node frame="select" width={CHOSEN + LIGHT} height={CHOSEN + LIGHT} />
        <ItemCell bind={ui.heads[0]} size={CHOSEN} />
      </node>
      <TextButton role="silk" text="心仪武将" width={224} height={78} left={302} top={632} click={ui.onClickSelect} />
    </PageScene>
    <node width={720} centerX={0} top={0} bottom={0}>
      <TimeRibbon bind={ui.time} caption="剩余时间：" left={14} top={10} />
      <Panel height={321} bottom={12} centerX={0}>
        <ProgressBar bind={ui.bar} role="gold" width={350} height={36} left={24} top={26} />
        <rich bind={ui.rtSure} left={26} top={74} {...look.body} />
        <Press width={92} height={86} left={386} top={8} click={ui.onClickAward}>
          <sprite bind={ui.spChest} sizeMode="custom" frame="chest-gold" width={88} height={82} />
          <node node={ui.ndReady} frame="badge" width={28} height={28} right={0} top={0} active={false} />
        </Press>
        <TextButton
          role="silk"
          text="概率说明"
          width={188}
          height={72}
          right={18}
          top={15}
          click={ui.onClickProbabilityUp}
        />
        <DrawButtons bind={ui.buttons} caption="花费" draw={ui.didClickDraw} />
      </Panel>
    </node>
  </node>
));
