import { type Label, prefab, type Slot } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { ItemCell, Price } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { offline_sys } from './offline_sys';

const ROW = { left: 40, right: 40, height: 56 };
const BUTTON = { width: 172, bottom: 40 };

interface FactProps {
  caption: string;
  value: Slot<Label>;
  top: number;
}

const Fact = ({ caption, value, top }: FactProps) => (
  <node {...ROW} top={top}>
    <label left={12} {...look.note} fontSize={26} string={caption} />
    <label bind={value} right={12} {...look.value} fontSize={26} />
  </node>
);

interface YieldProps {
  cell: Slot<item_cell>;
  text: Slot<Label>;
  x: number;
}

const Yield = ({ cell, text, x }: YieldProps) => (
  <node x={x}>
    <ItemCell bind={cell} y={34} size={100} />
    <label bind={text} y={-42} {...look.value} fontSize={26} />
  </node>
);

export default prefab(offline_sys, ui => (
  <Popup view={ui} title="离线收益" height={670} tapToClose={false} close={ui.didClickFree}>
    <label top={62} centerX={0} {...look.note} string="主公不在时，将士们仍在征战" />
    <Fact caption="此前离线" value={ui.txtLastTime} top={104} />
    <Fact caption="本次离线" value={ui.txtNowOffTime} top={150} />
    <node frame="panel-well" left={36} right={36} top={212} height={224}>
      <Yield cell={ui.cells[0]} text={ui.txtReward2} x={-130} />
      <Yield cell={ui.cells[1]} text={ui.txtReward1} x={130} />
      <label bind={ui.txtMaxOffline} bottom={10} centerX={0} {...look.note} fontSize={22} />
    </node>
    <Price bind={ui.priceDouble} x={0} y={-158} />
    <Price bind={ui.priceFive} x={186} y={-158} />
    <TextButton text="领取" role="silk" {...BUTTON} centerX={-186} click={ui.didClickFree} />
    <TextButton text="双倍" role="jade" {...BUTTON} centerX={0} click={ui.didClickDouble} />
    <TextButton text="五倍" role="red" {...BUTTON} centerX={186} click={ui.didClickFive} />
  </Popup>
));
