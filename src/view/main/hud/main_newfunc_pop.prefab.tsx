import { NetSprite } from '../../../core/pictures/netsprite';
import { prefab, use } from '../../../engine';
import { look } from '../../../kit/text';
import { Celebration } from './celebration';
import { main_newfunc_pop } from './main_newfunc_pop';

/** Of the gate's picture, over the middle of its way. */
const GATE = 72;

export default prefab(main_newfunc_pop, ui => (
  <Celebration
    view={ui}
    title="新功能开启"
    ground={<node frame="scene/opening-gate" y={GATE} />}
    titleY={192}
    nameY={-284}
    iconScale={2.1}
    icon={
      <node frame="btn-round">
        <node y={2} width={60} height={60}>
          {use(NetSprite, { bind: ui.spIcon, iconpath: 'art/buttonicon/', sizeMode: 'custom' })}
        </node>
      </node>
    }
  >
    <label bind={ui.txtText} {...look.scene} fontSize={26} />
  </Celebration>
));
