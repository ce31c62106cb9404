import { prefab } from '../../../engine';
import { Tick } from '../../../kit/controls/check';
import { full } from '../../../kit/full';
import { CampSeal } from '../../../kit/heroes/heroes';
import { look } from '../../../kit/text';
import { ItemCell } from '../../../kit/things/item';
import { act_revelry_draw_hero_unit } from './act_revelry_draw_hero_unit';

export default prefab(act_revelry_draw_hero_unit, ui => (
  <button width={540} height={124} zoom={1} quick click={ui.didClick}>
    <sprite bind={ui.spFrame} frame="row" {...full} />
    <ItemCell bind={ui.cell} size={100} left={12} centerY={1} interactable={false} />
    <label bind={ui.lbName} left={134} centerY={1} width={220} height={40} overflow="shrink" {...look.name} />
    <CampSeal bind={ui.camp} size={48} right={106} centerY={1} />
    <Tick tick={ui.ndTick} right={26} centerY={1} />
  </button>
));
