/*
 * Lays out the stage for `kit_units_unit` and two rows of buttons below it. The upper row gives
 * orders to the units, the lower one picks an effect by its id and plays it.
 */
import { prefab } from '../../../engine';
import { MiniButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { look } from '../../../kit/text';
import { kit_units_unit } from './kit_units_unit';

/**
 * Shared by both button rows, so that they keep the same gaps.
 */
const ROW = { spacingX: 6, type: 'horizontal' } as const;

/**
 * `ndUnits` and `ndEffects` have the same anchoring, so a position in one means the same spot in
 * the other.
 */
export default prefab(kit_units_unit, ui => (
  <node {...full}>
    <node node={ui.ndUnits} centerX={0} bottom={200} />
    <node node={ui.ndEffects} centerX={0} bottom={200} />
    <layout {...ROW} centerX={0} bottom={92}>
      <MiniButton text="转身" width={108} click={ui.didClickTurn} />
      <MiniButton text="行走" width={108} click={ui.didClickWalk} />
      <MiniButton text="攻击" width={108} click={ui.didClickHit} />
      <MiniButton text="增益" width={108} click={ui.didClickBuff} />
      <MiniButton text="阵亡" width={108} click={ui.didClickDie} />
      <MiniButton text="复活" width={108} click={ui.didClickRevive} />
    </layout>
    <layout {...ROW} centerX={0} bottom={6}>
      <MiniButton text="‹" click={ui.didClickBack} />
      <node width={180} height={80}>
        <label bind={ui.lbEffect} {...look.scene} fontSize={30} />
      </node>
      <MiniButton text="›" click={ui.didClickOn} />
      <MiniButton text="播放特效" width={180} click={ui.didClickPlay} />
    </layout>
  </node>
));
