/*
 * Lays out the abacus with twelve prizes on its rods and a great one on the beam, and under it the
 * luck, the milestones and the draw buttons. The order of places is shared with the view: slot,
 * prize reference and position all use the same index, and the great prize comes last. The view
 * relies on this when it cuts the slots down to the prizes that are left.
 */
import { prefab, set } from '../../../engine';
import { Press, RoundIcon, TextButton } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { DrawButtons } from '../../../kit/draws/buttons';
import { Prize, Ring } from '../../../kit/draws/ring';
import { Milestones } from '../../../kit/offers/milestones';
import { Stamp } from '../../../kit/offers/stamps';
import { Panel, Plate } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { Foreroom } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { Price } from '../../../kit/things/item';
import { RuleButton, Window } from '../../../kit/window';
import { abacus_sys } from './abacus_sys';

/** Rods from the middle to the right; above the beam and below it. */
const RODS = [55, 165, 275];
/**
 * Heights from the middle of the ring. With the rods at 55, 165 and 275 on both sides, neighbours
 * are 110 apart, also across the middle.
 */
const [ABOVE, BELOW] = [168, -128];
/** Clockwise from the one right of the middle above. */
const PLACES = [
  ...RODS.map(x => [x, ABOVE]),
  ...RODS.toReversed().map(x => [x, BELOW]),
  ...RODS.map(x => [-x, BELOW]),
  ...RODS.toReversed().map(x => [-x, ABOVE]),
];
/** Lies on the beam. */
const GREAT = PLACES.length;

/**
 * The great prize has a node of its own, so the view can pale it without paling the stamp, which
 * is its sibling and lies over it. The slots are the twelve places plus GREAT, which is 12, so
 * ui.prizes[12] is the prize on the beam.
 */
export default prefab(abacus_sys, ui => (
  <Window view={ui} title="神机算盘" corner={<RuleButton click={ui.didClickRule} />}>
    {set(ui.winFull, true)}
    <Foreroom picture="scene/draw-study" height={630} bottom={794} ground="#bc7d47">
      <node x={44} y={78}>
        <Figure name="zhugeliang" size={0.66} />
      </node>
    </Foreroom>
    <Ring
      bind={ui.ring}
      slots={[...PLACES, GREAT].map((_, place) => ui.prizes[place])}
      width={704}
      height={560}
      bottom={402}
      centerX={0}
    >
      <node frame="scene/abacus" />
      {PLACES.map(([x, y], place) => (
        <Prize bind={ui.prizes[place]} seat="abacus-bead" seatY={-63} named nameWidth={92} x={x} y={y} />
      ))}
      <node node={ui.ndGreat}>
        <Prize bind={ui.prizes[GREAT]} size={108} named="dark" nameWidth={150} y={10} />
      </node>
      <Stamp kind="got" node={ui.ndHad} y={10} active={false} />
      <TextButton role="silk" text="大奖预览" width={188} height={72} x={-216} click={ui.didClickReward} />
      <Press frame="btn-price-silk" width={200} height={72} x={216} click={ui.didClickUpdate}>
        <label x={-34} y={3} {...look.buttonSilk} fontSize={28} string="刷新" />
        <Price bind={ui.refresh} x={42} y={3} />
      </Press>
    </Ring>
    <TimeRibbon bind={ui.time} left={14} top={10} />
    <RoundIcon
      icon="icon-lucky-shop"
      text="幸运商店"
      right={22}
      top={14}
      width={80}
      height={80}
      click={ui.didClickShop}
    />
    <Panel height={374} bottom={12} centerX={0}>
      <Plate label={ui.lbLuck} fontSize={28} width={242} height={56} top={-38} centerX={0} />
      <Milestones bind={ui.track} choose={ui.didClickBox} top={36} centerX={0} />
      <DrawButtons bind={ui.buttons} draw={ui.didClickDraw} />
    </Panel>
  </Window>
));
