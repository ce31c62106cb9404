/*
 * Draws a mail in two shapes on the same spot: a closed row, and an open letter that starts
 * hidden. The row and the strip along the top of the letter both call `didClickTurn`, so the same
 * tap opens and closes. Gifts and the button share the foot of the letter.
 */
import { RichTextEvents } from '../../../core/texts/rich_text_events';
import { prefab, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { MailRow } from '../../../kit/people/mail';
import { look, SHORT } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { common_email_unit } from './common_email_unit';

/**
 * The letter is as wide as the list of mails; the row is 8 narrower.
 */
const [ROW, LETTER] = [644, 652];
/**
 * Leaves 652 - 2 * 54 = 544 for the text.
 */
const MARGIN = 54;
/**
 * Four gifts with three gaps take 4 * 88 + 3 * 8 = 376; more have to be scrolled.
 */
const CELL = 88;
const GAP = 8;
/**
 * Starts at 652 - 52 - 156 = 444, while the gifts end at 54 + 376 = 430, so 14 remain between
 * them.
 */
const button = { right: MARGIN - 2, bottom: 74, width: 156, height: 88 };

export default prefab(common_email_unit, ui => (
  <node width={LETTER} height={124}>
    <button node={ui.ndRow} width={ROW} height={124} top={0} zoom={1} click={ui.didClickTurn}>
      <MailRow bind={ui.row} claim={ui.didClickSendBtn} read={ui.didClickTurn} />
    </button>
    <node node={ui.ndLetter} frame="letter" width={LETTER} height={344} top={0} active={false}>
      <button left={0} right={0} top={0} height={110} zoom={1} click={ui.didClickTurn} />
      <label
        bind={ui.lbTitle}
        {...look.heading}
        fontSize={34}
        left={MARGIN}
        top={50}
        width={268}
        height={46}
        overflow="shrink"
      />
      <label bind={ui.lbTime} {...look.note} fontSize={22} right={MARGIN} top={62} />
      <fill left={MARGIN} right={MARGIN} top={102} height={2} color="#c99a55" opacity={170} />
      <rich bind={ui.rtText} {...look.body} lineHeight={40} left={MARGIN} top={118} maxWidth={LETTER - 2 * MARGIN}>
        {use(RichTextEvents)}
      </rich>
      <label bind={ui.lbFrom} {...look.value} color={SHORT} left={MARGIN} bottom={102} />
      <scroll vertical={false} horizontal left={MARGIN} bottom={74} width={4 * CELL + 3 * GAP} height={CELL}>
        <ItemRow bind={ui.gifts} size={CELL} spacingX={GAP} anchor={[0, 0.5]} />
      </scroll>
      <TextButton text="" node={ui.ndLeave} label={ui.lbLeave} {...button} click={ui.didClickLeave} />
    </node>
  </node>
));
