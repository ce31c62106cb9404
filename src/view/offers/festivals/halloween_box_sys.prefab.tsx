/*
 * Lays out the page of boxes: the great prize on its stand at the top left, the floor, time and
 * keys beside it, and the tray of boxes below. The great prize and the boxes use the same unit, so
 * both can show an item or a place for choosing one.
 */
import { Button, prefab, use } from '../../../engine';
import { TimeRibbon } from '../../../kit/controls/time';
import { full } from '../../../kit/full';
import { Few } from '../../../kit/list';
import { Plate } from '../../../kit/panel';
import { Burst } from '../../../kit/scenery/burst';
import { look } from '../../../kit/text';
import { RuleButton } from '../../../kit/window';
import { halloween_box_sys } from './halloween_box_sys';
import box from './halloween_box_unit.prefab';
import { Town } from './town';

/**
 * Distance from one box to the next. Five columns take 4 * 128 + 104 = 616, which fits the tray's
 * 696; the gaps are 24 across and 26 down.
 */
const STEP = { x: 128, y: 130 };
/**
 * Must agree with CELL in the prefab of the box, or the gaps worked out from it no longer fit.
 */
const CELL = 104;

export default prefab(halloween_box_sys, ui => (
  <node {...full}>
    <Town />
    <node left={60} top={10} width={184} height={184}>
      <node scale={0.3} opacity={150} y={20}>
        <Burst />
      </node>
      <node frame="festival-stand" bottom={4} centerX={0} />
      <node scale={1.12} y={28}>
        <Few bind={ui.great} item={box} width={CELL} />
      </node>
    </node>
    <Plate label={ui.lbFloor} width={204} height={64} left={282} top={4} />
    <TimeRibbon bind={ui.time} left={278} top={78} />
    <layout
      frame="pill"
      type="horizontal"
      align="center"
      height={48}
      padLeft={14}
      padRight={20}
      spacingX={10}
      left={282}
      top={140}
    >
      <sprite bind={ui.spKey} sizeMode="custom" width={36} height={36} />
      <label bind={ui.lbKeys} {...look.scene} />
      {use(Button, { click: ui.didClickKeys })}
    </layout>
    <RuleButton right={20} click={ui.didClickRule} />
    <node frame="festival-tray" width={696} height={712} top={204} centerX={0}>
      <Few
        bind={ui.boxes}
        item={box}
        width={4 * STEP.x + CELL}
        spacingX={STEP.x - CELL}
        spacingY={STEP.y - CELL}
        y={0}
      />
    </node>
  </node>
));
