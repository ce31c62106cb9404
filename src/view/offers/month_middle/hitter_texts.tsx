import type { Label, Slot, Sprite } from '../../../engine';
import { look } from '../../../kit/text';

interface HitterTextsProps {
  ui: Record<'lbRank' | 'lbName' | 'lbDamage' | 'lbShare', Slot<Label>> & { spMedal: Slot<Sprite> };
  /** The player's own, on gold. */
  own?: boolean;
}

/** The columns of a row about somebody who has hurt a tyrant. */
export const HitterTexts = ({ ui, own }: HitterTextsProps) => {
  const text = own ? look.value : look.scene;
  const rank = { width: 60, height: 36, align: 'center', overflow: 'shrink' } as const;
  return (
    <>
      <sprite bind={ui.spMedal} sizeMode="custom" left={18} centerY={0} width={34} height={40} />
      <label bind={ui.lbRank} {...text} {...rank} left={10} centerY={0} />
      <label bind={ui.lbName} {...text} left={86} centerY={0} width={290} height={36} overflow="shrink" />
      <label bind={ui.lbDamage} {...(own ? text : look.accent)} centerX={114} centerY={0} />
      <label bind={ui.lbShare} {...text} right={26} centerY={0} />
    </>
  );
};
