import {
  type Button,
  type Holder,
  type Label,
  type NodeProps,
  ref,
  type Slot,
  type Sprite,
  use,
  type WidgetProps,
} from '../../../engine';
import { full } from '../../../kit/full';
import { StarRow } from '../../../kit/heroes/heroes';
import type { star_row } from '../../../kit/heroes/star_row';
import { look } from '../../../kit/text';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Attributes } from '../../../kit/values/attributes';
import { corp_detail_unit } from './corp_detail_unit';
import { troop_card } from './troop_card';

interface TroopCardProps extends Omit<WidgetProps<Button>, 'bind' | 'frame' | 'width' | 'height'>, Holder {
  bind: Slot<troop_card>;
}

export const CARD = { width: 160, height: 248 };

/** A kind of troops in the frame of its quality. The script gives it with `setTroop`; without one it has a plus. */
export const TroopCard = ({ bind, children, ...rest }: TroopCardProps) => {
  const [frame, troop] = [ref<Sprite>(), ref<Sprite>()];
  const stars = ref<star_row>();
  const name = ref<Label>();
  const add = ref();
  return (
    <button {...CARD} zoom={0.97} {...rest}>
      {use(troop_card, { bind, spFrame: frame, spTroop: troop, stars, lbName: name, ndAdd: add })}
      <sprite bind={frame} frame="unit-0" {...full} />
      <sprite bind={troop} sizeMode="custom" {...full} />
      <StarRow bind={stars} size={30} width={134} y={-97} />
      <label
        bind={name}
        y={-96}
        width={136}
        height={34}
        align="center"
        overflow="shrink"
        {...look.scene}
        fontSize={25}
      />
      <node node={add} frame="btn-mini" width={72} height={72}>
        <label y={2} {...look.buttonSilk} font="body" bold={900} fontSize={48} string="+" />
      </node>
      {children}
    </button>
  );
};

interface TroopDetailProps extends Omit<NodeProps, 'frame' | 'width' | 'height'> {
  bind: Slot<corp_detail_unit>;
  /** Of something that is still to come. */
  isNext?: boolean;
}

const TEXT = { left: 196, width: 330 } as const;

/** A troop beside what it brings. The script tells it with `setData`. */
export const TroopDetail = ({ bind, isNext, ...rest }: TroopDetailProps) => {
  const card = ref<troop_card>();
  const skill = ref<Label>();
  const gains = ref<attribute_list>();
  return (
    <node frame={isNext ? 'panel-gain' : 'panel-well'} width={544} height={276} {...rest}>
      {use(corp_detail_unit, { bind, card, lbSkill: skill, gains })}
      <TroopCard bind={card} left={16} centerY={0} />
      <label bind={skill} {...TEXT} top={20} height={40} overflow="shrink" {...look.name} />
      <label {...look.note} left={TEXT.left} top={66} string="编入军中，全体武将" />
      <Attributes bind={gains} role="short" columns={1} width={300} left={TEXT.left - 6} top={106} spacingY={4} />
    </node>
  );
};
