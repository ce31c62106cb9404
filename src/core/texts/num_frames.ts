import { Component, register, type SpriteFrame } from '../../engine';
import type { VexaNumber } from './vexa_number';

/** Switches a number between several sets of drawn characters, each given by one of its frames. */
export class NumFrames extends Component {
  static override readonly copied = ['vexaNumber', 'frames', 'index'];

  private target: VexaNumber | undefined;
  private samples: readonly (SpriteFrame | string)[] = [];
  private chosen = 0;

  get vexaNumber(): VexaNumber | undefined {
    return this.target;
  }
  set vexaNumber(number: VexaNumber | undefined) {
    this.target = number;
    this.apply();
  }

  get frames(): readonly (SpriteFrame | string)[] {
    return this.samples;
  }
  set frames(frames: readonly (SpriteFrame | string)[]) {
    this.samples = frames;
    this.apply();
  }

  get index(): number {
    return this.chosen;
  }
  /** Counts on from the start beyond the last set; below 0 it is the last one. */
  set index(index: number) {
    const { length } = this.samples;
    const chosen = Number(index) % length || 0;
    this.chosen = chosen < 0 ? length - 1 : chosen;
    this.apply();
  }

  setVexaNumber(number: VexaNumber): void {
    this.vexaNumber = number;
  }

  setFrames(frames: readonly (SpriteFrame | string)[]): void {
    this.frames = frames;
  }

  setIndex(index: number): void {
    this.index = index;
  }

  private apply(): void {
    if (!this.target) return;
    this.target.frame = this.samples[this.chosen] ?? null;
    this.target.updateNumber();
  }
}

register(NumFrames);
