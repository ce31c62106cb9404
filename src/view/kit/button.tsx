import type { Button, Label, Slot, WidgetProps } from '../../engine';
import { look } from './text';

interface TextButtonProps extends WidgetProps<Button> {
  text: string;
  /** Red is the one main action, "main" the same in large; jade is the second, silk a quiet one, off cannot be used. */
  role?: 'main' | 'red' | 'jade' | 'silk' | 'off';
  label?: Slot<Label>;
}

const LOOKS = {
  main: { frame: 'btn-red', width: 306, height: 106, text: look.buttonMain },
  red: { frame: 'btn-red', width: 240, height: 88, text: look.buttonRed },
  jade: { frame: 'btn-jade', width: 240, height: 88, text: look.buttonJade },
  silk: { frame: 'btn-silk', width: 240, height: 88, text: look.buttonSilk },
  off: { frame: 'btn-off', width: 240, height: 88, text: look.buttonOff },
};

/** A button with a word on it, which becomes smaller when it does not fit. */
export const TextButton = ({ text, role = 'red', label, children, ...rest }: TextButtonProps) => {
  const { text: style, ...body } = LOOKS[role];
  return (
    <button {...body} interactable={role !== 'off'} {...rest}>
      <label
        y={3}
        left={26}
        right={26}
        height={60}
        align="center"
        overflow="shrink"
        {...style}
        string={text}
        bind={label}
      />
      {children}
    </button>
  );
};

interface MiniButtonProps extends WidgetProps<Button> {
  text: string;
}

/** A small square button beside a number: + and − to count, a short word to jump. */
export const MiniButton = ({ text, ...rest }: MiniButtonProps) => {
  const isSign = text.length === 1;
  const sign = { font: 'body', fontSize: 52, bold: 900 } as const;
  return (
    <button frame="btn-mini" width={isSign ? 80 : 116} height={80} {...rest}>
      <label y={3} {...look.buttonSilk} {...(isSign ? sign : { fontSize: 28 })} string={text} />
    </button>
  );
};

interface RoundIconProps extends WidgetProps<Button> {
  icon: string;
  text: string;
}

/** The round icon of a function, over a scene, with its name on the lower rim. */
export const RoundIcon = ({ icon, text, children, ...rest }: RoundIconProps) => (
  <button frame="btn-round" {...rest}>
    <node frame={icon} y={6} width={56} height={56} />
    <label y={-42} {...look.scene} string={text} />
    {children}
  </button>
);
