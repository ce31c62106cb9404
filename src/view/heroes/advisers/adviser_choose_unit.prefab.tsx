import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { adviser_choose_unit } from './adviser_choose_unit';
import { AdviserScroll } from './scroll';

const LEFT = 122;

export default prefab(adviser_choose_unit, ui => (
  <node frame="row" width={540} height={144}>
    <AdviserScroll bind={ui.scroll} scale={0.6} x={-206} />
    <label bind={ui.lbSkills[0]} {...look.value} left={LEFT} top={16} />
    <label bind={ui.lbSkills[1]} {...look.value} left={LEFT + 130} top={16} />
    <label
      bind={ui.lbGains}
      {...look.note}
      fontSize={22}
      lineHeight={30}
      left={LEFT}
      top={58}
      width={256}
      height={64}
      overflow="clamp"
      valign="top"
    />
    <TextButton role="jade" text="选择" width={136} height={76} right={10} centerY={0} click={ui.didClickBtn} />
  </node>
));
