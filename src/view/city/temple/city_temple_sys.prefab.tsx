import { prefab } from '../../../engine';
import { CurrencyPill } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { RuleButton, Window } from '../../../kit/window';
import { UpgradeFooter } from '../buildings/footer';
import { city_temple_sys } from './city_temple_sys';
import blessing from './city_temple_unit.prefab';

export default prefab(city_temple_sys, ui => (
  <Window view={ui} title="宗庙" corner={<RuleButton click={ui.didClickRule} />}>
    <node frame="scene/temple" width={688} height={340} top={12} centerX={0}>
      <Figure name="priest" size={0.4} x={216} y={-156} mirrored />
      <Figure name="lady-reader" size={0.355} x={-216} y={-156} after={0.7} />
      <node frame="censer" left={224} top={42} width={240} height={300} />
      <node frame="frame-scene" left={-4} right={-4} top={-4} bottom={-4} />
      <CurrencyPill icon="ico-support" amount={ui.txtSupport} left={26} top={8} width={190} />
      <CurrencyPill icon="ico-blessing" amount={ui.txtBless} right={10} top={8} width={190} />
    </node>
    <List bind={ui.vwTemple} item={blessing} spacing={6} width={696} top={366} bottom={200} centerX={0} />
    <UpgradeFooter ui={ui} />
  </Window>
));
