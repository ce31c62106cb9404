import type { VexaNumber } from '../../../core/texts/vexa_number';
import { type Label, prefab, type Slot, set, use } from '../../../engine';
import { Digits } from '../../../kit/digits';
import { fit_width } from '../../../kit/fit_width';
import { full } from '../../../kit/full';
import { CurrencyPill } from '../../../kit/gauge';
import { look } from '../../../kit/text';
import { main_top_sys } from './main_top_sys';

const GAIN = { ...look.accent, color: '#7dff6a' };

interface CounterProps {
  icon: string;
  count: Slot<VexaNumber>;
  gain: Slot<Label>;
  right: number;
}

/** A currency, and below it the place where gains fly up. */
const Counter = ({ icon, count, gain, right }: CounterProps) => (
  <CurrencyPill icon={icon} right={right} top={14}>
    <node x={51} y={-2}>
      {use(fit_width, { room: 76 })}
      <Digits bind={count} height={23} anchor={[1, 0.5]} />
    </node>
    <node x={34} y={-42}>
      <label bind={gain} anchor={[1, 0.5]} opacity={0} {...GAIN} />
    </node>
  </CurrencyPill>
);

export default prefab(main_top_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.normal, 1)}
    <button left={0} top={0} width={260} height={112} click={ui.didClickDetail}>
      <node frame="pill" left={80} top={14} width={180} height={44}>
        <label bind={ui.txtRoleName} left={31} right={8} centerY={-1} height={32} overflow="shrink" {...look.scene} />
      </node>
      <label
        bind={ui.txtRoleLv}
        left={114}
        top={53}
        width={132}
        height={32}
        overflow="shrink"
        {...look.scene}
        fontSize={20}
      />
      <node frame="cell-6" left={8} top={8} width={98} height={98}>
        <sprite bind={ui.spRoleHead} sizeMode="custom" width={77} height={77} />
      </node>
    </button>
    <node right={0} top={0} width={440} height={80}>
      <Counter icon="ico-ingot" count={ui.vexaDiamond} gain={ui.txtDiamond} right={298} />
      <Counter icon="ico-coin" count={ui.vexaCoin} gain={ui.txtCoin} right={151} />
      <Counter icon="ico-merit" count={ui.vexaHonour} gain={ui.txtHonour} right={4} />
      <button right={290} top={0} width={150} height={72} click={ui.didClickRecharge} />
    </node>
  </node>
));
