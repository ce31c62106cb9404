import { Block, prefab, use } from '../../../engine';
import { MiniButton } from '../../../kit/button';
import { number_keys_unit } from './number_keys_unit';

const KEYS = ['1', '2', '3', '4', '5', '6', '7', '8', '9', 'C', '0', 'OK'];
const WORDS: Record<string, string> = { OK: '确定', C: '退格' };

export default prefab(number_keys_unit, ui => (
  <node frame="panel-silk" width={430} height={400}>
    {use(Block)}
    {KEYS.map((key, i) => (
      <MiniButton
        text={WORDS[key] ?? key}
        width={116}
        x={((i % 3) - 1) * 126}
        y={135 - Math.floor(i / 3) * 90}
        data={key}
        click={ui.didClickKey}
      />
    ))}
  </node>
));
