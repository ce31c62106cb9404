import { NetSprite } from '../../../core/pictures/netsprite';
import { prefab, use } from '../../../engine';
import { look } from '../../../kit/text';
import { Celebration } from './celebration';
import { main_newbuild_pop } from './main_newbuild_pop';

export default prefab(main_newbuild_pop, ui => (
  <Celebration
    view={ui}
    title="新建筑落成"
    icon={<node>{use(NetSprite, { bind: ui.spIcon, iconpath: 'art/citybuild/', sizeMode: 'raw' })}</node>}
  >
    <label bind={ui.txtText} {...look.scene} fontSize={26} />
  </Celebration>
));
