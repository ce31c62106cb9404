import { prefab } from '../../../engine';
import { ProgressBar } from '../../../kit/gauge';
import { look } from '../../../kit/text';
import { legion_minlog_unit } from './legion_minlog_unit';

const SIDES = ['left', 'right'] as const;

export default prefab(legion_minlog_unit, ui => (
  <node frame="duel-row" width={548} height={152}>
    <node frame="pill" width={212} height={36} top={4} centerX={0}>
      <label bind={ui.txtTime} {...look.scene} fontSize={22} />
    </node>
    {SIDES.map((side, i) => (
      <>
        <sprite
          bind={ui.spMarks[i]}
          frame="mark-won"
          sizeMode="custom"
          width={60}
          height={60}
          {...{ [side]: 18 }}
          y={0}
        />
        <rich bind={ui.rtNames[i]} {...{ [side]: 90 }} top={52} {...look.scene} fontSize={22} />
        <ProgressBar bind={ui.bars[i]} role={i ? 'red' : 'jade'} width={158} height={32} {...{ [side]: 88 }} top={88} />
      </>
    ))}
  </node>
));
