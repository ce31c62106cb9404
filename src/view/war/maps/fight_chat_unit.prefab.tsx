/*
 * Lays out one chat line: a rich text with a `RichTextEvents` on it, which the script reaches
 * through `ui.events`.
 */
import { RichTextEvents } from '../../../core/texts/rich_text_events';
import { prefab, use } from '../../../engine';
import { look } from '../../../kit/text';
import { fight_chat_unit } from './fight_chat_unit';

export default prefab(fight_chat_unit, ui => (
  <node width={580} height={33}>
    <rich bind={ui.rtLine} {...look.scene} left={0}>
      {use(RichTextEvents, { bind: ui.events })}
    </rich>
  </node>
));
