/*
 * Lays out the dialog that buys more uses: number row, cost and buttons. The sure button has no
 * `x` here because `setData` sets it: 0 when alone, or the mirror of `ndOneBuy`, 142 for -142.
 * Moving `ndOneBuy` therefore moves both.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { CountRow } from '../../../kit/controls/counter';
import { Popup } from '../../../kit/popup';
import { look } from '../../../kit/text';
import { Cost } from '../../../kit/things/costs';
import { common_count_pop } from './common_count_pop';

export default prefab(common_count_pop, ui => (
  <Popup view={ui} title="购买次数" height={408}>
    <rich bind={ui.rtTopDes} y={122} {...look.body} />
    <CountRow field={ui.edNumber} less={{ click: ui.clickLessOne }} more={{ click: ui.clickAddOne }} y={54} />
    <Cost bind={ui.cost} caption={ui.txtCost} y={-30} />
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
