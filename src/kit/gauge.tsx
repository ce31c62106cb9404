import { type Holder, type Label, type NodeProps, ref, type Slot, use } from '../engine';
import type { Click } from './button';
import { type BarRole, progress_bar } from './progress_bar';
import { look } from './text';

interface ProgressBarProps extends NodeProps, Holder {
  bind: Slot<progress_bar>;
  role?: BarRole;
}

/** How far something has come, with a text on it. The script gives both with `setProgress`. */
export const ProgressBar = ({ bind, role = 'jade', height = 28, children, ...rest }: ProgressBarProps) => {
  const fill = ref();
  const text = ref<Label>();
  return (
    <node frame="bar" width={250} height={height} {...rest}>
      {use(progress_bar, { bind, ndFill: fill, lbText: text })}
      <node node={fill} frame={`bar-${role}`} left={4} height={height - 8} active={false} />
      <label bind={text} y={1} {...look.scene} fontSize={height > 40 ? 28 : 22} />
      {children}
    </node>
  );
};

interface CurrencyPillProps extends NodeProps, Holder {
  /** From the atlas, or "itemicon/…" for the icon of any item. */
  icon: string;
  /** The number, unless it stands among the children. */
  amount?: Slot<Label>;
  /** Shows a plus, and leads to where more is to be had. */
  add?: Click;
}

/** How much the player has of a currency. The icon juts out at the left end. */
export const CurrencyPill = ({ icon, amount, add, children, ...rest }: CurrencyPillProps) => (
  <node frame="pill" width={add ? 150 : 128} height={44} {...rest}>
    <node frame={icon} left={-16} centerY={1} width={51} height={51} />
    {amount && (
      <label
        bind={amount}
        left={37}
        right={add ? 34 : 14}
        centerY={-1}
        height={32}
        align="right"
        overflow="shrink"
        {...look.scene}
      />
    )}
    {add && (
      <button left={0} right={0} centerY={0} height={72} click={add}>
        <label right={12} centerY={1} {...look.accent} fontSize={30} string="+" />
      </button>
    )}
    {children}
  </node>
);
