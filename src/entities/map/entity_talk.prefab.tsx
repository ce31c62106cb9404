/*
 * Builds a lone speech bubble and hands its label to entity_talk as txtDes.
 */
import { prefab } from '../../engine';
import { entity_talk } from './entity_talk';
import { TalkBubble } from './talk_bubble';

export default prefab(entity_talk, ui => <TalkBubble label={ui.txtDes} />);
