import type { GuidestepRow } from '../../../content/tables/main/guide.rows';
import type { ScriptOf } from '../../global/view_names';
import type { Place } from './targets';

export type Overlay = ScriptOf<'guide_sys'>;

/** Names a step, or only its guide. */
export interface StepName {
  guideid: number;
  stepid?: number;
  /** From 0. */
  stepidx?: number;
}

/** A step of a running guide. */
export interface Step extends Required<StepName> {
  isDone: boolean;
  /** What shows it. */
  overlay?: Overlay;
}

/** What the overlay of a step is told. */
export interface StepView extends Required<StepName>, Place {
  stepcfg: GuidestepRow;
  /** What it points at has gone. */
  resetcall(step: StepName): void;
  /** The player has done it. */
  closecall(step: StepName): void;
  /** Whether it may count as done. */
  finishcall(step: StepName): boolean;
}
