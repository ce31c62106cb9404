/*
 * Lays out a bar, its fill and a single chest, and hands them by refs to milestone_track and
 * milestone_step. The chest and the fill start inactive, so nothing but the empty bar is seen
 * until setSteps copies the chest for the entries and sizes the fill.
 */
import { type Label, type NodeProps, ref, type Slot, type Source, type Sprite, use } from '../../engine';
import { Ripple } from '../effects/waiting';
import { look } from '../text';
import { milestone_step, milestone_track } from './milestone_track';

interface MilestonesProps extends Omit<NodeProps, 'height'> {
  bind: Slot<milestone_track>;
  /** Told which chest was tapped. */
  choose?: Source<(index: number) => void>;
}

/** Chests to be reached along a bar. The script gives them with `setSteps`. */
export const Milestones = ({ bind, choose, width = 640, ...rest }: MilestonesProps) => {
  // The fill starts 4 from the left, which matches RIM in milestone_track: setSteps takes that rim
  // off at both ends, so at the default width of 640 the fill grows to 632 at most. Change the two
  // together.
  const [step, fill, glow] = [ref(), ref(), ref()];
  const [chest, mark] = [ref<Sprite>(), ref<Sprite>()];
  const text = ref<Label>();
  return (
    <node width={width} height={160} {...rest}>
      {use(milestone_track, { bind, ndStep: step, ndFill: fill, chosen: choose })}
      <node frame="bar" width={width} height={28} y={-24}>
        <node node={fill} frame="bar-gold" left={4} height={20} active={false} />
      </node>
      <node>
        <button node={step} width={100} height={160} active={false}>
          {use(milestone_step, { spChest: chest, spMark: mark, ndGlow: glow, lbText: text })}
          <Ripple node={glow} size={170} y={30} />
          <sprite bind={chest} sizeMode="custom" y={32} width={88} height={82} />
          <sprite bind={mark} frame="mark-off" y={-24} />
          <label bind={text} y={-62} {...look.value} />
        </button>
      </node>
    </node>
  );
};
