/*
 * Lays out three pages of the workshop's panel: the plan, the running work, and the result. Each
 * makes its refs first, hands them to its component through use, and binds the same refs to the
 * widgets below, so the component can write to widgets it does not create. The pages begin
 * inactive, and city_stove_sys shows one at a time. Clicks go straight to the callbacks passed in,
 * not through the page's component.
 */
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Layout, ref, type Slot, type Sprite, use } from '../../../engine';
import { type Click, TextButton } from '../../../kit/button';
import type { count_picker } from '../../../kit/controls/count_picker';
import type { countdown } from '../../../kit/controls/countdown';
import { Counter } from '../../../kit/controls/counter';
import { Countdown } from '../../../kit/controls/time';
import { List } from '../../../kit/list';
import { Heading } from '../../../kit/panel';
import { ENOUGH, look } from '../../../kit/text';
import { ItemCell, Price } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import type { price_tag } from '../../../kit/things/price_tag';
import { craft_plan } from './craft_plan';
import { craft_result } from './craft_result';
import { craft_time } from './craft_time';
import type { stove_item_unit } from './stove_item_unit';
import material from './stove_item_unit.prefab';

/** In the middle of the page, however high that is. */
const PAGE = { width: 696, height: 570, centerX: 0, centerY: 0 };

/**
 * Larger than the chance on the page of running work, which takes the same colour but keeps the
 * size of look.value.
 */
const chance = { ...look.value, color: ENOUGH, fontSize: 28 };

/**
 * choose opens the list of papers again, so another can be picked while a plan is shown. begin
 * sends the plan off.
 */
interface CraftPlanProps {
  bind: Slot<craft_plan>;
  choose: Click;
  begin: Click;
}

/** The product, its materials, and how many to make. */
export const CraftPlan = ({ bind, choose, begin }: CraftPlanProps) => {
  // The node around the counter, so that it can be hidden as a whole. A workshop that makes one
  // piece at a time has no use for it, and the chance then stands in the middle of the row alone.
  const numbers = ref();
  const [cell, counter] = [ref<item_cell>(), ref<count_picker>()];
  // Its direction is set by craft_plan. Beside the counter only 696 - 490 - 14 = 192 is left, so
  // there the name and the value stand one above the other.
  const odds = ref<Layout>();
  const materials = ref<ScrollView<stove_item_unit>>();
  // These labels are empty in the layout. craft_plan writes them, since the wording differs
  // between the workshops.
  const [product, words, papers, needed] = [ref<Label>(), ref<Label>(), ref<Label>(), ref<Label>()];
  // The name of the chance and its value are apart, so the value alone takes the colour, and can
  // change with the chosen tab without touching the rest.
  const [chanceName, chanceValue, start] = [ref<Label>(), ref<Label>(), ref<Label>()];
  return (
    <node {...PAGE} active={false}>
      {use(craft_plan, {
        bind,
        cell,
        counter,
        ndCounter: numbers,
        vwMidItem: materials,
        lbProduct: product,
        txtItemDes: words,
        txtBtnSelName: papers,
        txtNeedTitle: needed,
        txtChanceName: chanceName,
        txtBotSuccDes: chanceValue,
        txtBegin: start,
        chance: odds,
      })}
      <ItemCell bind={cell} left={22} top={24} />
      <label bind={product} left={158} top={28} {...look.name} />
      <label bind={words} left={158} top={70} width={320} height={64} overflow="resize" {...look.note} fontSize={22} />
      <TextButton role="silk" text="" label={papers} width={184} height={80} right={18} top={38} click={choose} />
      <Heading label={needed} y={132} />
      <List bind={materials} item={material} horizontal spacing={10} maxWidth={648} height={162} y={28} />
      <layout type="horizontal" align="center" spacingX={14} y={-102}>
        <node node={numbers} width={490} height={80}>
          <Counter bind={counter} scale={0.9} />
        </node>
        <layout bind={odds} type="horizontal" align="center">
          <label bind={chanceName} {...look.note} fontSize={22} />
          <label bind={chanceValue} {...chance} />
        </layout>
      </layout>
      <TextButton role="main" text="" label={start} width={320} height={100} bottom={18} centerX={0} click={begin} />
    </node>
  );
};

