import type { Button, Label, NodeProps, Slot, Source } from '../../engine';
import { look } from './text';

type Click = Source<(...args: never[]) => unknown>;

interface Clickable extends NodeProps {
  click: Click;
  /** Handed to the handler as its second argument. */
  data?: unknown;
  bind?: Slot<Button>;
}

interface TextButtonProps extends Clickable {
  text: string;
  /** Red is the one main action of a screen, jade the second, silk a quiet one, off cannot be used. */
  role?: 'red' | 'jade' | 'silk' | 'off';
  label?: Slot<Label>;
}

const LOOKS = { red: look.buttonRed, jade: look.buttonJade, silk: look.buttonSilk, off: look.buttonOff };

/** A button with a word on it. */
export const TextButton = ({ text, role = 'red', label, click, children, ...rest }: TextButtonProps) => (
  <button frame={`btn-${role}`} width={240} height={88} click={click as never} {...rest}>
    <label y={3} {...LOOKS[role]} string={text} bind={label} />
    {children}
  </button>
);

interface RoundButtonProps extends Clickable {
  icon: string;
  text: string;
}

/** A round button over a scene, with its name on the lower rim. */
export const RoundButton = ({ icon, text, click, children, ...rest }: RoundButtonProps) => (
  <button frame="btn-round" width={88} height={88} click={click as never} {...rest}>
    <sprite frame={icon} y={4} width={56} height={56} />
    <label y={-42} {...look.scene} string={text} />
    {children}
  </button>
);
