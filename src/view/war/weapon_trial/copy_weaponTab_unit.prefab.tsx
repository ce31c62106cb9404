import { prefab } from '../../../engine';
import { TabButton } from '../../common/pages/tab_button';
import { copy_weaponTab_unit } from './copy_weaponTab_unit';

export default prefab(copy_weaponTab_unit, ui => (
  <TabButton ui={ui} kind="group" width={172} height={112} click={ui.didClickThisBtn}>
    <sprite bind={ui.spWeapon} sizeMode="custom" y={16} width={66} height={66} />
    <node node={ui.ndLock} frame="city-lock" x={56} y={10} width={34} height={34} />
  </TabButton>
));
