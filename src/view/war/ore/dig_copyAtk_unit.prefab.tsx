/*
 * Lays out one gallery of the board as a single button. Everything about the ore sits in
 * `ndContent`, which is hidden for a free place, while the gallery picture stays.
 */
import { prefab, use } from '../../../engine';
import { full } from '../../../kit/full';
import { breathing } from '../../../kit/scenery/breathing';
import { look } from '../../../kit/text';
import { dig_copyAtk_unit } from './dig_copyAtk_unit';

/** Scale of the miner's picture. */
const SIZE = 0.48;

/**
 * Heap and miner are in a node of their own, because the script mirrors it; labels and mark stay
 * outside, or their text would be reversed. The two marks share one spot and the script shows one
 * at most.
 */
export default prefab(dig_copyAtk_unit, ui => (
  <button width={226} height={288} zoom={1} click={ui.didClickThis}>
    <sprite frame="scene/ore-gallery" sizeMode="custom" {...full} />
    <node node={ui.ndOwn} frame="select" left={-6} right={-6} top={-10} bottom={-8} />
    <node node={ui.ndContent} {...full}>
      <node node={ui.ndScene}>
        <sprite bind={ui.spHeap} frame="ore-heap-1" sizeMode="custom" x={50} y={-22} width={122} height={84} />
        <sprite bind={ui.spMiner} anchor={[0.5, 0]} x={-26} y={-76} scale={SIZE}>
          {use(breathing)}
        </sprite>
      </node>
      <label bind={ui.txtOre} {...look.scene} centerX={0} top={32} />
      <node node={ui.ndMark} y={54}>
        <node node={ui.ndFree} frame="war-attack" width={44} height={44} />
        <node node={ui.ndBlocked} frame="city-lock" width={44} height={44} />
      </node>
      <label bind={ui.txtOwner} {...look.scene} centerX={0} top={206} />
      <label bind={ui.txtFacts} {...look.accent} fontSize={22} centerX={0} top={236} />
    </node>
  </button>
));
