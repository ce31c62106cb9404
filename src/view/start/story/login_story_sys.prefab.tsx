import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Landscape, PassingLayer, Walker } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { login_story_sys } from './login_story_sys';

const MARCH = [-290, -130, 20, 180, 320];

const VERSE = { ...look.windowTitle, fontSize: 40, lineHeight: 52, spacing: 8 } as const;

export default prefab(login_story_sys, ui => (
  <node {...full}>
    <Landscape picture="journey/war-sky" grows>
      <PassingLayer frame="journey/war-peaks-far" top={700} seconds={90} />
      <PassingLayer frame="journey/war-peaks-near" top={800} seconds={50} />
      <PassingLayer frame="journey/war-grove" top={850} seconds={26} />
      <PassingLayer frame="journey/war-road" top={1070} seconds={26} />
      <node frame="journey/shade" y={-2} anchor={[0.5, 0]} width={720} height={232} />
      {MARCH.map((x, i) => (
        <Walker frame="journey/war-march" x={x} y={224 - (i % 2) * 14} scale={0.8} rate={5 + (i % 2)} />
      ))}
    </Landscape>
    <scroll bind={ui.scText} top={90} bottom={480} centerX={0} width={640}>
      <rich bind={ui.rtTxt} anchor={[0, 1]} {...VERSE} maxWidth={600} />
    </scroll>
    <TextButton role="silk" text="跳过" label={ui.txtJump} right={32} bottom={36} width={200} click={ui.didClickJump} />
  </node>
));
