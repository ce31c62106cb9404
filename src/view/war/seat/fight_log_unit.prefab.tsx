import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { fight_log_unit } from './fight_log_unit';
import { HeadCell } from './head_cell';

const MARK = { sizeMode: 'custom', width: 80, height: 60, top: 48 } as const;
const NAME = { ...look.value, fontSize: 22, bottom: 8, width: 170, height: 30, overflow: 'shrink' } as const;

export default prefab(fight_log_unit, ui => (
  <node width={672} height={150}>
    <sprite bind={ui.spRow} frame="row" type="sliced" sizeMode="custom" {...full} />
    <label bind={ui.txtOutcome} {...look.heading} fontSize={26} x={-73} top={12} />
    <HeadCell bind={ui.heads[0]} size={92} left={12} top={12} />
    <sprite bind={ui.spMarks[0]} {...MARK} left={120} />
    <node frame="war-clash" width={66} height={66} left={230} top={46} />
    <sprite bind={ui.spMarks[1]} {...MARK} left={326} />
    <HeadCell bind={ui.heads[1]} size={92} quality={4} left={430} top={12} />
    <label bind={ui.txtNames[0]} {...NAME} left={14} />
    <label bind={ui.txtNames[1]} {...NAME} align="right" left={350} />
    <TextButton text="详情" role="jade" width={128} height={72} right={10} centerY={0} click={ui.didClickDetail} />
  </node>
));
