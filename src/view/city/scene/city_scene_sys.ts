import type { CountryFight, Cruise } from '../../../../content/made/messages';
import { CURRENCY, SETTING, VIEW } from '../../../../content/names';
import { type Label, type Node, type Point, register } from '../../../engine';
import { map_static } from '../../../entities/map/map_static';
import type { MapHost } from '../../../entities/map/map_ways';
import { tell } from '../../../helpers/tell';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { isTimeStampEffective } from '../../../helpers/time';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { flyUp } from '../../../kit/fly_up';
import { swell } from '../../../kit/pulse';
import type { AStar } from '../../../lib/path_finder/a_star';
import type { Grid } from '../../../lib/path_finder/find_path';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import { peopleTown } from './townspeople';

const TEXT = { rules: 1001117, rulesTitle: 1001115, warClosed: 1002821 };
/** Row of `NPC`: the player's own hero, who has no other picture. */
const OWN_HERO = 4;
/** Where gains begin to fly. */
const GAIN_PLACE = [0, 0] as const;

/** The main city: a building for each of its functions, and the two currencies that are earned and spent there. */
export class city_scene_sys extends view_base implements MapHost {
  ndAddMap!: Node;
  aStar!: AStar;
  txtGoods!: Label;
  txtSupport!: Label;
  txtAddSupport!: Label;
  txtTec!: Label;
  txtBless!: Label;
  txtAddBless!: Label;

  static ahead(): string[] {
    return [
      ...ground(),
      ...Object.values(Config('maincityarr') ?? {}).map(({ picture }) => `art/citybuild/${picture}`),
    ];
  }

  override initWidget(): void {
    this.txtGoods.string = caption(CURRENCY.support);
    this.txtTec.string = caption(CURRENCY.blessing);
    this.addStateLister(() => this._initBless(), 'MsgRoleDataRsp');
    this.addStateLister(({ data = [] }) => this._roleUpdateData(data), 'MsgRoleAttrUpdate');
    this.addStateLister(reply => this._enterWorld(reply), 'MsgEnterHomeRsp');
    this.addStateLister((reply: CountryFight.MsgEnterRsp) => this._enterBatWorld(reply), 'MsgEnterRsp');
    this._initBless();
    this._createMap();
  }

  private _createMap(): void {
    const map = this.createNodeWithComponent(map_static);
    this.ndAddMap.addChild(map.node);
    map.loadSpMap(ground(), () => {
      map.addLayNd(this);
      peopleTown(map);
      map.addNpcs();
      map.addMoveNpc();
      map.addMoveNpc(Config('NPC')?.[OWN_HERO]);
    });
  }

  getPath(start: Point, target: Point, block: Grid | undefined): Point[] | undefined {
    return this.aStar.getPath(start, target, block);
  }

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules, TEXT.rulesTitle);
  }

  // ---- support and blessing

  private get role() {
    return kivra.NewStore.getData('roleInfo').roleData;
  }

  private _initBless(): void {
    const { support = 0, bless = 0 } = this.role ?? {};
    this.txtSupport.string = String(formatNumToBig(support, 1));
    this.txtBless.string = String(formatNumToBig(bless, 1));
  }

  private _roleUpdateData(changes: readonly { name: string }[]): void {
    const { addsupport = 0, addbless = 0 } = this.role ?? {};
    for (const { name } of changes) {
      if (name === 'support') this.showGain(addsupport, this.txtSupport, this.txtAddSupport);
      if (name === 'bless') this.showGain(addbless, this.txtBless, this.txtAddBless);
    }
    this._initBless();
  }

  private showGain(gain: number, total: Label, flying: Label): void {
    if (!(gain > 0)) return;
    swell(total.node);
    flyUp(flying, gain, GAIN_PLACE, { wait: 0.4 });
  }

  // ---- ways out of the city

  /** The world map asks for the same reply time and again: only the first one opens it. */
  private _enterWorld(homeData: Cruise.MsgEnterHomeRsp): void {
    if (!EnterHome || kivra.ViewMgr.isUIExit('world_map_sys')) return;
    globalThis.EnterHome = false;
    openDesignatedUI(VIEW.world, { homeData });
  }

  private _enterBatWorld(bateData: CountryFight.MsgEnterRsp): void {
    if (!EnterBat || kivra.ViewMgr.isUIExit('fight_main_sys')) return;
    if (isTimeStampEffective(bateData.nextopen)) {
      tell(TEXT.warClosed);
      return;
    }
    globalThis.EnterBat = false;
    openDesignatedUI(VIEW.countryWar, { bateData });
  }
}

const ground = () =>
  setting(SETTING.cityGround, '')
    .split('|')
    .map(name => `map/${name}`);

const caption = (item: number) => `${Config('item')?.[item]?.name ?? ''}:`;

register(city_scene_sys);
