/*
 * Lays out the popup that unlocks the premium order: a framed scene, an intro, a grid of prizes
 * and a large price button. The grid holds a single inactive prize, which the popup's class passes
 * to drawEach together with the reward items.
 */
import { prefab, type RichText, ref, use } from '../../../engine';
import { full } from '../../../kit/full';
import { PriceButton } from '../../../kit/offers/price';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { actGeneral_pop } from './actGeneral_pop';
import { order_prize } from './order_prize';

/**
 * The scene ends at 64 + 318 = 382, which leaves 20 above the intro at 402.
 */
const SCENE = { width: 536, height: 318 };
/** Against its drawing, and of the price tag. */
const [SCALE, LARGE] = [0.92, 1.5];

/**
 * order_prize sits on the button itself and gets the text by ref, so the class can fill a prize
 * without searching for its label.
 */
const Prize = () => {
  const text = ref<RichText>();
  return (
    <button frame="row" width={262} height={74} zoom={1}>
      {use(order_prize, { rtText: text })}
      <rich bind={text} y={1} {...look.name} fontSize={26} />
    </button>
  );
};

/**
 * The grid is exactly two prizes wide, 262 + 14 + 262 = 538. The price button's width is divided
 * by LARGE because its parent is scaled by it: 277.3 times 1.5 gives 416 again.
 */
export default prefab(actGeneral_pop, ui => (
  <Popup view={ui} title="进阶战令" height={966}>
    <node {...SCENE} top={64} centerX={0}>
      <mask {...full}>
        <node frame="scene/enfeoff" y={70} scale={SCALE} />
        <node frame="rank-seal-3" y={-40} scale={1.16} />
      </mask>
      <node frame="frame-scene" left={-8} right={-8} top={-8} bottom={-8} />
    </node>
    <label bind={ui.lbIntro} top={402} centerX={0} {...look.name} fontSize={26} />
    <layout type="grid" width={538} spacingX={14} spacingY={8} top={452} centerX={0}>
      <node node={ui.ndPrize} width={262} height={74} active={false}>
        <Prize />
      </node>
    </layout>
    <node width={416} height={108} bottom={52} centerX={0}>
      <node scale={LARGE}>
        <PriceButton bind={ui.price} width={416 / LARGE} click={ui.didClickBuy} />
      </node>
    </node>
  </Popup>
));
