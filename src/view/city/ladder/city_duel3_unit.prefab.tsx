import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { city_duel3_unit } from './city_duel3_unit';

const stamp = { right: 34, centerY: 1 } as const;

export default prefab(city_duel3_unit, ui => (
  <button frame="row" width={696} height={112} zoom={1} click={ui.didClickDetail}>
    <node node={ui.ndMask} frame="row-off" {...full} active={false} />
    <ItemCell bind={ui.cell} size={94} left={10} centerY={1} click={ui.didClickDetail} />
    <label bind={ui.txtName} left={118} centerY={20} width={180} height={36} overflow="shrink" {...look.name} />
    <label bind={ui.txtLevel} left={118} centerY={-20} {...look.value} fontSize={23} />
    <sprite bind={ui.spBadge} frame="dan-1" sizeMode="custom" width={82} height={82} left={298} centerY={0} />
    <label bind={ui.txtTitle} left={386} centerY={20} {...look.heading} fontSize={26} />
    <label bind={ui.txtStars} left={448} centerY={20} {...look.value} fontSize={23} />
    <layout type="horizontal" spacingX={1} left={384} centerY={-18}>
      {[0, 1, 2, 3, 4].map(place => (
        <node node={ui.stars[place]} frame="ico-star" width={28} height={28} />
      ))}
    </layout>
    <TextButton
      node={ui.ndButton}
      text="挑战"
      role="jade"
      width={140}
      height={82}
      right={12}
      centerY={1}
      click={ui.didClickBattle}
    />
    <node node={ui.ndSucc} frame="stamp-won" {...stamp} active={false} />
    <node node={ui.ndFail} frame="stamp-lost" {...stamp} active={false} />
  </button>
));
