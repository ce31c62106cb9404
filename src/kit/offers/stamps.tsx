import type { Label, NodeProps, Slot } from '../../engine';
import { look, SHORT } from '../text';

const WORDS = { ...look.buttonSilk, fontSize: 28, color: SHORT };
const PALE = '#ff9c8c';

interface StampProps extends NodeProps {
  /** 已领取, 已售罄, or a tick for a day that is done. */
  kind: 'got' | 'sold' | 'sign';
}

/** Lies over what is done with. */
export const Stamp = ({ kind, ...rest }: StampProps) => <node frame={`stamp-${kind}`} {...rest} />;

interface WordProps extends NodeProps {
  text?: string;
  label?: Slot<Label>;
}

interface SealProps extends WordProps {
  /** It lies on a dark board, not on silk. */
  onDark?: boolean;
}

/** Any short word in a red frame: 限购, 已申请. */
export const Seal = ({ text, label, onDark, ...rest }: SealProps) => (
  <layout frame="stamp-word" type="horizontal" padLeft={22} padRight={22} padTop={12} padBottom={13} {...rest}>
    <label bind={label} {...WORDS} {...(onDark && { color: PALE })} rotation={3} string={text} />
  </layout>
);

/** How much cheaper something is, on the corner of its picture. */
export const Discount = ({ text, label, ...rest }: WordProps) => (
  <node frame="stamp-off" {...rest}>
    <label bind={label} {...look.scene} fontSize={26} rotation={12} string={text} />
  </node>
);
