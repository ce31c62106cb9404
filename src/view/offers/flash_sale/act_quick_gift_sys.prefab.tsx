import { type Members, prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { Countdown, Ribbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { PriceButton } from '../../../kit/offers/price';
import { Stamp } from '../../../kit/offers/stamps';
import { Heading, Panel } from '../../../kit/panel';
import { Burst } from '../../../kit/scenery/burst';
import { Foreroom } from '../../../kit/scenery/landscape';
import { look, SHORT } from '../../../kit/text';
import { ItemRow } from '../../../kit/things/item';
import { PRICE, SceneTitle } from '../first_recharge/offer_scene';
import { act_quick_gift_sys } from './act_quick_gift_sys';

const HEIGHT = 1280;
/** Of the street, and of the sky that the picture has over it for high windows. */
const [STREET, SKY] = [840, 320];
const LANTERNS = [124, 360, 596];
const BOXES = [58, 150, 242];
const MARK = { frame: 'badge', width: 36, height: 36, active: false };

export default prefab(act_quick_gift_sys, ui => (
  <node {...full}>
    <Foreroom picture="scene/night-street" height={STREET + SKY} bottom={HEIGHT - STREET} ground="#4d325d">
      <node frame="scene/night-square" anchor={[0.5, 0]} />
    </Foreroom>
    <node left={0} right={0} height={STREET} bottom={HEIGHT - STREET} clips>
      <node x={-126} y={-220} opacity={110}>
        <Burst />
      </node>
    </node>
    <node width={720} height={HEIGHT} centerX={0} bottom={0}>
      {LANTERNS.map((x, tier) => (
        <Lantern ui={ui} tier={tier} x={x - 360} />
      ))}
      <sprite bind={ui.spBox} frame="deal-box-1" x={-126} y={34} scale={1.24} />
      <rich bind={ui.rtPrice} x={200} y={82} {...PRICE} />
      <label bind={ui.lbBefore} x={200} y={-16} {...look.scene} fontSize={28}>
        <fill left={-3} right={-3} centerY={0} height={4} color={SHORT} />
      </label>
      <Panel top={824} height={440} centerX={0}>
        <Heading label={ui.lbContents} top={16} />
        <ItemRow bind={ui.rewards} size={106} named spacingX={4} top={62} centerX={0} />
        <node top={212} height={104} width={372} centerX={0}>
          <node node={ui.ndBuy} scale={1.44}>
            <PriceButton bind={ui.price} width={258} click={ui.onClickQuickGet} />
          </node>
          <TextButton
            text="领取"
            role="main"
            node={ui.ndClaim}
            label={ui.lbClaim}
            width={372}
            height={104}
            click={ui.onClickQuickGet}
          >
            <node {...MARK} active right={-6} top={-6} />
          </TextButton>
          <Stamp kind="got" node={ui.ndGot} />
        </node>
        <AllAtOnce ui={ui} />
      </Panel>
    </node>
    <SceneTitle title="限时特卖" close={ui.close} />
    <Ribbon top={126} centerX={0}>
      <label bind={ui.lbLeft} {...look.scene} />
      <Countdown bind={ui.time} inWords {...look.scene} />
    </Ribbon>
  </node>
));

interface PartProps {
  ui: Members<act_quick_gift_sys>;
}

/** Hangs over the street with the price of a pack. */
const Lantern = ({ ui, tier, x }: PartProps & { tier: number; x: number }) => (
  <button
    node={ui.ndLanterns[tier]}
    width={200}
    height={205}
    anchor={[0.5, 1]}
    x={x}
    y={460}
    data={tier}
    quick
    click={ui.didClickTier}
  >
    <fill width={4} height={600} y={290} color="#1b1a3f" />
    <sprite bind={ui.spLanterns[tier]} frame="deal-lantern-off" y={-98} />
    <label bind={ui.lbPrices[tier]} y={-78} {...look.windowTitle} font="body" />
    <node node={ui.ndMarks[tier]} {...MARK} right={14} top={14} />
  </button>
);

/** All packs together, for less. */
const AllAtOnce = ({ ui }: PartProps) => (
  <node node={ui.ndAll} frame="panel-lacquer" width={668} height={98} bottom={12} centerX={0}>
    {BOXES.map((left, place) => (
      <node frame={`deal-box-${place + 1}`} left={left - 42} bottom={10} width={84} height={78} />
    ))}
    <node node={ui.ndBuyAll} right={16} centerY={0} width={280} height={72}>
      <PriceButton bind={ui.priceAll} width={280} click={ui.onClickQuickGetAll} />
    </node>
    <TextButton
      text="全部领取"
      node={ui.ndClaimAll}
      label={ui.lbClaimAll}
      right={16}
      centerY={0}
      width={280}
      height={78}
      click={ui.onClickQuickGetAll}
    >
      <node {...MARK} active right={-6} top={-6} />
    </TextButton>
    <Stamp kind="got" node={ui.ndAllGot} right={70} centerY={0} />
  </node>
);
