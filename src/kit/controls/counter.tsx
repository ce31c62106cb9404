import {
  type Button,
  type Edit,
  type NodeProps,
  ref,
  type Slot,
  type Source,
  use,
  type WidgetProps,
} from '../../engine';
import { MiniButton } from '../button';
import { Field } from '../field';
import { count_picker } from './count_picker';

type ButtonProps = WidgetProps<Button>;

interface CountRowProps extends NodeProps {
  field: Slot<Edit>;
  less: ButtonProps;
  more: ButtonProps;
  /** To the ends; without them the others are larger. */
  least?: ButtonProps;
  most?: ButtonProps;
}

/** A number to type between buttons, for scripts that count themselves: each gets its button's options. */
export const CountRow = ({ field, less, more, least, most, ...rest }: CountRowProps) => {
  const width = least || most ? 80 : 92;
  return (
    <layout type="horizontal" align="center" spacingX={10} {...rest}>
      {least && <MiniButton text="最小" width={86} {...least} />}
      <MiniButton text="−" width={width} {...less} />
      <Field
        bind={field}
        width={least || most ? 168 : 228}
        height={72}
        fontSize={42}
        margin={12}
        maxLength={6}
        align="center"
        bold
        keys="numeric"
      />
      <MiniButton text="+" width={width} {...more} />
      {most && <MiniButton text="最大" width={86} {...most} />}
    </layout>
  );
};

interface CounterProps extends NodeProps {
  /** The script gives the number and its limits with `setCount`, and reads `count`. */
  bind: Slot<count_picker>;
  changed?: Source<(count: number) => void>;
}

/** A number for the player to choose. */
export const Counter = ({ bind, changed, ...rest }: CounterProps) => {
  const field = ref<Edit>();
  const [least, less, more, most] = [ref(), ref(), ref(), ref()];
  return (
    <node width={540} height={80} {...rest}>
      {use(count_picker, { bind, changed, field, ndLeast: least, ndLess: less, ndMore: more, ndMost: most })}
      <CountRow
        field={field}
        least={{ node: least }}
        less={{ node: less }}
        more={{ node: more }}
        most={{ node: most }}
      />
    </node>
  );
};
