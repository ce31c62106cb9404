/*
 * Builds two boards about mounts, one with an overview and one that compares now and next. As with
 * other pages, refs are made first, given to the board's script through use(), and bound to the
 * nodes that follow. Headings take labels and not fixed texts, so the scripts can word them, and
 * one layout can serve ranks, refinings and stars alike. Each board also gives out its root node,
 * so whoever places it can show or hide it whole.
 */
import { type Label, type Node, type RichText, ref, type Slot, use } from '../../../engine';
import { full } from '../../../kit/full';
import { Seal } from '../../../kit/offers/stamps';
import { Heading } from '../../../kit/panel';
import { look } from '../../../kit/text';
import type { cost_line } from '../../../kit/things/cost_line';
import { LabelledCosts } from '../../../kit/things/costs';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Attributes } from '../../../kit/values/attributes';
import { overview_board } from './overview_board';
import { steps_board } from './steps_board';

/**
 * Script is the type of the board's component, so the slot in bind accepts just the script that
 * belongs to that board.
 */
interface BoardProps<Script> {
  bind: Slot<Script>;
  node: Slot<Node>;
}

/** How wide the texts on the silk are. */
const WIDTH = 638;
/**
 * The smaller size comes after the spread, or the look would set its own again.
 */
const HINT = { ...look.note, fontSize: 22 };
/**
 * The line height of 34 equals the step between the two lines that use it, at 206 and 240.
 */
const STEP = { ...look.value, lineHeight: 34 };
/** From the middle: the heroes, and what they get. */
const HALVES = [-164, 164];
/** Of their texts: two attributes stand in a line. */
const HALF = 280;

/** What a piece gives now, the next talent and whom it was made for. */
export const OverviewBoard = ({ bind, node }: BoardProps<overview_board>) => {
  // The first two head the attributes and the talent across the whole width; the last two head the
  // halves, which find theirs at half + 2.
  const titles = [0, 1, 2, 3].map(() => ref<Label>());
  const [talent, character, ranks, linked] = [ref<Label>(), ref<Label>(), ref<Label>(), ref<Label>()];
  // Kept in the order of HALVES: heroes on the left at -164, what they get on the right at 164.
  // With a greatest width of 280 the texts reach from -304 to -24 and from 24 to 304, so they stay
  // 48 apart.
  const [heroes, gifts] = [ref<RichText>(), ref<RichText>()];
  const gains = ref<attribute_list>();
  return (
    <node node={node} {...full}>
      {use(overview_board, {
        bind,
        lbTitles: titles,
        gains,
        lbTalent: talent,
        lbCharacter: character,
        lbRanks: ranks,
        rtHeroes: heroes,
        rtLinked: gifts,
        lbLinked: linked,
      })}
      <Heading label={titles[0]} top={18} />
      <Attributes bind={gains} role="well" width={WIDTH} top={62} centerX={0} />
      <Heading label={titles[1]} top={170} />
      <label bind={talent} {...STEP} top={206} centerX={0} />
      <label bind={character} {...STEP} top={240} centerX={0} />
      <label bind={ranks} {...HINT} top={276} centerX={0} />
      {[heroes, gifts].map((text, half) => (
        <node x={HALVES[half]} top={310} height={90}>
          <Heading label={titles[half + 2]} top={0} />
          <rich
            bind={text}
            {...look.value}
            fontSize={22}
            align="center"
            maxWidth={HALF}
            lineHeight={30}
            top={38}
            centerX={0}
          />
        </node>
      ))}
      <label bind={linked} {...HINT} top={422} centerX={0} />
    </node>
  );
};

/**
 * Both columns have one size, so now and next can be compared line by line.
 */
const COLUMN = { width: 272, height: 242 };
/**
 * One attribute to a line. The width of 236 leaves 18 free on either side of a column of 272.
 */
const LINES = { columns: 1, width: 236, top: 60, centerX: 0, spacingY: 10 };
/**
 * Has no colour of its own choosing, as the two columns each add theirs after the spread.
 */
const LEVEL = { ...look.name, fontSize: 30, top: 10, centerX: 0 };

/** What ranks, refinings or stars give now and next, and the price. */
export const StepsBoard = ({ bind, node }: BoardProps<steps_board>) => {
  // Taken apart by position, so the names must keep to the order of the list; all five are plain
  // labels that the script fills.
  const [gain, level, nextLevel, cost, hint] = [0, 1, 2, 3, 4].map(() => ref<Label>());
  const [now, next] = [ref<attribute_list>(), ref<attribute_list>()];
  // Before holds the present values. After holds the arrow, the next values, the price and the
  // hint in one group, so a single switch takes away everything about a next step. Top is the seal
  // for the highest step, which stands outside that group and can be seen without it.
  const [before, after, top] = [ref(), ref(), ref()];
  const costs = ref<cost_line>();
  return (
    <node node={node} {...full}>
      {use(steps_board, {
        bind,
        lbGain: gain,
        ndNow: before,
        lbNow: level,
        now,
        ndNext: after,
        ndTop: top,
        lbNext: nextLevel,
        next,
        lbCost: cost,
        costs,
        lbHint: hint,
      })}
      <Heading label={gain} top={18} />
      <node node={before} frame="panel-well" {...COLUMN} top={60}>
        <label bind={level} {...LEVEL} color="#8e3a24" />
        <Attributes bind={now} role="plain" {...LINES} />
      </node>
      <node node={after} {...full}>
        <node frame="arrow-next" top={158} centerX={0} />
        <node frame="panel-gain" {...COLUMN} x={184} top={60}>
          <label bind={nextLevel} {...LEVEL} color="#1c6f5c" />
          <Attributes bind={next} role="gain" {...LINES} />
        </node>
        <Heading label={cost} top={314} />
        <LabelledCosts bind={costs} top={346} centerX={0} />
        <label bind={hint} {...HINT} top={426} centerX={0} />
      </node>
      <Seal node={top} text="已至顶级" rotation={-8} scale={1.2} top={340} centerX={0} />
    </node>
  );
};
