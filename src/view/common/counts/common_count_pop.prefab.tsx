import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { NumberRow } from '../../../kit/number_row';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Cost } from '../../../kit/things/item';
import { common_count_pop } from './common_count_pop';

export default prefab(common_count_pop, ui => (
  <Popup view={ui} title="购买次数" height={408}>
    <rich bind={ui.rtTopDes} y={122} {...look.body} />
    <NumberRow number={ui.edNumber} less={ui.clickLessOne} more={ui.clickAddOne} y={54} />
    <Cost bind={ui.cost} y={-30} />
    <TextButton
      node={ui.ndOneBuy}
      role="silk"
      text="全部购买"
      width={256}
      x={-142}
      bottom={46}
      click={ui.clickAllBuy}
    />
    <TextButton node={ui.ndSure} text="购买" width={256} bottom={46} click={ui.clickSure} />
  </Popup>
));
