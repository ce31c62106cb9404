import { type Label, prefab, type Slot } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full, inFrame } from '../../../kit/full';
import { Popup } from '../../../kit/popup';
import { Figure } from '../../../kit/scenery/figure';
import { look } from '../../../kit/text';
import { ItemCell, Price } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { ASIDE, offline_sys } from './offline_sys';

const WIDTH = 548;
const HALF = { width: 268, height: 76 };
const BUTTON = { width: 172, bottom: 40 };
/** Around the fire, from the middle of the scene; who comes first sits behind it. */
const PLACES = [
  { x: -4, y: -62, size: 0.25 },
  { x: -116, y: -84, size: 0.27 },
  { x: 116, y: -84, size: 0.27, mirrored: true },
  { x: -204, y: -98, size: 0.28 },
  { x: 206, y: -98, size: 0.28, mirrored: true },
];

interface FactProps {
  caption: string;
  value: Slot<Label>;
  x: number;
}

const Fact = ({ caption, value, x }: FactProps) => (
  <node frame="panel-well" {...HALF} height={54} top={352} x={x}>
    <label left={16} centerY={0} {...look.note} string={caption} />
    <label bind={value} right={16} centerY={0} {...look.value} />
  </node>
);

interface YieldProps {
  cell: Slot<item_cell>;
  text: Slot<Label>;
  x: number;
}

const Yield = ({ cell, text, x }: YieldProps) => (
  <node frame="row" {...HALF} height={116} top={416} x={x}>
    <ItemCell bind={cell} left={12} centerY={0} size={92} />
    <label bind={text} left={114} right={10} centerY={0} height={40} overflow="shrink" {...look.value} fontSize={26} />
  </node>
);

export default prefab(offline_sys, ui => (
  <Popup view={ui} title="离线收益" height={770} tapToClose={false} close={ui.didClickFree}>
    <node width={WIDTH} height={250} top={44} centerX={0}>
      <node {...inFrame} clips>
        <node frame="scene/campfire" />
        {PLACES.map((place, i) => <Figure sprite={ui.spHeroes[i]} after={0.4 * i} {...place} />).reverse()}
        <node frame="scene/camp-fire" y={-54} scale={0.74} />
      </node>
      <node frame="frame-scene" {...full} />
    </node>
    <label top={306} centerX={0} {...look.note} string="主公不在时，将士们仍在征战" />
    <Fact caption="此前离线" value={ui.txtLastTime} x={-140} />
    <Fact caption="本次离线" value={ui.txtNowOffTime} x={140} />
    <Yield cell={ui.cells[0]} text={ui.txtReward2} x={-140} />
    <Yield cell={ui.cells[1]} text={ui.txtReward1} x={140} />
    <label bind={ui.txtMaxOffline} top={542} centerX={0} {...look.note} fontSize={22} />
    <TextButton node={ui.ndFree} text="领取" role="silk" {...BUTTON} x={ASIDE} click={ui.didClickFree} />
    <node node={ui.ndPaid} {...full}>
      <Price bind={ui.priceDouble} x={0} y={-226} />
      <Price bind={ui.priceFive} x={-ASIDE} y={-226} />
      <TextButton text="双倍" role="jade" {...BUTTON} centerX={0} click={ui.didClickDouble} />
      <TextButton text="五倍" role="red" {...BUTTON} centerX={-ASIDE} click={ui.didClickFive} />
    </node>
  </Popup>
));
