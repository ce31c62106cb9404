import { prefab } from '../../engine';
import { look } from '../../kit/text';
import { Shadow } from '../shadow';
import { entity_cityPlayer } from './entity_cityPlayer';

export default prefab(entity_cityPlayer, ui => (
  <node>
    <Shadow size={46} />
    <node node={ui.ndTalk} y={128} active={false}>
      <layout type="horizontal" align="center" frame="city-talk" padLeft={20} padRight={20} padTop={4} padBottom={8}>
        <label bind={ui.txtDes} {...look.value} fontSize={22} />
      </layout>
      <node frame="city-talk-tail" y={-24} />
    </node>
  </node>
));
