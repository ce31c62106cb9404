import { VexaButton } from '../core/buttons/vexa_button';
import { Block, type Button, type Holder, type Label, type Slot, use, type WidgetProps } from '../engine';
import { look } from './text';

/** Any of these makes a button one that asks before it acts. */
const ASKING = ['btnId', 'openUi', 'loginTouch'] as const;

type Asking = (typeof ASKING)[number];
type AskingProps = {
  [K in Asking]: WidgetProps<VexaButton> & Required<Pick<WidgetProps<VexaButton>, K>>;
}[Asking];

/** What a button does when it is tapped. */
export type Click = WidgetProps<Button>['click'];

type PressProps = WidgetProps<Button> | AskingProps;

/**
 * A button without a look of its own; all others are made of it, and take the same options.
 *
 *     btnId={BUTTON.tea}       belongs to a function: refuses with the reason while that is closed, opens its view
 *     btnId={…} click={…}      the same, but acts by itself
 *     openUi={VIEW.tea}        opens a view, with `initData` as its open data
 *     quick                    for taps in quick succession: any other button rests a moment after each
 *     loginTouch               repeats while the finger stays down
 */
export const Press = (props: PressProps & Holder) => {
  const asks = ASKING.some(name => (props as AskingProps)[name] !== undefined);
  const asking = asks && { as: VexaButton, openTips: true, goToBtnIdView: !props.click, clickDelay: 0 };
  return <button {...asking} {...(props as WidgetProps<Button>)} />;
};

/** For a round button of this size that can be tapped on at a line of text below it, too. */
export const withLine = (size: number, line: number) =>
  ({ width: size, height: size + line, anchor: [0.5, 1 - size / 2 / (size + line)] }) as const;

type TextButtonProps = PressProps &
  Holder & {
    text: string;
    /** Red is the one main action, "main" the same in large; jade is the second, silk a quiet one, off cannot be used. */
    role?: 'main' | 'red' | 'jade' | 'silk' | 'off';
    label?: Slot<Label>;
  };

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
    <Press {...body} interactable={role !== 'off'} {...rest}>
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
    </Press>
  );
};

type MiniButtonProps = PressProps & { text: string };

/** A small square button beside a number: + and − to count, a short word to jump. */
export const MiniButton = ({ text, ...rest }: MiniButtonProps) => {
  const isSign = text.length === 1;
  const sign = { font: 'body', fontSize: 52, bold: 900 } as const;
  return (
    <Press frame="btn-mini" width={isSign ? 80 : 116} height={80} quick {...rest}>
      <label y={3} {...look.buttonSilk} {...(isSign ? sign : { fontSize: 28 })} string={text} />
    </Press>
  );
};

/** Adds to the number beside it. Its touch area is larger than what is seen of it. */
export const PlusButton = (props: PressProps) => (
  <Press width={72} height={72} {...props}>
    <node frame="btn-mini" width={56} height={56}>
      <label y={2} {...look.buttonSilk} font="body" bold={900} fontSize={40} string="+" />
    </node>
  </Press>
);

type ArrowButtonProps = Omit<WidgetProps<Button>, 'width' | 'height'> & Holder & { step: number };

/** Leads one step on, to the right, or back, to the left, with `step={-1}`. */
export const ArrowButton = ({ step, children, ...rest }: ArrowButtonProps) => (
  <button frame="btn-round" width={80} height={80} quick {...rest}>
    <node frame="ico-arrow" x={3 * step} y={3} scale={[0.8 * step, 0.8]} />
    {children}
  </button>
);

type RoundIconProps = PressProps & Holder & { icon: string; text: string };

/** The round icon of a function, over a scene, with its name on the lower rim, which can be tapped as well. */
export const RoundIcon = ({ icon, text, children, ...rest }: RoundIconProps) => (
  <Press frame="btn-round" {...rest}>
    <node frame={icon} y={6} width={56} height={56} />
    <label y={-42} {...look.scene} string={text}>
      {use(Block)}
    </label>
    {children}
  </Press>
);
