import { NetSprite } from '../../../core/pictures/netsprite';
import { prefab, use } from '../../../engine';
import { Celebration } from './celebration';
import { main_newfunc_pop } from './main_newfunc_pop';

export default prefab(main_newfunc_pop, ui => (
  <Celebration
    view={ui}
    title="新功能开启"
    iconScale={1.8}
    icon={
      <node frame="btn-round">
        <node y={2} width={60} height={60}>
          {use(NetSprite, { bind: ui.spIcon, iconpath: 'art/buttonicon/', sizeMode: 'custom' })}
        </node>
      </node>
    }
  />
));
