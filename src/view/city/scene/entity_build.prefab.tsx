import { Block, prefab, Sprite, use } from '../../../engine';
import { look } from '../../../kit/text';
import { entity_build } from './entity_build';

export default prefab(entity_build, ui => (
  <node>
    <button click={ui.didClickBuild}>
      {use(Sprite, { bind: ui.spBuild })}
      <node node={ui.ndLock} frame="city-lock" />
      <label bind={ui.txtLockLv} y={29} {...look.accent} fontSize={22} />
      <layout type="horizontal" frame="city-plate-silk" y={-27} padLeft={20} padRight={20} padTop={3} padBottom={5}>
        {use(Block)}
        <label bind={ui.txtBuildName} {...look.value} color="#6b2f1e" fontSize={23} />
      </layout>
    </button>
  </node>
));
