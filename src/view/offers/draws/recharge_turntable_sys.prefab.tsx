/*
 * Lays out a lantern scene with fourteen prizes in a grid of seats, over a panel with the payment
 * bar, the draws left and two buttons. FOURTEEN gives the column and row of each place, and both
 * the ring and the prizes are bound by that place, so its order is the path of the light.
 */
import { prefab, set, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { TimeRibbon } from '../../../kit/controls/time';
import { Prize, Ring } from '../../../kit/draws/ring';
import { full } from '../../../kit/full';
import { ProgressBar } from '../../../kit/gauge';
import { Panel } from '../../../kit/panel';
import { PageScene } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { WEEKEND_PAGE } from '../activities/activity_window';
import { FOURTEEN } from './fourteen';
import { lamp_riders } from './lamp_riders';
import { recharge_turntable_sys } from './recharge_turntable_sys';

/**
 * Seats are measured from the scene, while the prizes lie in the ring, whose top is 110. That is
 * why 110 is taken off again below; the two must change together.
 */
const SEAT = { width: 162, height: 134, left: 21, top: 124, column: 172, row: 138 };
/**
 * A cell is centred in its seat and then raised by ABOVE. Column 1 gives left 21 + 172 + 43 = 236,
 * and row 1 gives top 14 + 138 + 29 - 17 = 164.
 */
const CELL = 76;
/** Below it there is room for the name. */
const ABOVE = 17;

/**
 * The riders' picture stands twice, 312 apart, in a window 156 wide that clips whatever lies
 * outside it.
 */
export default prefab(recharge_turntable_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    <PageScene picture="scene/draw-lanterns" height={WEEKEND_PAGE}>
      <node frame="scene/lamp-turn" scale={0.98} top={262} centerX={0}>
        <node left={87} top={110} width={156} height={186} clips>
          <node>
            {use(lamp_riders, { bind: ui.riders })}
            {[-1, 0].map(place => (
              <node frame="lamp-riders" x={place * 312} y={-20} />
            ))}
          </node>
        </node>
      </node>
      <Ring
        bind={ui.ring}
        slots={FOURTEEN.map((_, place) => ui.prizes[place])}
        left={0}
        right={0}
        top={110}
        height={710}
      >
        {FOURTEEN.map(([column, row], place) => (
          <Prize
            bind={ui.prizes[place]}
            size={CELL}
            seat="lamp-slot"
            seatY={-ABOVE}
            named
            nameWidth={130}
            left={SEAT.left + column * SEAT.column + (SEAT.width - CELL) / 2}
            top={SEAT.top - 110 + row * SEAT.row + (SEAT.height - CELL) / 2 - ABOVE}
          />
        ))}
      </Ring>
    </PageScene>
    <node width={720} centerX={0} top={0} bottom={0}>
      <TimeRibbon bind={ui.time} left={14} top={10} />
      <Panel height={256} bottom={12} centerX={0}>
        <ProgressBar bind={ui.bar} role="gold" width={640} height={36} top={18} centerX={0} />
        <label bind={ui.lbHint} top={66} centerX={0} {...look.note} />
        <label
          bind={ui.lbCount}
          left={26}
          bottom={54}
          width={176}
          height={36}
          overflow="shrink"
          {...look.value}
          fontSize={26}
        />
        <TextButton role="main" text="抽奖" width={290} bottom={26} centerX={0} click={ui.didClickDraw} />
        <TextButton
          role="silk"
          text="概率说明"
          width={168}
          height={76}
          right={18}
          bottom={40}
          click={ui.didClickRate}
        />
      </Panel>
    </node>
  </node>
));
