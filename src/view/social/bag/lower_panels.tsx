/*
 * Builds the two panels that stand below the list of the bag: the detail of a chosen thing and the
 * bar for choosing what goes. Each creates refs, hands them to its component (`thing_detail` or
 * `smelt_bar`) and puts the same refs on the nodes, which is how the component gets hold of its
 * parts. Clicks go past these components, straight to the methods of `common_bag_sys`. Both panels
 * take the same place, and that view activates at most one of them.
 */
import {
  type Button,
  type Label,
  type Members,
  type Node,
  ref,
  type Slot,
  use,
  type WidgetProps,
} from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Tick } from '../../../kit/controls/check';
import { look } from '../../../kit/text';
import type { common_bag_sys } from './common_bag_sys';
import { smelt_bar } from './smelt_bar';
import { thing_detail } from './thing_detail';

type Parts = { ui: Members<common_bag_sys> };

const WIDTH = 648;

/**
 * `node` is the whole line, so that caption and value can be hidden together; `value` is only the
 * label that gets the text.
 */
interface FactProps {
  node: Slot<Node>;
  caption: string;
  value: Slot<Label>;
}

const Fact = ({ node, caption, value }: FactProps) => (
  <node node={node} frame="panel-well" width={368} height={64}>
    <label left={20} centerY={1} {...look.note} string={caption} />
    <label bind={value} left={132} centerY={1} width={220} height={40} overflow="shrink" {...look.value} />
  </node>
);

/**
 * The props come last and can replace the defaults. The reset button uses this with `right` 260,
 * which is 22 + 216 + 22: it stands one button and a gap further left.
 */
const Action = (props: WidgetProps<Button> & { text: string; role?: 'silk' }) => (
  <TextButton width={216} right={22} bottom={58} {...props} />
);

/** What the chosen thing is, and what can be done with it. */
export const Detail = ({ ui }: Parts) => {
  // Bare refs are for nodes that are shown or hidden, those of type Label for texts that get
  // filled in.
  const [hint, way, condition] = [ref(), ref(), ref()];
  const [describe, wayText, conditionText] = [ref<Label>(), ref<Label>(), ref<Label>()];
  // Named `use1` because `use` is the imported function called below. Several of these buttons
  // share one place, so they rely on not being active at the same time.
  const [use1, fuse, sell, reborn, melt, sellBag] = [ref(), ref(), ref(), ref(), ref(), ref()];
  return (
    <node frame="row" width={WIDTH} height={262} left={36} bottom={38}>
      {use(thing_detail, {
        bind: ui.detail,
        ndHint: hint,
        lbDescribe: describe,
        ndWay: way,
        lbWay: wayText,
        ndCondition: condition,
        lbCondition: conditionText,
        ndUse: use1,
        ndFuse: fuse,
        ndSell: sell,
        ndReborn: reborn,
        ndMelt: melt,
        ndSellBag: sellBag,
      })}
      <label node={hint} {...look.note} string="点选物品，查看详情" />
      <label bind={describe} left={28} top={26} width={592} height={40} overflow="shrink" {...look.body} />
      <layout type="vertical" spacingY={14} left={24} top={90}>
        <Fact node={way} caption="获取途径" value={wayText} />
        <Fact node={condition} caption="使用条件" value={conditionText} />
      </layout>
      <Action node={use1} text="使 用" click={ui.didClickItem} />
      <Action node={fuse} text="合 成" click={ui.didClickFuse} />
      <Action node={sell} text="出 售" click={ui.didClickItemSellBtn} />
      <Action node={reborn} role="silk" text="重 置" right={260} click={ui.didClickReBorn} />
      <Action node={melt} text="分 解" click={ui.didClickClothSmelt} />
      <Action node={sellBag} text="出 售" click={ui.didClickSellBtn} />
    </node>
  );
};

/**
 * The place gives the number: a box sends its index plus 1, so 白色 is 1 and 金色 is 7. The last box
 * is hidden for heroes and troops, so a new quality at the end would change what is hidden.
 */
const QUALITIES = ['白色', '绿色', '蓝色', '紫色', '橙色', '红色', '金色'];
/**
 * Seven boxes take 630, and starting at 10 they end at 640, just inside the 648 of the panel.
 */
const BOX = 90;

/** Lets the player choose what goes. */
export const Smelting = ({ ui }: Parts) => {
  // Covers the bar and reaches 126 above it. It starts inactive, so at first only the count and
  // one button are seen.
  const choice = ref();
  // Boxes and ticks run side by side: the same index means the same quality in both.
  const boxes = QUALITIES.map(() => ref());
  const ticks = QUALITIES.map(() => ref());
  const yields = ref<Label>();
  return (
    <node frame="row" width={WIDTH} height={112} left={36} bottom={38}>
      {use(smelt_bar, { bind: ui.smelting, ndChoice: choice, ndQualities: boxes, ndTicks: ticks, lbYield: yields })}
      <label bind={ui.lbCount} left={28} centerY={1} {...look.value} fontSize={28} />
      <TextButton
        node={ui.ndSmelt}
        text="熔 炼"
        width={190}
        height={84}
        right={16}
        centerY={0}
        click={ui.didClickSmelt}
      />
      <TextButton
        node={ui.ndCardSmelt}
        text="熔炼"
        label={ui.lbVerb}
        width={190}
        height={84}
        right={16}
        centerY={0}
        click={ui.didClickCardSmelt}
      />
      <node node={choice} left={0} right={0} top={-126} bottom={0} active={false}>
        <layout type="horizontal" left={10} top={0}>
          {QUALITIES.map((text, i) => (
            <button node={boxes[i]} width={BOX} height={72} data={i + 1} click={ui.didClickSelectQuality}>
              <Tick tick={ticks[i]} size={36} left={0} centerY={0} />
              <label left={40} centerY={0} {...look.value} fontSize={22} string={text} />
            </button>
          ))}
        </layout>
        <label bind={yields} left={14} top={72} width={620} height={44} overflow="shrink" {...look.note} />
        <TextButton
          role="silk"
          text="取 消"
          width={190}
          height={84}
          left={16}
          bottom={14}
          click={ui.didClickCloseSmelt}
        />
      </node>
    </node>
  );
};
