import { type Label, type Layout, ref, type Slot, use, type WidgetProps } from '../../engine';
import { ENOUGH, look } from '../text';
import { attribute_line, attribute_list } from './attribute_list';

const GAP = 8;
const JADE = { ...look.note, color: '#4a8a7a' };

/**
 * How each line looks: "plate" and "well" apart from the others, "rise" with an arrow, "plain" among many, "gain" for what is to come; in a "short" one
 * the value stands near the name. "text" and "total" have both together, whatever length the name has,
 * and so have "dark" and "risen" on lacquer.
 */
const LOOKS = {
  plate: { frame: 'attr', height: 48, margin: 16, name: look.note, value: look.value },
  well: { frame: 'panel-well', height: 46, margin: 20, name: look.note, value: { ...look.value, fontSize: 28 } },
  rise: { frame: 'attr-up', height: 46, margin: 16, name: JADE, value: { ...look.value, color: ENOUGH } },
  plain: { frame: undefined, height: 34, margin: 6, name: look.note, value: look.value },
  short: { frame: undefined, height: 34, margin: 6, name: look.note, value: look.value },
  gain: { frame: undefined, height: 34, margin: 6, name: look.note, value: { ...look.value, color: ENOUGH } },
  text: { frame: undefined, height: 36, margin: 6, name: look.note, value: look.value },
  dark: { frame: undefined, height: 36, margin: 6, name: look.onDark, value: look.scene },
  risen: { frame: undefined, height: 36, margin: 6, name: look.onDark, value: { ...look.scene, color: '#7dff6a' } },
  total: { frame: undefined, height: 36, margin: 6, name: look.note, value: { ...look.value, color: ENOUGH } },
  next: {
    frame: undefined,
    height: 34,
    margin: 6,
    name: JADE,
    value: { ...look.value, color: '#1c6f5c' },
  },
};
/** Looks whose value follows the name. */
const SHORT_LINES = ['short', 'next'];
/** Looks that are written without a gap. */
const WRITTEN = ['text', 'total', 'dark', 'risen'];

interface AttributesProps extends Omit<WidgetProps<Layout>, 'bind' | 'type'> {
  bind: Slot<attribute_list>;
  role?: keyof typeof LOOKS;
  columns?: number;
  width?: number;
  /** Where an arrow stands beside each line that rises, from its right end. */
  arrows?: number;
}

/** Names and values of attributes, on silk. The script gives them with `setAttributes`. */
export const Attributes = ({ bind, role = 'plate', columns = 2, width = 540, arrows, ...rest }: AttributesProps) => {
  const { frame, height, margin, name, value } = LOOKS[role];
  const isWritten = WRITTEN.includes(role);
  const left = isWritten ? margin : margin + 2.3 * name.fontSize;
  const place = { centerY: 0, ...(isWritten || SHORT_LINES.includes(role) ? { left } : { right: margin }) };
  const [line, arrow] = [ref(), ref()];
  const [lbName, lbValue, lbGain] = [ref<Label>(), ref<Label>(), ref<Label>()];
  return (
    <layout type="grid" width={width + 1} spacingX={GAP} spacingY={frame ? 6 : 0} {...rest}>
      {use(attribute_list, { bind, ndLine: line })}
      <node node={line} width={(width + GAP) / columns - GAP} height={height} frame={frame} active={false}>
        {use(attribute_line, { lbName, lbValue, lbGain, ndArrow: arrows === undefined ? undefined : arrow })}
        {!isWritten && <label bind={lbName} left={margin} centerY={0} {...name} />}
        <layout type="horizontal" align="center" spacingX={8} {...place}>
          {isWritten && <label bind={lbName} {...name} />}
          <label bind={lbValue} {...value} />
          <label bind={lbGain} {...look.value} color={ENOUGH} />
          {role === 'rise' && <node frame="ico-up" />}
        </layout>
        {arrows !== undefined && <node node={arrow} frame="ico-up" right={arrows} centerY={0} scale={0.8} />}
      </node>
    </layout>
  );
};
