/*
 * Draws a pack of gold as one pressable card: picture, amount, price and a pennant for the bonus.
 * The picture and the pennant are sprite lists, from which main_recharge_unit picks a frame by
 * index. The card and its price button share the same handler.
 */
import { SpriteList } from '../../../core/pictures/sprite_list';
import { frameByName, prefab, use } from '../../../engine';
import { Press } from '../../../kit/button';
import { PriceButton } from '../../../kit/offers/price';
import { look } from '../../../kit/text';
import { main_recharge_unit } from './main_recharge_unit';

/**
 * Makes a single entry that holds all named frames in order; the names must exist, since the
 * lookup is asserted and not checked.
 */
const frames = (...names: string[]) => [{ sprite: names.map(name => frameByName(name)!) }];
/**
 * The order counts: place 0 in the list shows pack-1, place 7 shows pack-8.
 */
const PACKS = [1, 2, 3, 4, 5, 6, 7, 8].map(place => `pack-${place}`);
const WORDS = { width: 100, align: 'center', overflow: 'resize', lineHeight: 27 } as const;

export default prefab(main_recharge_unit, ui => (
  <Press frame="row" width={328} height={260} click={ui.didClick}>
    <node frame="niche" left={10} top={10} width={308} height={156}>
      <sprite frame="pack-1">{use(SpriteList, { bind: ui.vexaSplit, spriteList: frames(...PACKS) })}</sprite>
    </node>
    <node frame="ico-ingot" left={12} bottom={24} width={46} height={46} />
    <label bind={ui.txtDiamond} left={62} bottom={28} {...look.name} fontSize={34} />
    <PriceButton bind={ui.price} width={148} right={10} bottom={10} click={ui.didClick} />
    <sprite node={ui.ndBonus} frame="pennant" left={10} top={4}>
      {use(SpriteList, { bind: ui.vexaBonus, spriteList: frames('pennant', 'pennant-triple') })}
      <label bind={ui.txtBonus} y={10} {...WORDS} {...look.scene} fontSize={23} />
    </sprite>
  </Press>
));
