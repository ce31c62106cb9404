import {
  Button,
  type Label,
  type Layout,
  type NodeProps,
  ref,
  type Slot,
  type Sprite,
  use,
  type WidgetProps,
} from '../../engine';
import { fit_width } from '../fit_width';
import { look } from '../text';
import { cost_line } from './cost_line';
import { Price } from './item';
import { price_tag } from './price_tag';

interface CostsProps extends Omit<WidgetProps<Layout>, 'bind' | 'width'> {
  bind: Slot<cost_line>;
  /** Of each cost. */
  width?: number;
  /** Each says what it is; a tap tells where it comes from. */
  named?: boolean;
}

/** Costs side by side, above the button that pays them: needed / owned. The script gives them with `setCosts`. */
export const Costs = ({ bind, named, width = named ? 262 : 234, ...rest }: CostsProps) => {
  const holder = ref();
  const plate = ref<Sprite>();
  const icon = ref<Sprite>();
  const [name, count] = [ref<Label>(), ref<Label>()];
  const lbName = named ? name : undefined;
  return (
    <layout type="horizontal" spacingX={16} {...rest}>
      {use(cost_line, { bind, ndCost: holder })}
      <node node={holder} width={width} height={48} active={false}>
        {named && use(Button)}
        {use(price_tag, { bind: ref<price_tag>(), spIcon: icon, lbName, lbCount: count, spPlate: plate, full: true })}
        <sprite bind={plate} frame="cost" left={0} right={0} height={48} />
        <sprite bind={icon} sizeMode="custom" left={12} centerY={0} width={38} height={38} />
        {named && <label bind={name} left={56} centerY={0} {...look.value} fontSize={23} />}
        <label
          bind={count}
          left={named ? 136 : 54}
          right={14}
          centerY={0}
          height={36}
          align={named ? 'right' : 'center'}
          overflow="shrink"
          {...look.value}
          fontSize={26}
        />
      </node>
    </layout>
  );
};

/** The same without plates: the icon and the name of each. */
export const NamedCosts = ({ bind, ...rest }: Omit<CostsProps, 'width' | 'named'>) => {
  const holder = ref();
  const icon = ref<Sprite>();
  const [name, count] = [ref<Label>(), ref<Label>()];
  return (
    <layout type="horizontal" spacingX={18} {...rest}>
      {use(cost_line, { bind, ndCost: holder })}
      <layout node={holder} type="horizontal" align="center" spacingX={6} active={false}>
        {use(Button)}
        {use(price_tag, { bind: ref<price_tag>(), spIcon: icon, lbName: name, lbCount: count, full: true })}
        <sprite bind={icon} sizeMode="custom" width={40} height={40} />
        <label bind={name} {...look.value} />
        <label bind={count} {...look.value} />
      </layout>
    </layout>
  );
};

interface IconCostsProps extends Pick<CostsProps, 'bind'> {
  /** Long ones are drawn smaller. */
  room: number;
}

/** The same as icons over the button that pays them. A tap tells where each comes from. */
export const IconCosts = ({ bind, room }: IconCostsProps) => {
  const holder = ref();
  const icon = ref<Sprite>();
  const [name, count] = [ref<Label>(), ref<Label>()];
  return (
    <node>
      {use(fit_width, { room })}
      <layout type="horizontal" align="center" spacingX={14}>
        {use(cost_line, { bind, ndCost: holder })}
        <layout node={holder} type="horizontal" align="center" spacingX={5} active={false}>
          {use(Button)}
          {use(price_tag, { bind: ref<price_tag>(), spIcon: icon, lbName: name, lbCount: count, full: true })}
          <sprite bind={icon} sizeMode="custom" width={34} height={34} />
          <label bind={name} {...look.value} active={false} />
          <label bind={count} {...look.value} />
        </layout>
      </layout>
    </node>
  );
};

interface NamedCostProps extends Omit<NodeProps, 'frame'> {
  bind: Slot<price_tag>;
}

/** The one thing that a step costs: its name, needed / owned. A tap tells where it comes from. */
export const NamedCost = ({ bind, width = 412, ...rest }: NamedCostProps) => {
  const [plate, icon] = [ref<Sprite>(), ref<Sprite>()];
  const [name, count] = [ref<Label>(), ref<Label>()];
  return (
    <button width={width} height={72} zoom={1} {...rest}>
      {use(price_tag, { bind, spIcon: icon, lbName: name, lbCount: count, spPlate: plate, full: true, mark: ':' })}
      <sprite bind={plate} frame="cost" left={0} right={0} height={52} />
      <layout type="horizontal" align="center" spacingX={8}>
        <sprite bind={icon} sizeMode="custom" width={44} height={44} />
        <label bind={name} {...look.value} fontSize={26} />
        <label bind={count} {...look.value} fontSize={28} />
      </layout>
    </button>
  );
};

/** Several of them side by side; the script gives them with `setCosts`. */
export const LabelledCosts = ({ bind, width = 314, ...rest }: Omit<CostsProps, 'named'>) => {
  const holder = ref();
  return (
    <layout type="horizontal" spacingX={14} {...rest}>
      {use(cost_line, { bind, ndCost: holder })}
      <NamedCost bind={ref<price_tag>()} node={holder} width={width} active={false} />
    </layout>
  );
};

interface CostProps extends Omit<NodeProps, 'frame'> {
  bind: Slot<price_tag>;
  /** Says "花费：" before it. */
  caption?: Slot<Label>;
  /** Without that, for a small plate beside a button. */
  plain?: boolean;
}

/** What a choice comes to. The script gives it with `setPrice`. */
export const Cost = ({ bind, caption, plain, ...rest }: CostProps) => {
  const plate = ref<Sprite>();
  return (
    <sprite bind={plate} frame="cost" width={280} height={52} {...rest}>
      <layout type="horizontal" align="center">
        {!plain && <label bind={caption} {...look.note} string="花费：" />}
        <Price bind={bind} size={plain ? 38 : 46} plate={plate} />
      </layout>
    </sprite>
  );
};
