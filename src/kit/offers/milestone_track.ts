import { Component, frameByName, type Label, type Node, register, type Sprite } from '../../engine';
import { drawEach } from '../copies';
import { ENOUGH, look } from '../text';
import { REWARD_CHESTS, REWARD_STATES } from './reward_row';

interface Milestone {
  text: string;
  state: 'waiting' | 'ready' | 'got';
  /** Material of its chest; plain wood without one. */
  chest?: 'bronze' | 'silver' | 'gold' | 'jade' | 'qilin';
}

/** Where the first mark stands, as a share of the way from one to the next. */
const START = 0.62;
/** Rim of the bar. */
const RIM = 4;

/** How far somebody has come towards rising goals that stand equally far apart: 1.5 is half way from the first to the second. */
export function stepsReached(goals: readonly number[], value: number): number {
  const next = goals.findIndex(goal => value < goal);
  if (next < 0) return goals.length;
  const from = goals[next - 1] ?? 0;
  return next + (value - from) / (goals[next] - from);
}

/** Chests along a bar, which open as it fills. */
export class milestone_track extends Component {
  /** The first chest: it is copied for each of the others. */
  ndStep!: Node;
  ndFill!: Node;
  /** Told of a tap on one of them. */
  chosen: ((index: number) => void) | undefined;

  /** `reached` is told by `stepsReached`. */
  setSteps(steps: readonly Milestone[], reached: number): void {
    const { width } = this.node;
    const pitch = width / steps.length;
    const placeOf = (step: number) => (step < 1 ? step * START : START + step - 1) * pitch;
    drawEach(this.ndStep, milestone_step, steps, (step, entry, index) => {
      step.node.x = placeOf(index + 1) - width / 2;
      step.tapped = () => this.chosen?.(index);
      step.setStep(entry, reached >= index + 1);
    });
    this.ndFill.active = reached > 0;
    this.ndFill.width = Math.max(this.ndFill.height, Math.min(width, placeOf(reached)) - 2 * RIM);
  }
}

/** One chest on the bar. */
export class milestone_step extends Component {
  spChest!: Sprite;
  spMark!: Sprite;
  ndGlow!: Node;
  lbText!: Label;
  tapped: (() => void) | undefined;

  override onLoad(): void {
    this.node.on('click', () => this.tapped?.(), this);
  }

  setStep({ text, state, chest }: Milestone, isReached: boolean): void {
    this.spChest.spriteFrame = frameByName(
      [REWARD_CHESTS[REWARD_STATES.indexOf(state)], chest].filter(Boolean).join('-'),
    );
    this.spMark.spriteFrame = frameByName(isReached ? 'mark-on' : 'mark-off');
    this.ndGlow.active = state === 'ready';
    this.lbText.string = text;
    this.lbText.node.color = isReached ? ENOUGH : look.value.color;
  }
}

register(milestone_track);
register(milestone_step);
