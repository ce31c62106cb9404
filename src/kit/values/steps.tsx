import { type NodeProps, ref, type Slot, use } from '../../engine';
import { Plate } from '../panel';
import type { attribute_list } from './attribute_list';
import { Attributes } from './attributes';
import { now_next } from './now_next';

const COLUMN = 290;
const LINE = 40;
const LINES = { columns: 1, left: 14, top: 10, spacingY: LINE - 34 };

interface NowNextProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<now_next>;
  /** Attributes below each other. */
  lines: number;
}

/** What a step brings, before it is paid, or that there is none left. The script tells it with `setGains`, or with `setStep`. */
export const NowNext = ({ bind, lines, ...rest }: NowNextProps) => {
  const [after, top] = [ref(), ref()];
  const [now, next] = [ref<attribute_list>(), ref<attribute_list>()];
  const height = lines * LINE + 14;
  return (
    <node width={2 * COLUMN + 74} height={height} {...rest}>
      {use(now_next, { bind, ndNext: after, ndTop: top, now, next })}
      <node node={after} width={2 * COLUMN + 74} height={height}>
        <node frame="arrow-next" />
        <node frame="panel-gain" width={COLUMN} height={height} right={0}>
          <Attributes bind={next} role="gain" width={COLUMN - 62} arrows={-36} {...LINES} />
        </node>
      </node>
      <Plate node={top} text="已满级" width={COLUMN - 40} height={70} right={20} />
      <node frame="panel-well" width={COLUMN} height={height} left={0}>
        <Attributes bind={now} role="plain" width={COLUMN - 28} {...LINES} />
      </node>
    </node>
  );
};