/** The work at the master's place, with the time that it takes. */
export const CraftTime = ({ bind, hurry }: { bind: Slot<craft_time>; hurry: Click }) => {
  // The picture in the glow. "fire" is only what it starts with: the component has the sprite and
  // can change it for the workshop.
  const work = ref<Sprite>();
  // The countdown and the price are components of their own, handed over whole. The price stands
  // just above the button that finishes the work at once.
  const [left, price] = [ref<countdown>(), ref<price_tag>()];
  const [working, chanceName, chanceValue] = [ref<Label>(), ref<Label>(), ref<Label>()];
  return (
    <node {...PAGE} active={false}>
      {use(craft_time, {
        bind,
        spWork: work,
        txtWorkNow: working,
        txtLeftTime: left,
        txtWorkQuickDia: price,
        txtChanceName: chanceName,
        txtChance: chanceValue,
      })}
      <node frame="glow" y={150} width={300} height={300} />
      <sprite bind={work} frame="fire" y={150} />
      <label bind={working} y={24} {...look.heading} fontSize={36} />
      <Countdown bind={left} y={-34} {...look.value} fontSize={50} />
      <layout type="horizontal" align="center" y={-90}>
        <label bind={chanceName} {...look.note} />
        <label bind={chanceValue} {...look.value} color={ENOUGH} />
      </layout>
      <Price bind={price} y={-134} />
      <TextButton role="main" text="立即完成" width={320} height={100} bottom={18} centerX={0} click={hurry} />
    </node>
  );
};

/** What was made, or that nothing was. */
export const CraftResult = ({ bind, take }: { bind: Slot<craft_result>; take: Click }) => {
  // Three nodes for two outcomes: made and product belong to a success, lost to a failure. The row
  // of the product and the words of comfort share the height -66, so they must not be seen
  // together; craft_result switches them in opposite ways.
  const [made, product, lost] = [ref(), ref(), ref()];
  // After a failure the workshop's own picture is shown, small, brown and faint, in place of the
  // item cell.
  const [work, cell] = [ref<Sprite>(), ref<item_cell>()];
  // The numbers serve only to make five separate refs. What counts is the order of the names, each
  // of which is bound to its own label below.
  const [outcome, name, count, tries, button] = [0, 1, 2, 3, 4].map(() => ref<Label>());
  return (
    <node {...PAGE} active={false}>
      {use(craft_result, {
        bind,
        ndMade: made,
        ndProduct: product,
        ndLost: lost,
        spLost: work,
        cell,
        txtSuccGet: outcome,
        txtItemGet: name,
        txtItemCount: count,
        txtBotFail: tries,
        txtGetBtnName: button,
      })}
      <node node={made} y={100}>
        <node frame="glow" width={360} height={360} />
        <ItemCell bind={cell} size={148} />
      </node>
      <node node={lost}>
        <node frame="fan" y={142} scale={0.72} />
        <sprite bind={work} y={142} scale={0.62} color="#8a7a70" opacity={150} />
        <label y={-66} {...look.note} string="材料虽尽，手艺犹在，来日再试" />
      </node>
      <label bind={outcome} y={-16} {...look.heading} fontSize={36} />
      <layout node={product} type="horizontal" align="center" spacingX={14} y={-66}>
        <label bind={name} {...look.name} />
        <label bind={count} {...look.name} />
      </layout>
      <label bind={tries} y={-108} {...look.note} />
      <TextButton role="main" text="" label={button} width={320} height={100} bottom={26} centerX={0} click={take} />
    </node>
  );
};
