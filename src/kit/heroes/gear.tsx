import {
  Block,
  type Button,
  type Holder,
  type Label,
  ref,
  type Slot,
  type Sprite,
  use,
  type WidgetProps,
} from '../../engine';
import { full } from '../full';
import { look } from '../text';
import { gear_slot } from './gear_slot';

interface GearSlotProps extends Omit<WidgetProps<Button>, 'bind' | 'frame'>, Holder {
  bind: Slot<gear_slot>;
  /** 1 to 4 equipment, 5 ornament, 6 mount, 7 divine weapon, 8 silk bag, 9 war soul: the number of its drawing. */
  kind: number;
  /** Names the place while nothing is worn there. */
  text: string;
  /** "wide" has the name beside the drawing, "soul" has six sides; a "seat" has the colour of the piece, and its name below. */
  shape?: SlotShape;
}

export type SlotShape = keyof typeof SHAPES;

const HALO = { left: -18, right: -18, top: -18, bottom: -18 };
/** Their sizes, and where the drawing and the name stand. */
export const SHAPES = {
  high: {
    size: { width: 100, height: 96 },
    frame: 'slot',
    shine: 'shine-slot',
    icon: { centerX: 0, top: 6, width: 56, height: 56 },
    name: { left: 7, right: 7, bottom: 10 },
  },
  wide: {
    size: { width: 236, height: 80 },
    frame: 'slot-wide',
    shine: 'shine-slot',
    icon: { left: 19, top: 16, width: 50, height: 50 },
    name: { left: 84, right: 16, centerY: 0 },
  },
  soul: {
    size: { width: 104, height: 114 },
    frame: 'slot-soul',
    shine: 'shine-soul',
    icon: { centerX: 0, top: 14, width: 56, height: 56 },
    name: { left: 4, right: 4, bottom: 16 },
  },
  seat: {
    size: { width: 136, height: 149 },
    frame: 'slot-soul',
    shine: 'shine-soul',
    icon: { centerX: 0, top: 22, width: 96, height: 96 },
    name: { left: -34, right: -34, bottom: -36, fontSize: 26 },
  },
};

/** A place for a piece of gear: empty, with a plus, worn, or locked. The script tells it with `setSlot`. */
export const GearSlot = ({ bind, kind, text, shape = 'high', children, ...rest }: GearSlotProps) => {
  const place = SHAPES[shape];
  const [frame, icon, piece] = [ref<Sprite>(), ref<Sprite>(), ref<Sprite>()];
  const [name, levelText] = [ref<Label>(), ref<Label>()];
  const [level, plus, lock, shine] = [ref(), ref(), ref(), ref()];
  return (
    <button {...place.size} {...rest}>
      {use(gear_slot, {
        bind,
        frame: place.frame,
        spPiece: piece,
        isSeat: shape === 'seat',
        icon: `gear-${kind}`,
        text,
        spFrame: frame,
        spIcon: icon,
        lbName: name,
        ndLevel: level,
        lbLevel: levelText,
        ndPlus: plus,
        ndLock: lock,
        ndShine: shine,
      })}
      <node node={shine} frame={place.shine} {...HALO} active={false} />
      <sprite bind={frame} frame={`${place.frame}-off`} {...full} />
      <node {...place.icon}>
        <sprite bind={icon} sizeMode="custom" {...full} />
        <sprite bind={piece} sizeMode="custom" {...full} active={false} />
        <node node={lock} frame="slot-lock" active={false} />
        <label node={plus} {...look.accent} fontSize={52} bold={900} string="+" active={false} />
      </node>
      <label bind={name} height={32} align="center" overflow="shrink" {...look.scene} fontSize={22} {...place.name}>
        {/* it can be tapped as well */}
        {shape === 'seat' && use(Block)}
      </label>
      <node node={level} frame="slot-badge" right={-4} top={-6} active={false}>
        <label bind={levelText} y={1} {...look.count} />
      </node>
      {children}
    </button>
  );
};
