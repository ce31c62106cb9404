import { prefab, use } from '../../../engine';
import { fit_width } from '../../../kit/fit_width';
import { look } from '../../../kit/text';
import { city_duel8_unit } from './city_duel8_unit';

const shrunk = { height: 36, overflow: 'shrink' } as const;

export default prefab(city_duel8_unit, ui => (
  <node frame="row" width={548} height={98}>
    <label bind={ui.txtRank} left={24} centerY={0} width={110} {...shrunk} {...look.heading} fontSize={26} />
    <node left={142} centerY={20}>
      {use(fit_width, { room: 160 })}
      <rich bind={ui.rtName} anchor={[0, 0.5]} {...look.name} />
    </node>
    <label bind={ui.txtLevel} left={142} centerY={-22} {...look.value} fontSize={23} />
    <label bind={ui.txtNowWin} left={320} centerY={0} width={110} {...shrunk} {...look.value} />
    <label bind={ui.txtTips} right={24} centerY={0} {...look.heading} />
  </node>
));
