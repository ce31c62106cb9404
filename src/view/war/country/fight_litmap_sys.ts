import { DAY } from '../../../../content/rules/time';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { getDaySecendStr, nextRefresh } from '../../../helpers/day_windows';
import { i18n } from '../../../helpers/i18n';
import type { row_grid } from '../../../kit/row_grid';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { fight_campbtn_unit } from './fight_campbtn_unit';
import type { fight_camprwd_unit } from './fight_camprwd_unit';
import city from './fight_litbuild_unit.prefab';
import { MAP_WIDTH } from './map_battle';

const TEXT = { next: 1002526, tomorrow: 1002536 };
/** Row of `refreshlist`: when countries are paid. */
const SETTLED = 31;

/** The whole map of the country war in small, and how the countries stand. */
export class fight_litmap_sys extends view_base {
  spMap!: Sprite;
  /** At the lower left corner of the map. */
  ndCities!: Node;
  vwBtn!: row_grid<fight_campbtn_unit>;
  vwGroup!: row_grid<fight_camprwd_unit>;
  txtTime!: Label;
  defaultWidth = 644;
  private shownTime = -1;

  override initWidget(): void {
    this.autoSetSprite(this.spMap, 'map/war/small');
    for (const { id, pos } of Object.values(Config('countrycity') ?? {})) if (pos) this.addCity(id, pos);
    this.followState(() => this.showRanks(), 'MsgCityUpdate');
    this.showRanks();
  }

  private addCity(id: number, [x, y]: readonly [number, number]): void {
    const node = city.instantiate();
    node.getComponent(city.script)?.initCity(id);
    const scale = this.defaultWidth / MAP_WIDTH;
    node.setPosition(x * scale, y * scale);
    this.ndCities.addChild(node, MAP_WIDTH - y);
  }

  private showRanks(): void {
    const battle = kivra.DataMgr.getDataInst('Battle');
    const camps = [1, 2, 3].map(campId => {
      return { campId, campNum: battle.getCampCityNum(campId), campLastCity: battle.getCampCityLastTime(campId) };
    });
    camps.sort((one, other) => other.campNum - one.campNum || one.campLastCity - other.campLastCity);
    this.vwBtn.showItem(camps);
    this.vwGroup.showItem(camps);
  }

  override update(dt: number): void {
    super.update(dt);
    const time = nextRefresh(SETTLED);
    if (time === this.shownTime) return;
    this.shownTime = time;
    this.txtTime.string = i18n(TEXT.next) + (time < DAY ? '' : i18n(TEXT.tomorrow)) + getDaySecendStr(time);
  }
}

register(fight_litmap_sys);
