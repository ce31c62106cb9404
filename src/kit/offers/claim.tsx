/*
 * Makes a jade text button and puts claim_button on it, which dresses it red or jade again while
 * enabled.
 */
import { type NodeProps, use } from '../../engine';
import { type Click, TextButton } from '../button';
import { claim_button } from './claim_button';

interface ClaimButtonProps extends NodeProps {
  click: Click;
}

/** Takes the reward of a row. */
export const ClaimButton = (props: ClaimButtonProps) => (
  <TextButton text="领取" role="jade" {...props}>
    {use(claim_button)}
  </TextButton>
);
