/*
 * Shows digits, currency pills and progress bars side by side with sample values, to be looked at
 * together. The prefab draws the page and binds its parts into the arrays of the component by
 * index. The digits get their numbers right there, while the bars and amounts are filled by
 * onLoad, which needs them bound by then.
 */
import type { VexaNumber } from '../core/texts/vexa_number';
import { Component, type Label, prefab } from '../engine';
import { Digits } from './digits';
import { full } from './full';
import { CurrencyPill, ProgressBar } from './gauge';
import { Panel } from './panel';
import type { progress_bar } from './progress_bar';
import { CrossedSwords } from './scenery/swords';

export class gauge_sheet extends Component {
  lbAmounts!: Label[];
  bars!: progress_bar[];
  numbers!: VexaNumber[];

  override onLoad(): void {
    this.bars.forEach((bar, i) => {
      // Four bars, so i / 3 goes from empty to full: 0%, 33%, 67%, 100%. A fifth would pass 1.
      bar.setProgress(i / 3, `${Math.round((i / 3) * 100)}%`);
    });
    // The room is nearly equal: 128 - 37 - 14 = 77 without a plus, 150 - 37 - 34 = 79 with one.
    for (const label of this.lbAmounts) label.string = '86.4万';
  }
}

export const title = '数字与进度';

export default prefab(gauge_sheet, ui => (
  <node {...full}>
    <node frame="panel-lacquer" width={696} height={420} top={16}>
      <Digits bind={ui.numbers[0]} x={-170} y={140} number="1234567890" />
      <Digits bind={ui.numbers[1]} x={170} y={140} number="3/10" height={36} />
      <Digits bind={ui.numbers[2]} x={-170} y={60} look="damage" number="-12850" />
      <Digits bind={ui.numbers[3]} x={170} y={60} look="heal" number="+3.6万" />
      <Digits bind={ui.numbers[4]} x={-170} y={-30} look="critical" number="-98765" />
      <Digits bind={ui.numbers[5]} x={170} y={-30} look="critical" number="-1.2亿" />
      <CurrencyPill icon="ico-ingot" amount={ui.lbAmounts[0]} x={-180} y={-130} />
      <CrossedSwords x={0} y={-130} scale={0.7} />
      <CurrencyPill icon="ico-coin" amount={ui.lbAmounts[1]} x={180} y={-130} add={() => {}} />
    </node>
    <Panel heading="进度" height={280} top={452}>
      <ProgressBar bind={ui.bars[0]} x={-160} y={20} />
      <ProgressBar bind={ui.bars[1]} x={160} y={20} role="red" />
      <ProgressBar bind={ui.bars[2]} x={-160} y={-40} role="gold" />
      <ProgressBar bind={ui.bars[3]} x={160} y={-40} />
    </Panel>
  </node>
));
