import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { NumberRow } from '../../../kit/number_row';
import { Popup } from '../../../kit/popup';
import { Showcase } from '../../../kit/things/showcase';
import { common_itemadd_pop } from './common_itemadd_pop';

export default prefab(common_itemadd_pop, ui => (
  <Popup view={ui} title="使用" titleLabel={ui.txtTitle} height={474}>
    <Showcase bind={ui.showcase} y={94} />
    <NumberRow
      number={ui.edNumber}
      buttons={ui.ndButtons}
      less={ui.clickLessOne}
      more={ui.clickAddOne}
      least={ui.clickMin}
      most={ui.clickMax}
      y={-42}
    />
    <TextButton text="使用" label={ui.txtSure} width={280} height={92} bottom={46} click={ui.clickSure} />
  </Popup>
));
