import { type Label, type Layout, ref, type Slot, type Sprite, use, type WidgetProps } from '../../engine';
import { look } from '../text';
import { change_line, change_list } from './change_list';

interface ChangesProps extends Omit<WidgetProps<Layout>, 'bind' | 'type'> {
  bind: Slot<change_list>;
  width?: number;
}

/** Before and after, a line for each attribute, on silk. The script gives them with `setChanges`. */
export const Changes = ({ bind, width = 540, ...rest }: ChangesProps) => {
  const line = ref();
  const [plate, arrow] = [ref<Sprite>(), ref<Sprite>()];
  const [lbName, lbFrom, lbTo, lbBy] = [ref<Label>(), ref<Label>(), ref<Label>(), ref<Label>()];
  return (
    <layout type="vertical" spacingY={6} {...rest}>
      {use(change_list, { bind, ndLine: line })}
      <node node={line} width={width} height={50} active={false}>
        {use(change_line, { lbName, lbFrom, lbTo, lbBy, spPlate: plate, spArrow: arrow })}
        <sprite bind={plate} frame="attr" left={0} right={0} height={50} />
        <label bind={lbName} left={18} centerY={0} {...look.note} />
        <label bind={lbFrom} right={width * 0.64} centerY={0} {...look.note} />
        <node frame="ico-arrow" left={width * 0.39} centerY={0} scale={0.45} />
        <label bind={lbTo} right={width * 0.36} centerY={0} {...look.value} fontSize={28} />
        <sprite bind={arrow} frame="ico-up" left={width * 0.68} centerY={0} />
        <label bind={lbBy} right={18} centerY={0} {...look.value} />
      </node>
    </layout>
  );
};
