/*
 * Lays out the popup that picks a count: the item above, then the number field with its four
 * buttons, and a button to confirm. The two texts "使用" are replaced as soon as `setData` looks up
 * `titleId`.
 */
import { prefab } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { CountRow } from '../../../kit/controls/counter';
import { Popup } from '../../../kit/popup';
import { Showcase } from '../../../kit/things/showcase';
import { common_itemadd_pop } from './common_itemadd_pop';

export default prefab(common_itemadd_pop, ui => (
  <Popup view={ui} title="使用" titleLabel={ui.txtTitle} height={474}>
    <Showcase bind={ui.showcase} y={94} />
    <CountRow
      field={ui.edNumber}
      less={{ node: ui.ndReduce, click: ui.clickLessOne }}
      more={{ node: ui.ndAdd, click: ui.clickAddOne }}
      least={{ node: ui.ndMin, click: ui.clickMin }}
      most={{ node: ui.ndMax, click: ui.clickMax }}
      y={-42}
    />
    <TextButton text="使用" label={ui.txtSure} width={280} height={92} bottom={46} click={ui.clickSure} />
  </Popup>
));
