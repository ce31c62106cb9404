import { type Button, type Label, ref, type Slot, type Source, use, type WidgetProps } from '../../engine';
import { look } from '../text';
import { check_box } from './check_box';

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
        <node frame="check" width={44} height={44}>
          <node node={tick} frame="check-on" width={44} height={44} active={false} />
        </node>
        <label bind={label} {...(onDark ? look.scene : look.value)} string={text} />
      </layout>
      {use(check_box, { bind, ndTick: tick, changed })}
    </button>
  );
};
