/*
 * Lays out the window of a hero's worn souls: the strip of heroes on top, the hero's figure among
 * four seats with buttons for the book and the shop, and below it a scrolling panel with the total
 * attributes and the suits. The `bind` and `node` entries fill the fields of `card_willsoul_sys`,
 * which does all the drawing of data; taps go back to its methods, and picking a hero in the strip
 * calls its `showHero`.
 */
import { type Label, type Node, prefab, ref, type Slot, type Sprite, use } from '../../../engine';
import { entity_static_player } from '../../../entities/entity_static_player';
import { RoundIcon } from '../../../kit/button';
import { Heading, Panel } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { Attributes } from '../../../kit/values/attributes';
import { RuleButton, Window } from '../../../kit/window';
import { HeroStrip } from '../pages/strip';
import { GearCell } from '../team/gear_cell';
import { card_willsoul_sys } from './card_willsoul_sys';
import { soul_suit } from './soul_suit';

/** From the middle of the scene, in reading order. */
const SEATS = [
  [-196, 132],
  [196, 132],
  [-196, -92],
  [196, -92],
];
/**
 * Shared by the headings, the attributes and the suit lines so that their edges meet; the scroll
 * around them is 16 wider.
 */
const WIDTH = 640;

/**
 * One line for a suit, which serves as the pattern: `showGains` has it copied for each row of the
 * suit table, so it starts inactive. The refs hand its sprite and labels to `soul_suit`, which
 * fills them in `setSuit`.
 */
const SuitLine = ({ node }: { node: Slot<Node> }) => {
  const ground = ref<Sprite>();
  const [caption, count, gains] = [ref<Label>(), ref<Label>(), ref<Label>()];
  return (
    <sprite bind={ground} node={node} frame="panel-well" width={WIDTH} height={46} active={false}>
      {use(soul_suit, { spGround: ground, lbCaption: caption, lbCount: count, lbGains: gains })}
      <label bind={caption} left={22} centerY={1} {...look.body} />
      <label bind={count} left={208} centerY={1} {...look.value} />
      <label bind={gains} right={22} centerY={1} {...look.value} />
    </sprite>
  );
};

/**
 * The order of `SEATS` decides which slot a seat is: the first cell becomes `slots[0]`, which the
 * view fills with the soul whose `equipIndex` is 1. Moving an entry moves the slot on the screen.
 */
export default prefab(card_willsoul_sys, ui => (
  <Window view={ui} title="战魂" corner={<RuleButton click={ui.didClickRule} />}>
    <HeroStrip bind={ui.strip} picked={ui.showHero} />
    <FramedScene picture="scene/souls" zoom={1.2} height={470} top={198} centerX={0}>
      <node x={2} y={-158} scale={1.85}>
        <node>{use(entity_static_player, { bind: ui.figure })}</node>
      </node>
      {SEATS.map(([x, y], slot) => (
        <GearCell bind={ui.slots[slot]} shape="seat" x={x} y={y} />
      ))}
      <RoundIcon icon="icon-notice" text="图鉴" width={76} height={76} left={4} top={172} click={ui.didClickBookBtn} />
      <RoundIcon icon="icon-shop" text="商店" width={76} height={76} right={4} top={172} click={ui.didClickShop} />
    </FramedScene>
    <Panel width={704} top={678} bottom={12} centerX={0}>
      <scroll width={WIDTH + 16} top={14} bottom={14} centerX={0}>
        <layout type="vertical" align="center" spacingY={22} padTop={12} padBottom={8}>
          <layout type="vertical" align="center" spacingY={12}>
            <Heading text="战魂属性" width={WIDTH} />
            <label node={ui.ndNothing} {...look.note} string="佩戴战魂后可提升武将属性" />
            <Attributes bind={ui.total} role="total" columns={3} width={WIDTH} />
          </layout>
          <layout type="vertical" align="center" spacingY={12}>
            <Heading text="战魂套装" width={WIDTH} />
            <layout type="vertical" spacingY={6}>
              <SuitLine node={ui.ndSuit} />
            </layout>
          </layout>
        </layout>
      </scroll>
    </Panel>
  </Window>
));
