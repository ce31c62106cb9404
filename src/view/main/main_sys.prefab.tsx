import { prefab, set } from '../../engine';
import { RoundIcon } from '../kit/button';
import { CurrencyPill } from '../kit/gauge';
import { look } from '../kit/text';
import { main_sys } from './main_sys';

const ICONS = ['ico-ingot', 'ico-coin', 'ico-merit'];

export default prefab(main_sys, ui => (
  <node left={0} right={0} top={0} bottom={0}>
    {set(ui.winFull, true)}
    <node top={0} centerX={0} width={720} height={112}>
      <node frame="pill" left={100} top={16} width={160} height={40}>
        <label bind={ui.lbName} left={18} centerY={0} {...look.scene} />
      </node>
      <label bind={ui.lbLevel} left={118} top={62} {...look.accent} />
      <node frame="frame-hero" left={8} top={8}>
        <sprite bind={ui.spHead} />
      </node>
      {ICONS.map((icon, i) => (
        <CurrencyPill icon={icon} amount={ui.lbAmounts[i]} left={282 + 146 * i} top={16} />
      ))}
    </node>
    <RoundIcon icon="ico-account" text="退出" right={12} bottom={60} click={ui.didClickLeave} />
  </node>
));
