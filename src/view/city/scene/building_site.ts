import { BaseComponent } from '../../../core/component/base_component';
import { type Button, type Label, type Node, register, type Sprite } from '../../../engine';
import { dataOf } from '../../../helpers/data';
import { getCountDownByTimeStamp, getHoursAtSecond, isTimeStampEffective } from '../../../helpers/time';
import type { progress_bar } from '../../../kit/progress_bar';
import { Config } from '../../../tables/config';

const CHANGES = ['MsgBuildLvUpSuccRsp', 'MsgBuildLvUpRsp', 'MsgBuildInfoRsp', 'MsgQuickBuildLvUpRsp'] as const;

/** Tells what is being raised in the city, and for how long still. */
export class building_site extends BaseComponent {
  ndTopLVUp!: Node;
  spBuild!: Sprite;
  txtBuildName!: Label;
  lvPro!: progress_bar;
  btnSpeed!: Button;
  private site: { id: number; end: number; seconds: number } | undefined;

  override onLoad(): void {
    this.btnSpeed.click = () => this.didClickUpSpeed();
    for (const name of CHANGES) this.addStateLister(() => this._initBuidInfo(), name);
    this._initBuidInfo();
  }

  private _initBuidInfo(): void {
    const { list } = kivra.NewStore.getData('CityBuildInfo');
    const building = list?.find(({ lvExpire }) => isTimeStampEffective(lvExpire));
    this.ndTopLVUp.active = !!building;
    this.site = undefined;
    if (!building) return;
    const { id, lv, lvExpire } = building;
    const { picture, name = '' } = dataOf(Config('maincityarr'), 'buildid', id) ?? {};
    const { lvcd = 0 } = dataOf(Config('maincity'), ['buildid', 'lv'], [id, lv]) ?? {};
    this.site = { id, end: lvExpire, seconds: lvcd };
    this.txtBuildName.string = name;
    this.autoSetSprite(this.spBuild, `art/citybuild/${picture}`);
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this.site) return;
    const { end, seconds } = this.site;
    const left = getCountDownByTimeStamp(end);
    if (left) {
      this.lvPro.setProgress(left / seconds, getHoursAtSecond(left));
      return;
    }
    this.ndTopLVUp.active = false;
    this.site = undefined;
    // what has been built is told with the answer
    kivra.Net.request(Proto_MAP.MainCity.MsgMainCityInfoReq);
  }

  private didClickUpSpeed(): void {
    if (this.site) kivra.ViewMgr.showUI('build_speedup_sys', null, 0, { buildId: this.site.id });
  }
}

register(building_site);
