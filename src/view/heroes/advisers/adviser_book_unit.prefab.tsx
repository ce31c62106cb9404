import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { look } from '../../../kit/text';
import { adviser_book_unit } from './adviser_book_unit';

export default prefab(adviser_book_unit, ui => (
  <node frame="row" width={540} height={98}>
    <sprite bind={ui.spCell} frame="cell-1" sizeMode="custom" width={78} height={78} left={12} centerY={1} />
    <label bind={ui.lbKind} {...look.plate} fontSize={36} x={-219} y={2} />
    <label bind={ui.lbName} {...look.value} fontSize={28} left={108} centerY={0} />
    <node node={ui.ndGreat} frame="slot-badge" width={72} height={36} left={250} centerY={0}>
      <label {...look.count} y={1} string="稀有" />
    </node>
    <TextButton role="silk" text="详情" width={136} height={74} right={10} centerY={0} click={ui.didClickDetail} />
  </node>
));
