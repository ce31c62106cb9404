import { type Label, type NodeProps, ref, type Slot, type Sprite, use } from '../../engine';
import { type Click, TextButton } from '../button';
import { full } from '../full';
import { look, SHORT } from '../text';
import { gift_count } from './gift_count';
import { mail_row } from './mail_row';

interface MailRowProps extends NodeProps {
  bind: Slot<mail_row>;
  /** Takes the gifts. */
  claim: Click;
  /** Opens the letter. */
  read: Click;
}

const LEFT = 120;
const button = { right: 12, centerY: 1, width: 138, height: 76, active: false };

/** A letter: unread, with gifts, or done with. The script gives it with `setMail`. */
export const MailRow = ({ bind, claim, read, ...rest }: MailRowProps) => {
  const [frame, letter, icon] = [ref<Sprite>(), ref<Sprite>(), ref<Sprite>()];
  const [title, time, from, count] = [ref<Label>(), ref<Label>(), ref<Label>(), ref<Label>()];
  const [texts, gift, claimButton, readButton] = [ref(), ref(), ref(), ref()];
  return (
    <node width={644} height={124} {...rest}>
      {use(mail_row, {
        bind,
        spFrame: frame,
        spLetter: letter,
        ndTexts: texts,
        lbTitle: title,
        lbTime: time,
        lbFrom: from,
        ndGift: gift,
        ndClaim: claimButton,
        ndRead: readButton,
      })}
      <sprite bind={frame} frame="row" {...full} />
      <node node={texts} {...full}>
        <sprite bind={letter} frame="mail-letter" left={10} centerY={0} width={94} height={94} />
        <label bind={title} left={LEFT} top={12} width={370} height={36} overflow="shrink" {...look.name} />
        <label bind={time} left={LEFT} centerY={-3} {...look.note} fontSize={22} />
        <label bind={from} left={LEFT} bottom={10} {...look.value} fontSize={22} color={SHORT} />
        <layout type="horizontal" align="center" spacingX={14} left={LEFT} bottom={6}>
          <layout node={gift} type="horizontal" align="center" spacingX={4} active={false}>
            {use(gift_count, { spIcon: icon, lbCount: count })}
            <sprite bind={icon} sizeMode="custom" width={36} height={36} />
            <label bind={count} {...look.value} fontSize={22} />
          </layout>
        </layout>
      </node>
      <TextButton text="领取" role="jade" node={claimButton} click={claim} {...button} />
      <TextButton text="查看" role="silk" node={readButton} click={read} {...button} />
    </node>
  );
};
