/*
 * Lays out a desert with a carpet, whose edge carries fourteen prize places, and a panel to
 * choose, draw and reset. PLACES gives the order for both the slots and the places drawn, so
 * index, prize reference and the light's path stay in step. Each place is built by Place, which
 * joins its nodes to a component through references.
 */
import { type NodeProps, prefab, ref, type Slot, type Sprite, set, use } from '../../../engine';
import { type Click, Press, TextButton } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { LIGHT, Ring } from '../../../kit/draws/ring';
import { full } from '../../../kit/full';
import { Stamp } from '../../../kit/offers/stamps';
import { Panel } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { Landscape } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { HEADER, RuleButton, TitleBar, WIDTH } from '../../../kit/window';
import { consumer_choice_sys } from './consumer_choice_sys';
import { consumer_choice_unit } from './consumer_choice_unit';

/**
 * Size of the icon; the light around it is larger by LIGHT.
 */
const CELL = 86;
/** Its upper edge, from the lower one of the land. */
const CARPET = { top: 908, height: 640 };
/**
 * Where the first place lies, and the steps to the next. Column 4 starts at 17 + 4 * 138 = 569 and
 * row 3 at 3 * 149 = 447, so the last row ends at 589, within the ring's 600.
 */
const RUG = { left: 17, top: 32, column: 138, row: 149 };
/**
 * Smaller than the steps, which leaves gaps of 8 between columns and 7 between rows.
 */
const SEAT = { width: 130, height: 142 };
/** Column and row of each prize, clockwise from the upper left. */
const PLACES = [
  ...[0, 1, 2, 3, 4].map(column => [column, 0]),
  ...[1, 2].map(row => [4, row]),
  ...[4, 3, 2, 1, 0].map(column => [column, 3]),
  ...[2, 1].map(row => [0, row]),
];

interface PlaceProps extends NodeProps {
  /**
   * Where the finished component is put, for the view to find.
   */
  bind: Slot<consumer_choice_unit>;
  /**
   * Called when the empty place is tapped.
   */
  choose: Click;
}

/**
 * The references are made first, because the component is given them before the nodes they point
 * to are declared. Later nodes lie over earlier ones: light, icon, stamp, and at the top a button
 * that covers the whole seat. Light, stamp and button start hidden, so a place shows no state
 * before it is given one.
 */
const Place = ({ bind, choose, ...rest }: PlaceProps) => {
  const [cell, light, seat] = [ref<item_cell>(), ref(), ref<Sprite>()];
  const [drawn, free] = [ref(), ref()];
  return (
    <node {...SEAT} {...rest}>
      {use(consumer_choice_unit, {
        bind,
        cell,
        ndLight: light,
        spSeat: seat,
        seat: 'rug-slot',
        ndGet: drawn,
        ndBg: free,
      })}
      <sprite bind={seat} frame="rug-slot" />
      <node node={light} frame="select" width={CELL + LIGHT} height={CELL + LIGHT} y={13} active={false} />
      <ItemCell bind={cell} size={CELL} named nameWidth={104} y={13} />
      <Stamp kind="got" node={drawn} scale={0.72} y={13} active={false} />
      <Press node={free} {...SEAT} active={false} click={choose}>
        <node frame="add" />
      </Press>
    </node>
  );
};

/**
 * Shared by the buttons at the sides. The three on the left lie on the same spot, so the view must
 * show no more than one of them.
 */
const SIDE = { width: 178, height: 82, bottom: 36 } as const;

/**
 * The grey reset button looks switched off but still takes taps, so that the view can tell the
 * player why there is no reset yet. An empty place opens the same choice as the button does.
 */
export default prefab(consumer_choice_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    {set(ui.hideMain, true)}
    <Landscape
      picture="scene/draw-desert"
      height={1440}
      front={
        <node width={WIDTH} height={CARPET.height} anchor={[0.5, 1]} y={CARPET.top}>
          <node frame="scene/carpet" top={0} centerX={0} />
          <node frame="scene/camel" scale={0.9} x={-64} top={190} />
          <node top={430} centerX={146}>
            <Figure name="rug-trader" size={0.42} />
          </node>
          <Ring
            bind={ui.ring}
            slots={PLACES.map((_, place) => ui.prizes[place])}
            left={0}
            right={0}
            top={RUG.top}
            height={600}
          >
            {PLACES.map(([column, row], place) => (
              <Place
                bind={ui.prizes[place]}
                left={RUG.left + column * RUG.column}
                top={row * RUG.row}
                choose={ui.didClickChoose}
              />
            ))}
          </Ring>
        </node>
      }
    />
    <node width={WIDTH} centerX={0} top={HEADER} bottom={0}>
      <TimeRibbon bind={ui.time} left={14} top={10} />
      <Panel height={210} bottom={12} centerX={0}>
        <layout type="horizontal" top={16} centerX={0}>
          <label {...look.name} string="抽奖次数：" />
          <label bind={ui.lbCount} {...look.name} />
        </layout>
        <TextButton node={ui.ndChoose} role="silk" text="选择奖励" {...SIDE} left={24} click={ui.didClickChoose} />
        <TextButton node={ui.ndReset} role="silk" text="重置" {...SIDE} left={24} click={ui.didClickReset} />
        <TextButton
          node={ui.ndResting}
          role="off"
          interactable
          text="重置"
          {...SIDE}
          left={24}
          click={ui.didClickReset}
        />
        <TextButton role="main" text="抽奖" width={258} height={98} bottom={30} centerX={0} click={ui.didClickDraw} />
        <TextButton role="jade" text="自动" label={ui.lbAuto} {...SIDE} right={24} click={ui.didClickAuto} />
      </Panel>
    </node>
    <TitleBar title="随心选" back={ui.close}>
      <RuleButton click={ui.didClickRule} />
    </TitleBar>
  </node>
));
