import { type Label, type NodeProps, ref, use } from '../../engine';
import { type Click, TextButton } from '../button';
import { claim_button } from './claim_button';

interface ClaimButtonProps extends NodeProps {
  click: Click;
}

/** Takes the reward of a row. */
export const ClaimButton = (props: ClaimButtonProps) => {
  const text = ref<Label>();
  return (
    <TextButton text="领取" role="jade" label={text} {...props}>
      {use(claim_button, { lbText: text })}
    </TextButton>
  );
};
