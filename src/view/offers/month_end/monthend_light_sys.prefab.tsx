/*
 * Lays out the lamps over a night scene, with the sum of their rates above and the rewards of the
 * chosen lamp in a panel below. `Lamp` builds a button for each entry of `LAMPS` and ties a
 * `monthend_light_unit` to it through a slot of `ui.lamps`. A click hands the lamp's place to the
 * view, which then fills the panel.
 */
import { type Label, prefab, ref, type Slot, type Sprite, use } from '../../../engine';
import type { Click } from '../../../kit/button';
import { full } from '../../../kit/full';
import { PriceButton } from '../../../kit/offers/price';
import { Heading } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { Foreroom } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { WIDTH } from '../../../kit/window';
import { monthend_light_sys } from './monthend_light_sys';
import { monthend_light_unit } from './monthend_light_unit';

/** Of the sky with the ground below it, of which a window as high as the canvas shows the lower part. */
const NIGHT = 1020;
/**
 * Height kept free below the scene. The panel takes 18 less, so 360, and stands 14 above the edge,
 * which leaves a gap of 4.
 */
const REWARDS = 378;
/** Of each lamp, from the middle of the scene's lower edge. */
const LAMPS = [
  [278, 419],
  [252, 209],
  [76, 181],
  [48, 385],
  [-72, 453],
  [-182, 519],
  [-290, 461],
];

const SUM = {
  font: 'body',
  fontSize: 84,
  bold: 900,
  color: '#ffd23c',
  outline: { width: 6, color: 0x8e1d1d },
} as const;

interface LampProps {
  bind: Slot<monthend_light_unit>;
  /**
   * From 0, and within `LAMPS`, whose entry is taken apart at once.
   */
  place: number;
  /**
   * Gets the button's `data`, here the place, as its second argument.
   */
  choose: Click;
}

const Lamp = ({ bind, place, choose }: LampProps) => {
  const [x, y] = LAMPS[place];
  // These refs join the nodes drawn below to the fields of the lamp's component, so each must be
  // passed both to `use` and to its node.
  const [ring, lamp] = [ref(), ref<Sprite>()];
  const [number, rate] = [ref<Label>(), ref<Label>()];
  return (
    <button x={x} y={y} width={128} height={206} zoom={1} quick data={place} click={choose}>
      {use(monthend_light_unit, { bind, spLamp: lamp, ndRing: ring, lbNumber: number, lbRate: rate })}
      <node node={ring} frame="lamp-ring" y={-26} active={false} />
      <sprite bind={lamp} frame="lamp-off" y={38} scale={0.86} />
      <label bind={number} {...look.scene} y={-59} />
      <label bind={rate} {...look.scene} fontSize={22} y={-86} />
    </button>
  );
};

/**
 * The place in `LAMPS` is also the slot in `ui.lamps`, by which the view picks status, rate and
 * rewards, so reordering the positions changes which lamp stands where. The price button and
 * `lbWhy` share the foot of the panel: the view shows the button for a lamp that is ready, and a
 * text only for one that still waits.
 */
export default prefab(monthend_light_sys, ui => (
  <node {...full}>
    <Foreroom picture="scene/lamps" height={NIGHT} bottom={REWARDS}>
      <node frame="scene/lamp-path" anchor={[0.5, 0]} />
      <Figure name="zhugeliang" size={0.56} x={-210} y={60} />
      {LAMPS.map((_lamp, place) => (
        <Lamp bind={ui.lamps[place]} place={place} choose={ui.didClickLamp} />
      ))}
    </Foreroom>
    <node width={WIDTH} centerX={0} top={0} bottom={0}>
      <layout type="horizontal" align="center" spacingX={12} right={26} top={22}>
        <label {...look.plate} fontSize={40} string="返利" />
        <rich bind={ui.rtSum} {...SUM} />
      </layout>
    </node>
    <node frame="panel-silk" width={692} height={REWARDS - 18} bottom={14} centerX={0}>
      <Heading label={ui.lbRewards} top={24} />
      <ItemRow bind={ui.rewards} named spacingX={30} top={80} centerX={0} />
      <PriceButton bind={ui.price} width={230} scale={1.3} bottom={24} centerX={0} click={ui.didClickLight} />
      <label bind={ui.lbWhy} {...look.body} bottom={54} centerX={0} />
    </node>
  </node>
));
