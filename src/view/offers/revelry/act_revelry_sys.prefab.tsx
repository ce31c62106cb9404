/*
 * Lays out a window with one tab and one page prefab for each entry of PAGES. The handler handed
 * in as ui gets the prefabs through pfbPages and makes a page when its tab needs one, so nothing
 * of a page is built here. Tabs and pages share one index, the place in PAGES.
 */
import { prefab, set } from '../../../engine';
import { full } from '../../../kit/full';
import { TabFaces } from '../../../kit/tabs';
import { Window } from '../../../kit/window';
import draw from '../hero_fall/act_revelry_draw_unit.prefab';
import flip from './act_revelry_flip_unit.prefab';
import pay from './act_revelry_pay_unit.prefab';
import rebate from './act_revelry_rebate_unit.prefab';
import { act_revelry_sys } from './act_revelry_sys';

/**
 * The order must match the list of functions in act_revelry_sys.ts, which looks up name, icon and
 * opening by the same place.
 */
const PAGES = [flip, pay, draw, rebate];
/** They hang from the title bar. */
const TAB = { width: 136, height: 112, top: -6, step: 140 };

export default prefab(act_revelry_sys, ui => (
  <Window view={ui} title="群英盛会">
    {set(ui.winFull, true)}
    {set(ui.pfbPages, PAGES)}
    <node node={ui.ndPages} left={0} right={0} top={TAB.top + TAB.height} bottom={0} />
    {PAGES.map((_, place) => (
      <button
        node={ui.tabs[place]}
        width={TAB.width}
        height={TAB.height}
        left={12 + place * TAB.step}
        top={TAB.top}
        zoom={1}
      >
        <node node={ui.faces[place]} {...full}>
          <TabFaces
            kind="group"
            parts={{
              ndSelect: ui.covers[place],
              txtNormalName: ui.names[2 * place],
              txtSelName: ui.names[2 * place + 1],
            }}
          />
          <sprite bind={ui.icons[place]} sizeMode="custom" y={14} width={58} height={58} />
        </node>
      </button>
    ))}
  </Window>
));
