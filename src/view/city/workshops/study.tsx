/*
 * Draws the row on which a workshop's master studies, and connects it to `study_row`. `StudyRow`
 * creates the refs, hands them to `use` as the component's fields and binds the same refs to the
 * nodes below, so that `show` can fill them. The choices and the running study lie over each other
 * at the right edge; `study_row` decides which of them is seen.
 */
import { type Label, type Node, ref, type Slot, type Source, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import type { countdown } from '../../../kit/controls/countdown';
import { Countdown } from '../../../kit/controls/time';
import { ProgressBar } from '../../../kit/gauge';
import type { progress_bar } from '../../../kit/progress_bar';
import { look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import type { price_tag } from '../../../kit/things/price_tag';
import { study_row } from './study_row';

/**
 * Seen from below, the button covers 4 to 78 of the 118 that `Priced` is high, which leaves 40
 * above it for the price. Changing one of these numbers means checking the others.
 */
const BUTTON = { width: 178, height: 74, bottom: 4, centerX: 0 };
const PRICE = { top: 6, centerX: 0, size: 30 };

interface PricedProps {
  node: Slot<Node>;
  price: Slot<price_tag>;
  text: string;
}

/** A button below its price. */
const Priced = ({ node, price, text }: PricedProps) => (
  <node width={178} height={118}>
    <Price bind={price} {...PRICE} />
    <TextButton node={node} role="jade" text={text} {...BUTTON} />
  </node>
);

/**
 * The label in `master` is not drawn here: the owner places it, and `study_row` writes the
 * master's name into it as `txtName`.
 */
interface StudyRowProps {
  /**
   * Receives the `study_row`, through which the owner calls `show` with the building.
   */
  bind: Slot<study_row>;
  /** For the master's title. */
  master: Slot<Label> & Source<Label>;
}

/** How experienced the master is, and how he learns more. */
export const StudyRow = ({ bind, master }: StudyRowProps) => {
  // Made anew on each call, so two rows never share a label. The names follow the order of the
  // array.
  const [caption, experience, highest, studying] = [0, 1, 2, 3].map(() => ref<Label>());
  // `running` is drawn inactive, so it does not cover `choices` before the first `show`.
  const [progress, choices, running] = [ref(), ref(), ref()];
  // The order is a contract with `study_row`, which unpacks both `ndButtons` and `prices` as one,
  // ten, hurry. Swapping two entries here would put a price or a click on the wrong button.
  const buttons = [ref(), ref(), ref()];
  const prices = [ref<price_tag>(), ref<price_tag>(), ref<price_tag>()];
  const [bar, left] = [ref<progress_bar>(), ref<countdown>()];
  return (
    <>
      {use(study_row, {
        bind,
        txtName: master,
        txtExpDes: caption,
        txtExp: experience,
        txtMax: highest,
        txtStudyDes: studying,
        ndExp: progress,
        ndStudy: choices,
        ndStudyNow: running,
        ndButtons: buttons,
        prices,
        bar,
        left,
      })}
      <node frame="row" width={696} height={124} top={394} centerX={0}>
        <label bind={highest} {...look.heading} />
        <node node={progress} left={20} top={0} width={276} height={124}>
          <label bind={caption} left={0} top={20} {...look.note} fontSize={22} />
          <label bind={experience} right={0} top={20} {...look.value} fontSize={22} />
          <ProgressBar bind={bar} role="gold" width={276} height={32} bottom={26} left={0} />
        </node>
        <layout node={choices} type="horizontal" spacingX={8} right={14} centerY={0}>
          <Priced node={buttons[0]} price={prices[0]} text="研习一次" />
          <Priced node={buttons[1]} price={prices[1]} text="研习十次" />
        </layout>
        <layout node={running} type="horizontal" align="center" spacingX={14} right={14} centerY={0} active={false}>
          <layout type="horizontal" align="center" spacingX={8}>
            <label bind={studying} {...look.note} fontSize={22} />
            <Countdown bind={left} {...look.value} />
          </layout>
          <Priced node={buttons[2]} price={prices[2]} text="立即完成" />
        </layout>
      </node>
    </>
  );
};
