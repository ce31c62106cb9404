/*
 * Builds a walker with a shadow and a speech bubble, hidden until entity_cityPlayer shows it for
 * strollers with tips.
 */
import { prefab } from '../../engine';
import { Shadow } from '../shadow';
import { entity_cityPlayer } from './entity_cityPlayer';
import { TalkBubble } from './talk_bubble';

export default prefab(entity_cityPlayer, ui => (
  <node>
    <Shadow size={46} />
    <TalkBubble node={ui.ndTalk} label={ui.txtDes} y={128} active={false} />
  </node>
));
