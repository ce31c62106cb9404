/*
 * Lays out one group of ranks: a gate with its line of text, and below it the list that repeats
 * the rank cell for each entry.
 */
import { prefab } from '../../../engine';
import { Few } from '../../../kit/list';
import { look } from '../../../kit/text';
import { government_unit } from './government_unit';
import rank from './government2_unit.prefab';

export default prefab(government_unit, ui => (
  <layout type="vertical" width={664}>
    <node node={ui.ndGate} frame="rank-gate" width={664} height={112}>
      <label
        bind={ui.lbText}
        y={-27}
        width={480}
        height={36}
        align="center"
        overflow="shrink"
        {...look.scene}
        fontSize={27}
      />
    </node>
    <Few bind={ui.ranks} item={rank} width={664} />
  </layout>
));
