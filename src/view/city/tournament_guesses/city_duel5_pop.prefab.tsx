import { prefab } from '../../../engine';
import { full } from '../../../kit/full';
import { CurrencyPill } from '../../../kit/gauge';
import { List } from '../../../kit/list';
import { Popup } from '../../../kit/popup';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { RuleButton } from '../../../kit/window';
import { PartBar } from '../../common/pages/part_bar';
import { city_duel5_pop } from './city_duel5_pop';
import row from './city_duel5_unit.prefab';

export default prefab(city_duel5_pop, ui => (
  <Popup view={ui} title="大会竞猜" titleLabel={ui.txtTitle} height={852}>
    <FramedScene picture="scene/guess" width={536} height={150} top={60} centerX={0}>
      <node {...full} clips>
        <Figure name="clerk" size={0.235} y={-66} />
      </node>
      <node frame="guess-table" y={-42} scale={0.77} />
      <CurrencyPill icon="itemicon/guess-ticket" amount={ui.txtItemCount} left={20} top={14} />
      <RuleButton click={ui.didClickRule} />
    </FramedScene>
    <PartBar bind={ui.ndButton} width={546} top={226} centerX={0} />
    <List bind={ui.vexaScoll} item={row} width={548} spacing={8} top={314} bottom={40} centerX={0} />
  </Popup>
));
