import { prefab } from '../../../engine';
import { CurrencyPill } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { RuleButton, Window } from '../../../kit/window';
import { UpgradeFooter } from '../buildings/footer';
import { city_temple_sys } from './city_temple_sys';
import blessing from './city_temple_unit.prefab';

export default prefab(city_temple_sys, ui => (
  <Window view={ui} title="宗庙" corner={<RuleButton click={ui.didClickRule} />}>
    <FramedScene
      picture="scene/temple"
      width={688}
      height={312}
      top={12}
      centerX={0}
      front={
        <>
          <CurrencyPill icon="ico-support" amount={ui.txtSupport} left={26} top={8} width={190} />
          <CurrencyPill icon="ico-blessing" amount={ui.txtBless} right={10} top={8} width={190} />
        </>
      }
    >
      <Figure name="priest" size={0.4} x={216} y={-142} mirrored />
      <Figure name="lady-reader" size={0.355} x={-216} y={-142} after={0.7} />
      <node frame="censer" y={-8} width={240} height={300} />
    </FramedScene>
    <List bind={ui.vwTemple} item={blessing} spacing={4} width={696} top={338} bottom={200} centerX={0} />
    <UpgradeFooter ui={ui} />
  </Window>
));
