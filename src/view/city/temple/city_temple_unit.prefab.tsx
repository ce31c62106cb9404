import { type Label, prefab, ref, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Seal } from '../../../kit/offers/stamps';
import { ENOUGH, look } from '../../../kit/text';
import { price_tag } from '../../../kit/things/price_tag';
import { city_temple_unit } from './city_temple_unit';

export default prefab(city_temple_unit, ui => {
  const consume = ref<Label>();
  return (
    <node frame="row" width={696} height={119}>
      <node frame="prayer" left={12} centerY={4}>
        <label bind={ui.txtrankName} y={-4} align="center" {...look.heading} lineHeight={30} />
      </node>
      <label bind={ui.txtName} left={112} centerY={20} {...look.name} />
      <layout type="horizontal" align="center" left={112} centerY={-22}>
        <label bind={ui.txtAttrName} {...look.note} />
        <label bind={ui.txtAttr} {...look.value} color={ENOUGH} />
      </layout>
      <node node={ui.ndConsume} right={170} centerY={0} width={120} height={50}>
        {use(price_tag, { bind: ui.price, lbCount: consume })}
        <node frame="ico-blessing" left={0} centerY={0} width={44} height={44} />
        <label bind={consume} left={52} centerY={0} {...look.value} fontSize={26} />
      </node>
      <TextButton
        node={ui.ndBless}
        role="jade"
        text="祈福"
        width={142}
        height={82}
        right={14}
        centerY={2}
        click={ui.didClickBless}
      />
      <Seal node={ui.ndHighest} text="已至顶级" rotation={-8} right={40} centerY={0} active={false} />
    </node>
  );
});
