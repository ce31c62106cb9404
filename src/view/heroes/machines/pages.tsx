/*
 * Builds the information, level and star pages of the war machine window. Each function makes
 * refs, hands them to the page's script through use(), and binds the same refs to the nodes below,
 * so script and layout meet without searching the tree. Clicks come in as props, because the
 * window and not the page answers them. Controls for different states lie in full-size groups,
 * which the scripts switch as a whole.
 */
import { type Label, type Node, ref, type Slot, use } from '../../../engine';
import { type Click, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { Heading } from '../../../kit/panel';
import type { progress_bar } from '../../../kit/progress_bar';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { ENOUGH, look } from '../../../kit/text';
import { NamedCost } from '../../../kit/things/costs';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import type { price_tag } from '../../../kit/things/price_tag';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Attributes } from '../../../kit/values/attributes';
import type { now_next } from '../../../kit/values/now_next';
import { NowNext } from '../../../kit/values/steps';
import { info_page } from './info_page';
import { machine_level_page } from './machine_level_page';
import { star_page } from './star_page';

/**
 * Lines of attributes in the comparisons of now and next, the same on the level and star pages.
 */
const LINES = 4;
/**
 * The row of main buttons at the bottom of all three pages. It sets no left, right or width, so
 * each button can add its own.
 */
const MAIN = { bottom: 44, height: 96 } as const;

/** What a machine is for that nothing is left to do on. */
const Deployed = ({ node }: { node: Slot<Node> }) => (
  <FramedScene node={node} picture="scene/siege-walls" width={652} height={262} top={604} centerX={0} />
);

/**
 * The slot for the page's script, and the handlers of its three buttons.
 */
interface InfoPageProps {
  bind: Slot<info_page>;
  activate: Click;
  bring: Click;
  showStars: Click;
}

export const InfoPage = ({ bind, activate, bring, showStars }: InfoPageProps) => {
  const gains = ref<attribute_list>();
  // Two labels whose text the script can change: the line in the middle and the caption of the
  // button that brings the machine into battle.
  const [brought, bringText] = [ref<Label>(), ref<Label>()];
  const cost = ref<price_tag>();
  // Two groups that share the bottom of the page, one with the button to bring the machine into
  // battle and one with the price and the button to activate it. Both hold the star skills button
  // in the same spot, so it seems to stay put when the groups change over.
  const [there, missing] = [ref(), ref()];
  return (
    <node {...full}>
      {use(info_page, {
        bind,
        gains,
        lbBrought: brought,
        lbBring: bringText,
        cost,
        ndThere: there,
        ndMissing: missing,
      })}
      <Heading text="器械属性" top={366} />
      <Attributes bind={gains} role="well" width={650} spacingY={12} top={420} centerX={0} />
      <node frame="row" width={654} height={76} top={560} centerX={0}>
        <label bind={brought} {...look.body} />
      </node>
      <node node={there} {...full}>
        <TextButton role="silk" text="星级技能" left={22} {...MAIN} width={218} click={showStars} />
        <TextButton role="main" text="启用" label={bringText} right={22} {...MAIN} click={bring} />
      </node>
      <node node={missing} {...full}>
        <NamedCost bind={cost} width={330} top={652} centerX={0} />
        <TextButton role="silk" text="星级技能" left={22} {...MAIN} width={218} click={showStars} />
        <TextButton role="main" text="激活" right={22} {...MAIN} click={activate} />
      </node>
    </node>
  );
};

/**
 * The three handlers stand for how far to raise: one level, ten, or as many as possible.
 */
interface LevelPageProps {
  bind: Slot<machine_level_page>;
  one: Click;
  ten: Click;
  all: Click;
}

/**
 * Places of the experience items. Cells, labels and columns are all made from this list, so the
 * arrays that the script gets have equal lengths and matching order.
 */
const FOODS = [0, 1, 2];
/**
 * Columns are 212 wide and 221 apart, so they start at 20, 241 and 462 with gaps of 9. The buttons
 * below use the same columns and line up with the items.
 */
const columnOf = (place: number) => ({ left: 20 + 221 * place, width: 212 });

export const LevelPage = ({ bind, one, ten, all }: LevelPageProps) => {
  const level = ref<Label>();
  const progress = ref<progress_bar>();
  const step = ref<now_next>();
  // One cell and one label for each place; machine_level_page fills them by index.
  const [foods, gains] = [FOODS.map(() => ref<item_cell>()), FOODS.map(() => ref<Label>())];
  // The group of controls for raising, and the picture that takes its place at the last level. The
  // script has one of them active at a time, while the level text and the attributes stay outside
  // both.
  const [raise, top] = [ref(), ref()];
  return (
    <node {...full}>
      {use(machine_level_page, {
        bind,
        lbLevel: level,
        progress,
        step,
        foods,
        lbFoods: gains,
        ndRaise: raise,
        ndTop: top,
      })}
      <label bind={level} {...look.heading} left={32} top={346} />
      <NowNext bind={step} lines={LINES} top={394} centerX={0} />
      <node node={raise} {...full}>
        <ProgressBar bind={progress} width={536} height={36} right={26} top={344} />
        {FOODS.map(place => (
          <node frame="row" {...columnOf(place)} height={118} top={584}>
            <ItemCell bind={foods[place]} size={94} left={10} centerY={0} />
            <label {...look.note} x={52} y={20} string="经验" />
            <label bind={gains[place]} {...look.value} color={ENOUGH} x={52} y={-18} />
          </node>
        ))}
        <TextButton role="silk" text="升一级" {...MAIN} {...columnOf(0)} click={one} />
        <TextButton role="silk" text="升十级" {...MAIN} {...columnOf(1)} click={ten} />
        <TextButton text="一键升级" {...MAIN} {...columnOf(2)} click={all} />
      </node>
      <Deployed node={top} />
    </node>
  );
};

/**
 * A single handler is enough, as a star is raised one at a time.
 */
interface StarPageProps {
  bind: Slot<star_page>;
  raise: Click;
}

export const StarPage = ({ bind, raise }: StarPageProps) => {
  const step = ref<now_next>();
  // Holds a single price: star_page shows the first of its costs here.
  const cost = ref<price_tag>();
  // As on the level page, star_page shows the group with price and button while there is a next
  // star, and the picture after that.
  const [raiseNode, top] = [ref(), ref()];
  return (
    <node {...full}>
      {use(star_page, { bind, step, cost, ndRaise: raiseNode, ndTop: top })}
      <Heading text="星级属性" top={350} />
      <NowNext bind={step} lines={LINES} top={402} centerX={0} />
      <node node={raiseNode} {...full}>
        <NamedCost bind={cost} width={340} top={618} centerX={0} />
        <TextButton role="main" text="升星" centerX={0} {...MAIN} click={raise} />
      </node>
      <Deployed node={top} />
    </node>
  );
};
