/*
 * Lays out a wheel of twelve slots with the jackpot in its middle, and below it the winners' list,
 * the skip box and the draw buttons. Each slot holds both a prize and a jackpot share in the same
 * spot and starts with the prize showing. The slots are bound by place from 0, and the ring gets
 * them in that same order, so an index means the same slot to the ring and to the component.
 */
import { type Label, type NodeProps, prefab, ref, type Slot, set, use } from '../../../engine';
import { CheckBox } from '../../../kit/controls/check';
import { TimeRibbon } from '../../../kit/controls/time';
import { DrawButtons } from '../../../kit/draws/buttons';
import { LIGHT, Ring } from '../../../kit/draws/ring';
import { full } from '../../../kit/full';
import { List } from '../../../kit/list';
import { Panel } from '../../../kit/panel';
import { PageScene } from '../../../kit/scenery/landscape';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { WEEKEND_PAGE } from '../activities/activity_window';
import { pool_slot } from './pool_slot';
import { pool_turntable_sys } from './pool_turntable_sys';
import winner from './pool_turntable2_unit.prefab';

/**
 * Places 0 to 11. The angle in placeOf counts on there being twelve of them.
 */
const SLOTS = Array.from({ length: 12 }, (_, place) => place);
const RADIUS = 262;
/** Above its middle, for the name below it. */
const ABOVE = 16;
/** What lies at three and at nine o'clock needs more room. */
const INWARDS = 8;
const SHARE = '#a3241f';

/**
 * Place 0 is at the top and each further place is 30 degrees on, clockwise, as sine gives x and
 * cosine gives y. Place 0 lands on x 0 and y 262 + 16 = 278.
 */
function placeOf(slot: number) {
  const angle = (slot * Math.PI) / 6;
  const [x, y] = [Math.sin(angle), Math.cos(angle)];
  // The remainder is 3 for places 3 and 9 alone. The sign turns the shift towards the middle on
  // both sides: x becomes 254 at place 3 and -254 at place 9.
  return { x: x * RADIUS - (slot % 6 === 3 ? INWARDS * Math.sign(x) : 0), y: y * RADIUS + ABOVE };
}

interface PoolSlotProps extends NodeProps {
  bind: Slot<pool_slot>;
  size: number;
}

/**
 * What is left in rest, such as x and y, goes to the outer node. The light is larger than the cell
 * by LIGHT and starts hidden, as does the share.
 */
const PoolSlot = ({ bind, size, ...rest }: PoolSlotProps) => {
  const [cell, light, prize, share] = [ref<item_cell>(), ref(), ref(), ref()];
  const text = ref<Label>();
  return (
    <node width={size} height={size} {...rest}>
      {use(pool_slot, { bind, cell, ndLight: light, ndPrize: prize, ndShare: share, lbShare: text })}
      <node node={light} frame="select" width={size + LIGHT} height={size + LIGHT} active={false} />
      <node node={prize}>
        <ItemCell bind={cell} size={size} named nameWidth={118} />
      </node>
      <node node={share} y={8} active={false}>
        <node frame="itemicon/ingot-bare" width={70} height={70} y={10} />
        <label bind={text} y={-34} {...look.value} fontSize={30} color={SHARE} />
        <label y={-62} {...look.value} fontSize={22} color={SHARE} string="奖池" />
      </node>
    </node>
  );
};

/**
 * Places 0, 3, 6 and 9 are 84 wide, the others 76.
 */
export default prefab(pool_turntable_sys, ui => (
  <node {...full}>
    {set(ui.winFull, true)}
    <PageScene picture="scene/draw-valley" height={WEEKEND_PAGE}>
      <Ring bind={ui.ring} slots={SLOTS.map(slot => ui.slots[slot])} width={716} height={724} top={56} centerX={0}>
        <node frame="scene/mill-wheel" />
        {SLOTS.map(slot => (
          <PoolSlot bind={ui.slots[slot]} size={slot % 3 ? 76 : 84} {...placeOf(slot)} />
        ))}
        <label y={64} {...look.plate} fontSize={28} string="奖池" />
        <node frame="mill-plate" width={250} height={66} y={14}>
          <label bind={ui.lbJackpot} y={1} {...look.accent} fontSize={40} />
        </node>
      </Ring>
    </PageScene>
    <node width={720} centerX={0} top={0} bottom={0}>
      <TimeRibbon bind={ui.time} left={14} top={10} />
      <node node={ui.ndFirst} frame="row-on" width={116} height={156} right={10} top={6}>
        <label top={6} centerX={0} {...look.value} color={SHARE} string="首抽" />
        <ItemCell bind={ui.first} size={74} named nameWidth={108} y={3} />
      </node>
      <Panel height={302} bottom={12} centerX={0}>
        <node frame="panel-well" width={440} height={92} left={20} top={18}>
          <label node={ui.ndNobody} {...look.note} string="奖池满满，静候有缘人" />
          <List bind={ui.svWinners} item={winner} width={420} top={5} bottom={5} centerX={0} />
        </node>
        <CheckBox bind={ui.skip} text="跳过动画" width={170} right={26} top={26} />
        <DrawButtons bind={ui.buttons} draw={ui.didClickDraw} />
      </Panel>
    </node>
  </node>
));
