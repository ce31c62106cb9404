import type { Label, Slot } from '../../../engine';
import { CurrencyPill } from '../../../kit/gauge';
import { look } from '../../../kit/text';

interface HintBarProps {
  hint: Slot<Label>;
  owned: Slot<Label>;
}

/** What a page of the legion is for, and what the player can spend there. */
export const HintBar = ({ hint, owned }: HintBarProps) => (
  <>
    <label bind={hint} top={26} centerX={0} width={640} height={36} align="center" overflow="shrink" {...look.scene} />
    <CurrencyPill icon="itemicon/contribution" amount={owned} width={210} left={44} top={72} />
  </>
);
