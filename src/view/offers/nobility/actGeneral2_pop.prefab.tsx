/*
 * Lays out the popup that sells order levels: the present level on top and three packs side by
 * side below it. Each pack creates its own level_pack component and hands it refs to the nodes it
 * has to fill, while the popup's class gets the packs by their places. Numbers and prices are left
 * empty here and set at run time.
 */
import { type Label, type NodeProps, prefab, type RichText, ref, type Slot, type Sprite, use } from '../../../engine';
import { full } from '../../../kit/full';
import { PriceButton } from '../../../kit/offers/price';
import type { price_button } from '../../../kit/offers/price_button';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { actGeneral2_pop } from './actGeneral2_pop';
import { level_pack } from './level_pack';

/**
 * The order matters: a token's index picks the slot in ui.packs, and with it the rule and the
 * price of that pack.
 */
const TOKENS = ['order-token-bronze', 'order-token-silver', 'order-token'];

interface PackProps extends NodeProps {
  bind: Slot<level_pack>;
  token: string;
}

/**
 * The rest of the props, here x and y, go to the outer node. PriceButton gets no click, since
 * level_pack listens on its node.
 */
const Pack = ({ bind, token, ...rest }: PackProps) => {
  const [frame, price] = [ref<Sprite>(), ref<price_button>()];
  const [ndToken, lbToken] = [ref(), ref<Label>()];
  const [levels, count] = [ref<RichText>(), ref<Label>()];
  return (
    <node width={168} height={436} {...rest}>
      {use(level_pack, { bind, spFrame: frame, ndToken, lbToken, rtLevels: levels, lbCount: count, price })}
      <sprite bind={frame} frame="row" {...full} />
      <node node={ndToken} frame={token} top={14} centerX={0}>
        <label bind={lbToken} y={-14} {...look.scene} bold={900} fontSize={42} />
      </node>
      <rich bind={levels} y={-22} {...look.value} align="center" />
      <layout type="horizontal" spacingX={6} y={-92}>
        <label {...look.note} string="限购" />
        <label bind={count} {...look.value} />
      </layout>
      <PriceButton bind={price} width={152} bottom={16} centerX={0} />
    </node>
  );
};

/**
 * Packs stand 185 apart around the middle, at -185, 0 and 185; being 168 wide, they leave gaps of
 * 17.
 */
export default prefab(actGeneral2_pop, ui => (
  <Popup view={ui} title="购买等级" height={626}>
    <layout
      frame="panel-well"
      type="horizontal"
      spacingX={12}
      padLeft={40}
      padRight={40}
      padTop={10}
      padBottom={10}
      top={58}
      centerX={0}
    >
      <label {...look.body} color={look.note.color} string="当前战令等级" />
      <label bind={ui.lbLevel} {...look.name} />
    </layout>
    {TOKENS.map((token, place) => (
      <Pack bind={ui.packs[place]} token={token} x={185 * (place - 1)} y={-46} />
    ))}
  </Popup>
));
