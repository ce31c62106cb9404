/*
 * Lays out the view where the player gives a banquet: two stacked offers, one per kind, each with
 * a picture, its item, duration, prestige, price and a button. An offer creates refs for its
 * labels and sprites and hands them to a `banquet_offer` component, which later fills them from
 * the table row it gets. The offer's `type` travels as the button's data to `didClickHold`, which
 * uses it to find the same offer again.
 */
import { type Holder, type Label, type NodeProps, prefab, ref, type Slot, type Sprite, use } from '../../../engine';
import { type Click, TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { Panel, Plate } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { banquet_hold_sys } from './banquet_hold_sys';
import { banquet_offer } from './banquet_offer';
import { Diner } from './seats';

/**
 * Also the basis for `at`, so a change of size moves the diners along with the picture's corner.
 */
const SCENE = { width: 684, height: 280 };
const RIM = 6;
/** What the pictures go on with above that. */
const ABOVE = 240;

/**
 * `bind` puts the finished component into the view's `offers`, and the place there must be `type`
 * minus 1, because both the table row and the click are matched that way.
 */
interface OfferProps extends Holder, Pick<NodeProps, 'top'> {
  bind: Slot<banquet_offer>;
  /** Row of `banquet`. */
  type: 1 | 2;
  title: string;
  picture: string;
  click: Click;
}

/**
 * The refs live for one call, so the two offers never share a label. The plate and icon are bound
 * too, since the component swaps the frame by affordability and sets the icon from the price.
 */
const Offer = ({ bind, type, title, picture, click, top, children }: OfferProps) => {
  const [time, get, consume, num] = [ref<Label>(), ref<Label>(), ref<Label>(), ref<Label>()];
  const [cell, plate, icon] = [ref<item_cell>(), ref<Sprite>(), ref<Sprite>()];
  return (
    <Panel height={530} grows={ABOVE} top={top} centerX={0}>
      {use(banquet_offer, {
        bind,
        cell,
        txtTime: time,
        txtGet: get,
        txtConsume: consume,
        txtNum: num,
        spPlate: plate,
        spIcon: icon,
      })}
      <FramedScene
        picture={picture}
        {...SCENE}
        top={RIM}
        centerX={0}
        front={<Plate text={title} fontSize={32} width={300} bottom={-62} centerX={0} />}
      >
        {children}
      </FramedScene>
      <ItemCell bind={cell} size={102} left={32} bottom={56} />
      <label bind={time} left={158} bottom={140} {...look.body} />
      <label bind={get} left={158} bottom={98} {...look.body} />
      <label bind={consume} left={158} bottom={56} {...look.note} />
      <sprite bind={plate} frame="cost" right={54} bottom={138} width={178} height={46}>
        <sprite bind={icon} sizeMode="custom" left={24} centerY={0} width={38} height={38} />
        <label
          bind={num}
          left={66}
          right={14}
          centerY={0}
          height={36}
          align="center"
          overflow="shrink"
          {...look.value}
        />
      </sprite>
      <TextButton
        role={type === 1 ? 'jade' : 'red'}
        text="设宴"
        width={226}
        height={84}
        right={28}
        bottom={38}
        data={String(type)}
        click={click}
      />
    </Panel>
  );
};

/** From the upper left corner of what is seen of the scene. */
const at = (x: number, y: number) => ({ x: x - SCENE.width / 2, y: SCENE.height / 2 - y });

/**
 * Panels are 530 high, so the second at 545 leaves 12 below the first, which ends at 3 + 530 =
 * 533. For the diners, `at(172, 262)` gives x = 172 - 342 = -170 and y = 140 - 262 = -122,
 * measured from the centre with y upwards.
 */
export default prefab(banquet_hold_sys, ui => (
  <node {...full}>
    <Offer bind={ui.offers[0]} type={1} title="小宴" picture="scene/garden-tables" top={3} click={ui.didClickHold}>
      <Diner name="scholar" number={1} inGarden {...at(172, 262)} size={0.32} />
      <Diner name="lady-reader" number={3} inGarden {...at(516, 262)} size={0.32} mirrored />
    </Offer>
    <Offer bind={ui.offers[1]} type={2} title="盛宴" picture="scene/hall-tables" top={545} click={ui.didClickHold}>
      <Figure name="dancer" {...at(344, 264)} size={0.4} />
      <Diner name="zhangfei" number={0} {...at(146, 262)} size={0.32} />
      <Diner name="zhouyu" number={2} {...at(538, 262)} size={0.32} mirrored />
    </Offer>
  </node>
));
