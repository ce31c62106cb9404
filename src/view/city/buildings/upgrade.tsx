/*
 * Pieces shared by the building views: the price with its upgrade button, the seal for the last
 * level, the framed building and the card of a yield. They take the view's members as `ui` or a
 * slot as `bind` and attach them to nodes, and the scripts fill those later. Price and remaining
 * time lie on the same plate, so the script shows one in place of the other.
 */
import { type Label, type Members, type Node, type NodeProps, ref, type Slot, type Sprite, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Seal } from '../../../kit/offers/stamps';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import type { city_base } from './city_base';
import { yield_card } from './yield_card';

/**
 * Names just the members that the block binds, so a view can pass its `ui` whatever else it holds.
 */
type Upgradable = Pick<
  city_base,
  'ndGoods' | 'txtItemName' | 'txtGoodsNum' | 'txtUpTime' | 'txtBtnName' | 'ndTop' | 'didClickUpLv'
>;

/**
 * `width` sizes the price plate and not the whole block, which is at least 306 wide: the default
 * 300 gives 306, the camp's 330 gives 330. The height is fixed at 182. `node` goes to the inner
 * node that holds price and button; the seal is its sibling, so hiding `node` leaves the seal free
 * to show.
 */
interface UpgradeProps extends Omit<NodeProps, 'width' | 'height'> {
  ui: Members<Upgradable>;
  /** Of the price. */
  width?: number;
}

/** Says that there is nothing left to raise, where the button was. */
export const TopSeal = ({ ui, ...rest }: { ui: Members<Pick<city_base, 'ndTop'>> } & NodeProps) => (
  <Seal node={ui.ndTop} text="已至顶级" rotation={-8} active={false} {...rest} />
);

/** What the next level costs, or how long it still takes, above the button that raises the building. */
export const Upgrade = ({ ui, node, width = 300, ...rest }: UpgradeProps) => (
  <node width={Math.max(width, 306)} height={182} {...rest}>
    <node node={node} {...full}>
      <node frame="panel-well" top={0} centerX={0} width={width} height={54}>
        <layout node={ui.ndGoods} type="horizontal" align="center" spacingX={8}>
          <node frame="ico-support" width={42} height={42} />
          <label bind={ui.txtItemName} {...look.note} />
          <label bind={ui.txtGoodsNum} {...look.value} fontSize={26} />
        </layout>
        <label bind={ui.txtUpTime} {...look.value} fontSize={30} />
      </node>
      <TextButton role="main" text="升级" label={ui.txtBtnName} bottom={0} centerX={0} click={ui.didClickUpLv} />
    </node>
    <TopSeal ui={ui} scale={2} />
  </node>
);

/**
 * The node's own `name` is left out because here it is the slot of the label on the plate.
 */
interface BuildingViewProps extends Omit<NodeProps, 'name'> {
  picture: Slot<Sprite>;
  /** On the lower rim. */
  name: Slot<Label>;
}

/** A building by itself, in a frame. */
export const BuildingView = ({ picture, name, ...rest }: BuildingViewProps) => (
  <FramedScene picture="scene/outskirts" width={536} height={262} {...rest}>
    <sprite bind={picture} anchor={[0.5, 0]} y={-118} scale={1.16} />
    <layout type="horizontal" frame="city-plate" y={-116} padLeft={26} padRight={26} padTop={2} padBottom={4}>
      <label bind={name} {...look.scene} />
    </layout>
  </FramedScene>
);

interface YieldProps extends NodeProps {
  /**
   * Receives the `yield_card` itself, so that the owner can call `setLevel` on it.
   */
  bind: Slot<yield_card>;
  /** Of the next level. */
  isNext?: boolean;
}

/** What a building brings at a level. The script gives it with `setLevel`. */
export const Yield = ({ bind, isNext, ...rest }: YieldProps) => {
  // Made anew on each call, so two cards in one view never share a label.
  const [name, period] = [ref<Label>(), ref<Label>()];
  // Two places, hence at most two rewards: a third one in the table would not be drawn.
  const things = [0, 1].map(() => ({ holder: ref<Node>(), icon: ref<Sprite>(), count: ref<Label>() }));
  // The next level gets its own colour on name and amounts, to match the other row frame; the
  // period keeps the look's colour.
  const color = isNext ? '#2b8b7c' : '#3b2a2a';
  // The component takes the refs as three lists in the same order, because it finds a reward's
  // holder, icon and amount by one index.
  return (
    <node frame={isNext ? 'row-on' : 'row'} width={236} height={126} {...rest}>
      {use(yield_card, {
        bind,
        lbName: name,
        lbPeriod: period,
        things: things.map(({ holder }) => holder),
        icons: things.map(({ icon }) => icon),
        counts: things.map(({ count }) => count),
      })}
      <label bind={name} y={38} {...look.value} color={color} />
      <label bind={period} y={4} {...look.note} fontSize={22} />
      <layout type="horizontal" align="center" spacingX={16} y={-34}>
        {things.map(({ holder, icon, count }) => (
          <layout node={holder} type="horizontal" align="center" spacingX={6}>
            <sprite bind={icon} sizeMode="custom" width={36} height={36} />
            <label bind={count} {...look.value} fontSize={26} color={color} />
          </layout>
        ))}
      </layout>
    </node>
  );
};
