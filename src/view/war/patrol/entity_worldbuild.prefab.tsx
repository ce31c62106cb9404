/*
 * Builds a building on the patrol map: a picture to click, a plate with its name and a badge over
 * the plate.
 */
import { prefab, Sprite, use } from '../../../engine';
import { Badge } from '../../../kit/badge';
import { look } from '../../../kit/text';
import { entity_worldbuild } from './entity_worldbuild';

/** From the lower edge of a picture to the foot of the building. */
const FOOT = 27;

/**
 * The picture stands on its lower edge, moved down by `FOOT`, so that the foot of the building and
 * not the edge of the picture lies at the node's origin.
 */
export default prefab(entity_worldbuild, ui => (
  <node>
    <button anchor={[0.5, 0]} y={-FOOT} click={ui.didClickBuild}>
      {use(Sprite, { bind: ui.spBuild })}
    </button>
    <layout type="horizontal" frame="city-plate-silk" y={-44} padLeft={20} padRight={20} padTop={3} padBottom={5}>
      <label bind={ui.txtName} {...look.value} color="#6b2f1e" fontSize={23} />
    </layout>
    <node y={-44} width={100} height={36}>
      <Badge id={0} bind={ui.redPoint} />
    </node>
  </node>
));
