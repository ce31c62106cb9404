import { prefab, use } from '../../../engine';
import { fit_height } from '../../../kit/fit_height';
import { look } from '../../../kit/text';
import { city_log_unit } from './city_log_unit';

const WIDTH = 504;
const LINE = WIDTH - 6;
/** Between a line and the next one. */
const GAP = 34;

export default prefab(city_log_unit, ui => (
  <node width={WIDTH} height={130}>
    {use(fit_height, { text: ui.rtContent, margins: GAP })}
    <rich
      bind={ui.rtContent}
      {...look.scene}
      bold={false}
      fontSize={24}
      lineHeight={36}
      maxWidth={LINE}
      top={0}
      left={3}
    />
    <node frame="rule" left={0} right={0} bottom={6} height={20} />
  </node>
));
