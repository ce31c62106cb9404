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
      <node frame="pill" left={106} top={16} width={160} height={40}>
        <label bind={ui.lbName} left={20} centerY={0} {...look.scene} />
      </node>
      <label bind={ui.lbLevel} left={126} top={62} {...look.accent} />
      <node frame="frame-hero" left={6} top={6}>
        <sprite bind={ui.spHead} sizeMode="custom" left={11} top={11} width={90} height={96} />
      </node>
      {ICONS.map((icon, i) => (
        <CurrencyPill icon={icon} amount={ui.lbAmounts[i]} left={282 + 146 * i} top={16} />
      ))}
    </node>
    <RoundIcon icon="ico-account" text="退出" right={12} bottom={60} click={ui.didClickLeave} />
  </node>
));
