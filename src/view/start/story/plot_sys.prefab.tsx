import { Move } from '../../../core/actions/move';
import { prefab, ref, type Sprite, set, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Plate } from '../../../kit/panel';
import { look } from '../../../kit/text';
import { plot_sys } from './plot_sys';
import { talkers } from './talkers';

const PANEL = { height: 210, bottom: 40 };
/** Where the talkers are cut off, behind the panel. */
const WAIST = PANEL.bottom + PANEL.height - 8;

const left = ref<Sprite>();
const right = ref<Sprite>();
const plate = ref();

export default prefab(plot_sys, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    <button {...full} zoom={1} quick click={ui.didSpeedUpBtn} />
    <node bottom={0} centerX={0} width={720} anchor={[0.5, 0]}>
      {use(talkers, { bind: ui.talkers, ndName: plate, spTalkers: [left, right] })}
      <node x={-170} y={WAIST}>
        <sprite bind={left} anchor={[0.5, 0]} sizeMode="raw" />
      </node>
      <node x={170} y={WAIST} scale={[-1, 1]}>
        <sprite bind={right} anchor={[0.5, 0]} sizeMode="raw" />
      </node>
    </node>
    <node frame="panel-silk" left={12} right={12} {...PANEL} />
    <node bottom={0} centerX={0} width={720} anchor={[0.5, 0]}>
      <node width={696} {...PANEL}>
        <scroll bind={ui.vwTxt} swallow={false} left={44} right={44} top={52} bottom={28}>
          <rich
            bind={ui.downPlotTxt}
            x={-304}
            anchor={[0, 1]}
            {...look.body}
            fontSize={30}
            lineHeight={46}
            maxWidth={600}
          />
        </scroll>
        <button node={ui.ndContinue} right={20} bottom={10} width={72} height={72} quick click={ui.didClickNext}>
          <node frame="ico-arrow" rotation={90}>
            <Move length={10} time={1} forever />
          </node>
        </button>
      </node>
      <Plate
        label={ui.downPlotName}
        fontSize={32}
        node={plate}
        x={190}
        y={PANEL.bottom + PANEL.height}
        width={270}
        height={76}
      />
    </node>
    <TextButton role="silk" text="跳过" right={24} top={24} width={180} click={ui.didSkipBtn} />
  </node>
));
