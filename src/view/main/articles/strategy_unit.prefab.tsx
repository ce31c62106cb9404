import { prefab } from '../../../engine';
import { Seal } from '../../../kit/offers/stamps';
import { look } from '../../../kit/text';
import { strategy_unit } from './strategy_unit';

const LIKE = 146;

export default prefab(strategy_unit, ui => (
  <button frame="row" width={696} height={115} zoom={1} click={ui.didClickThisBtn}>
    <Seal label={ui.lbKind} left={14} centerY={0} scale={0.8} />
    <label bind={ui.lbTitle} left={120} right={LIKE + 12} centerY={0} height={40} overflow="shrink" {...look.name} />
    <fill right={LIKE - 2} centerY={0} width={2} height={72} color="#e3cc9b" />
    <button right={0} centerY={0} width={LIKE} height={115} click={ui.didClickFinger}>
      <sprite bind={ui.spLike} frame="like-off" y={18} />
      <layout type="horizontal" align="center" spacingX={6} y={-30}>
        <label bind={ui.lbLike} {...look.note} fontSize={22} />
        <label bind={ui.lbCount} {...look.value} fontSize={22} />
      </layout>
    </button>
  </button>
));
