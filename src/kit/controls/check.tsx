import {
  type Button,
  type Label,
  type Node,
  type NodeProps,
  ref,
  type Slot,
  type Source,
  use,
  type WidgetProps,
} from '../../engine';
import { look } from '../text';
import { check_box } from './check_box';

interface TickProps extends Omit<NodeProps, 'node' | 'frame' | 'width' | 'height'> {
  /** What is seen while it is chosen. */
  tick: Slot<Node>;
  size?: number;
}

/** Says which of several is chosen. */
export const Tick = ({ tick, size = 48, ...rest }: TickProps) => (
  <node frame="check" width={size} height={size} {...rest}>
    <node node={tick} frame="check-on" width={size} height={size} active={false} />
  </node>
);

interface CheckBoxProps extends Omit<WidgetProps<Button>, 'bind' | 'click'> {
  /** The script reads and sets `isOn`. */
  bind: Slot<check_box>;
  text: string;
  label?: Slot<Label>;
  changed?: Source<(on: boolean) => void>;
  /** It stands on lacquer, not on silk. */
  onDark?: boolean;
}

/** A box to tick, with what it stands for beside it. */
export const CheckBox = ({ bind, text, label, changed, onDark, ...rest }: CheckBoxProps) => {
  const tick = ref();
  return (
    <button height={72} quick {...rest}>
      <layout type="horizontal" align="center" spacingX={10}>
        <Tick tick={tick} size={44} />
        <label bind={label} {...(onDark ? look.scene : look.value)} string={text} />
      </layout>
      {use(check_box, { bind, ndTick: tick, changed })}
    </button>
  );
};
