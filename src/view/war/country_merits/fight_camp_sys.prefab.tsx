import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { Burst } from '../../../kit/scenery/burst';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { fight_camp_sys } from './fight_camp_sys';

const LORDS = [
  { place: 0, x: -132, y: -252, size: 0.38 },
  { place: 2, x: 132, y: -252, size: 0.38 },
  { place: 1, x: 0, y: -274, size: 0.43 },
];

export default prefab(fight_camp_sys, ui => (
  <node {...full}>
    {set(ui.winMask, true)}
    {set(ui.switch, true)}
    <node node={ui.popupNode}>
      <Burst />
      <sprite bind={ui.spBanner} sizeMode="custom" width={600} height={860} />
      <label bind={ui.txtSeal} {...look.windowTitle} outline={null} y={254} fontSize={112} />
      <sprite bind={ui.spCapital} anchor={[0.5, 0]} y={-160} scale={1.5} />
      {LORDS.map(({ place, ...at }) => (
        <Figure sprite={ui.spLords[place]} {...at} mirrored={place === 2} after={0.3 * place} />
      ))}
      <node frame="title" width={320} y={-318}>
        <label bind={ui.txtCamp} y={4} {...look.windowTitle} />
      </node>
    </node>
    <label bind={ui.txtWords} y={-476} {...look.scene} fontSize={30} />
    <label bind={ui.txtUnderCloseTips} y={-530} {...look.scene} />
  </node>
));
