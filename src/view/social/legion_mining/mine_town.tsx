import { type Members, use } from '../../../engine';
import { turning } from '../../../kit/scenery/turning';
import { look } from '../../../kit/text';
import type { legion_mining_unit } from './legion_mining_unit';

interface MineTownProps {
  ui: Members<legion_mining_unit>;
  quality: number;
  /** Of the picture. */
  scale: number;
  width: number;
  height: number;
  /** Where flag and head hang, and where the profit hovers, from the gate. */
  flag: readonly [x: number, y: number];
  head: readonly [x: number, y: number];
  profit: readonly [x: number, y: number];
}

/** Where the gate stands in the picture of each quality. */
const GATES = [
  [0.48, 0.15],
  [0.5, 0.135],
  [0.5, 0.12],
] as const;
/** From the gate down to the end of the texts. */
const BELOW = 100;
const TEXT = { height: 30, align: 'center', overflow: 'shrink' } as const;

/** A city of the ore war with all that hangs on it. The larger ones only have more room. */
export const MineTown = ({ ui, quality, scale, width, height, flag, head, profit }: MineTownProps) => (
  <button width={width} height={height} click={ui.didClickCity}>
    <node y={BELOW - height / 2}>
      <node frame={`mine-town-${quality}`} anchor={GATES[quality - 1]} scale={scale} />
      <node frame="city-plate" width={136} height={38} y={-24}>
        <label bind={ui.txtName} left={8} right={8} centerY={1} {...TEXT} {...look.scene} />
      </node>
      <label bind={ui.txtHolder} y={-56} width={width - 4} {...TEXT} {...look.accent} fontSize={23} />
      <label bind={ui.txtCount} y={-83} width={width - 4} {...TEXT} {...look.scene} fontSize={23} />
      <node node={ui.ndTruce} frame="truce" y={58} />
      <node x={flag[0]} y={flag[1]}>
        <sprite bind={ui.spProduction} frame="pennant" sizeMode="custom" width={80} height={66} />
        <label bind={ui.txtProduction} y={4} {...look.scene} fontSize={22} />
      </node>
      <node node={ui.ndHead} frame="cell-5" x={head[0]} y={head[1]} width={72} height={72}>
        <sprite bind={ui.spHead} sizeMode="custom" width={58} height={58} />
      </node>
      <node node={ui.ndProfit} x={profit[0]} y={profit[1]}>
        <node frame="glow" width={130} height={130}>
          {use(turning)}
        </node>
        <node node={ui.ndBubble} frame="city-bubble" width={72} height={82}>
          <node frame="itemicon/ingot-bare" y={7} width={44} height={44} />
        </node>
      </node>
    </node>
  </button>
);
