import { BaseComponent } from '../../../core/component/base_component';
import { type Button, type Label, type Node, register, type Sprite } from '../../../engine';
import { isTimeStampEffective } from '../../../helpers/time';
import { rowWith } from '../../../tables/row_with';
import { followBuildings } from '../buildings/follow_buildings';
import type { time_bar } from './time_bar';

/** Tells what is being raised in the city, and for how long still. */
export class building_site extends BaseComponent {
  ndTopLVUp!: Node;
  spBuild!: Sprite;
  txtBuildName!: Label;
  time!: time_bar;
  btnSpeed!: Button;
  private buildId = 0;

  override onLoad(): void {
    this.btnSpeed.click = () => this.didClickUpSpeed();
    // what has been built is told with the answer
    this.time.timeUp = () => kivra.Net.request(Proto_MAP.MainCity.MsgMainCityInfoReq);
    followBuildings(this, () => this._initBuidInfo());
    this._initBuidInfo();
  }

  private _initBuidInfo(): void {
    const { list } = kivra.NewStore.getData('CityBuildInfo');
    const building = list?.find(({ lvExpire }) => isTimeStampEffective(lvExpire));
    if (!building) {
      this.time.hide();
      return;
    }
    const { id, lv, lvExpire } = building;
    const { picture, name = '' } = rowWith('maincityarr', { buildid: id }) ?? {};
    const { lvcd = 0 } = rowWith('maincity', { buildid: id, lv }) ?? {};
    this.buildId = id;
    this.txtBuildName.string = name;
    this.autoSetSprite(this.spBuild, `art/citybuild/${picture}`);
    this.time.countTo(lvExpire, lvcd);
  }

  private didClickUpSpeed(): void {
    kivra.ViewMgr.showUI('build_speedup_sys', null, 0, { buildId: this.buildId });
  }
}

register(building_site);
