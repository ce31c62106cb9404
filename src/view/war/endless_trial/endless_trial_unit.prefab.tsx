import { prefab } from '../../../engine';
import { ProgressBar } from '../../../kit/gauge';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { endless_trial_unit } from './endless_trial_unit';

export default prefab(endless_trial_unit, ui => (
  <node width={104} height={172}>
    <ItemCell bind={ui.cell} size={102} top={0} centerX={0} click={ui.didClickHero} />
    <ProgressBar bind={ui.health} width={100} height={26} top={108} centerX={0} />
    <label
      bind={ui.lbName}
      width={110}
      height={32}
      bottom={0}
      centerX={0}
      align="center"
      overflow="shrink"
      {...look.value}
    />
  </node>
));
