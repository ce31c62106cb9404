import type { CountryFight } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { MapMove } from '../../../core/map/map_move';
import { mapPictures } from '../../../core/map/pic_map';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import type { MapHost } from '../../../entities/map/map_ways';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getCampColor, getColorCfg } from '../../../helpers/texts/colors';
import { walkingPlayers } from '../../../helpers/things/figures';
import { getCountDownByTimeStamp, getTimeDownStrAtSecond, isTimeStampEffective } from '../../../helpers/time';
import { drawEach } from '../../../kit/copies';
import type { row_grid } from '../../../kit/row_grid';
import { Config } from '../../../tables/config';
import { setting } from '../../../tables/setting';
import { view_base } from '../../view_base';
import { city_mark } from './city_mark';
import type { fight_groupleft_unit } from './fight_groupleft_unit';
import { flagOf, townOf } from './flags';
import { MAP_WIDTH, map_battle } from './map_battle';

const TEXT = { closed: 1002821, rules: 1002458, rulesTitle: 1001115, raid: 1002544 };
const CAMPS = [1, 2, 3];
/** Towns are also in nobody's hands. */
const COUNTRIES = [0, ...CAMPS];
const REMOVED = 3;

const war = () => kivra.NewStore.getData('fightWorld');
const battle = () => kivra.DataMgr.getDataInst('Battle');

/** The country war: its map, and what the player's three teams do there. */
export class fight_main_sys extends view_base implements MapHost {
  ndMap!: Node;
  spStandard!: Sprite;
  txtCamp!: Label;
  txtServers!: Label;
  txtRaid!: Label;
  svTeams!: row_grid<fight_groupleft_unit>;
  spSmall!: Sprite;
  /** The sample of all marks on the small map. */
  ndMark!: Node;
  txtCounts!: Label[];
  txtExploits!: Label;
  /** Width of the small map. */
  defaultWidth = 196;
  private reply: CountryFight.MsgEnterRsp | undefined;
  private map!: map_battle;
  private mover!: MapMove;
  private chosen: fight_groupleft_unit | undefined;
  private raidTime = 0;
  /** Seconds until then, as they are written. */
  private raidLeft = -1;
  /** The city whose siege the player has asked for. */
  private looksAt = 0;
  /** In place of the chosen team's. */
  firstCity: number | undefined;

  static async ahead(): Promise<string[]> {
    const cities = Object.values(Config('countrycity') ?? {});
    const towns = cities.flatMap(city => COUNTRIES.map(country => townOf(city, country)));
    return [...(await mapPictures(setting(SETTING.warMap, ''))), ...new Set(towns), ...walkingPlayers()];
  }

  /** Who does not come through the gate of the city brings no reply: it is asked for then. Who comes for a city sees it. */
  override initData({ bateData, cityId }: { bateData?: CountryFight.MsgEnterRsp; cityId?: number } = {}): void {
    this.reply = bateData;
    this.firstCity = cityId;
  }

  override initWidget(): void {
    this.followState(() => this.showExploits(), 'MsgExploitInfoUpdate');
    this.followState(() => this.showTeams(), 'MsgExploitInfoUpdate', 'MsgSelfTeamInfoUpdate');
    this.addStateLister(() => this.showSmallMap(), 'MsgCityUpdate');
    this.addStateLister((news: CountryFight.MsgMapTeamUpdate) => this.moveTeams(news), 'MsgMapTeamUpdate');
    this.addStateLister((siege: CountryFight.MsgBattleInfoRsp) => this.showSiege(siege), 'MsgBattleInfoRsp');
    this.addStateLister(() => kivra.Net.request(Proto_MAP.CountryFight.MsgEnterReq), 'NetReconnected');
    this.addStateLister((reply: CountryFight.MsgEnterRsp) => this.enterAgain(reply), 'MsgEnterRsp');
    this.addStateLister(() => this.followRaids(), 'MsgYellowTimeUpdate');
    this.addStateLister((news: CountryFight.MsgOpenTimeUpdate) => this.checkHours(news), 'MsgOpenTimeUpdate');
    this.createMap();
    if (this.reply) this.enter(this.reply);
    else kivra.Net.request(Proto_MAP.CountryFight.MsgEnterReq);
    this.showExploits();
    this.autoSetSprite(this.spSmall, 'map/war/small');
    this.showSmallMap();
    this.followRaids();
  }

  private enter({ serv = [], isnew, country }: CountryFight.MsgEnterRsp): void {
    this.spStandard.spriteFrame = frameByName(`war-standard-${flagOf(country)}`);
    battle().setCampName(country - 1, this.txtCamp);
    this.txtServers.string = `S${Math.min(...serv)} ~ S${Math.max(...serv)}`;
    this.showTeams(true);
    if (isnew) kivra.ViewMgr.showUI('fight_camp_sys', null, 0, { camp: country });
  }

  /** Also after a battle: nothing of the city is to be seen. */
  override onEnable(): void {
    super.onEnable();
    kivra.ViewMgr.hideUI('city_scene_sys');
  }

  /** The city comes back into sight. */
  override onDestroy(): void {
    super.onDestroy();
    if (kivra.ViewMgr.isResetting) return;
    if (kivra.ViewMgr.isUIExit('city_scene_sys')) kivra.ViewMgr.showUI('city_scene_sys');
    kivra.Net.request(Proto_MAP.CountryFight.MsgLeaveReq);
  }

  private enterAgain(reply: CountryFight.MsgEnterRsp): void {
    const isFirst = !this.reply && !isTimeStampEffective(reply.nextopen);
    this.reply = reply;
    if (isFirst) this.enter(reply);
    else this.showTeams();
    this.showExploits();
    this.map.addTeams();
    this.showSmallMap();
    this.followRaids();
    this.map.refreshMyTeam();
    this.checkHours(reply);
  }

  private checkHours({ nextopen }: { nextopen: number }): void {
    if (!isTimeStampEffective(nextopen)) return;
    tell(TEXT.closed);
    this.close();
  }

  // ---- the map

  private createMap(): void {
    const map = this.createNodeWithComponent(map_battle);
    this.map = map;
    this.ndMap.addChild(map.node);
    this.mover = this.ndMap.getComponent(MapMove)!;
    this.mover.setMapInfo(this.ndMap, map);
    map.loadMap(setting(SETTING.warMap, ''), () => {
      map.addLayNd(this);
      map.addBatBuilds();
      map.addTeams();
    });
  }

  /** Teams find their ways on the server. */
  getPath(): undefined {
    return undefined;
  }

  private moveTeams({ list = [] }: CountryFight.MsgMapTeamUpdate): void {
    for (const { opt, data } of list) if (opt !== REMOVED && data.to?.length) this.map.moveTeam(data);
  }

  /** A city comes into sight. */
  goTo(cityId: number): void {
    this.mover.stopMoves();
    this.map.moveCameraToCity(cityId);
  }

  // ---- sieges

  lookAt(cityId: number): void {
    this.looksAt = cityId;
    kivra.Net.request(Proto_MAP.CountryFight.MsgBattleInfoReq, { cityId });
  }

  /** Whoever has not asked for it is watching another round already, or does not want to any more. */
  private showSiege(batInfo: CountryFight.MsgBattleInfoRsp): void {
    const { cityId, win, attack } = batInfo;
    if (cityId !== this.looksAt) return;
    this.looksAt = 0;
    if (attack?.length && !win?.length) kivra.ViewMgr.showUI('fight_battle_sys', null, 0, { batInfo });
  }

  // ---- teams

  private showTeams(isFirst = false): void {
    const entries = (war().ownteamlist ?? []).map((groupData, place) => ({
      groupData,
      curMap: this.map,
      clickBack: (row: fight_groupleft_unit) => this.choose(row),
      clickNow: isFirst && !place,
    }));
    this.svTeams.showItem(entries);
    for (const { groupData } of entries) this.map?.refreshTeamAct(groupData.uid);
  }

  private choose(row: fight_groupleft_unit): void {
    // the first is chosen by itself
    if (this.chosen) this.firstCity = undefined;
    this.chosen?.setLight(false);
    this.chosen = row;
    row.setLight(true);
    globalThis.selectUid = row.uid;
    this.mover?.stopMoves();
    if (!this.firstCity) this.map?.moveCameraToGroup(row.uid);
  }

  // ---- what stands around the map

  private showExploits(): void {
    this.txtExploits.string = `功勋${war().dailyexploit ?? 0}`;
  }

  private showSmallMap(): void {
    const scale = this.defaultWidth / MAP_WIDTH;
    drawEach(this.ndMark, city_mark, Object.values(Config('countrycity') ?? {}), (mark, { id, pos = [0, 0] }) => {
      mark.show(battle().getCityData(id));
      mark.node.setPosition(pos[0] * scale, pos[1] * scale);
    });
    for (const [place, label] of this.txtCounts.entries()) {
      label.string = String(battle().getCampCityNum(CAMPS[place]));
      getColorCfg(label, getCampColor(CAMPS[place]));
    }
  }

  private followRaids(): void {
    this.raidTime = war().nextyellow ?? 0;
  }

  override update(dt: number): void {
    super.update(dt);
    const left = getCountDownByTimeStamp(this.raidTime);
    if (left === this.raidLeft) return;
    this.raidLeft = left;
    this.txtRaid.node.active = left > 0;
    if (left) this.txtRaid.string = i18n(TEXT.raid, getTimeDownStrAtSecond(left));
  }

  // ---- ways from here

  didClickRule(): void {
    kivra.ViewMgr.showRule(TEXT.rules, TEXT.rulesTitle);
  }

  didClickExploits(): void {
    kivra.ViewMgr.showUI('fight_reward_sys');
  }

  didClickTeams(): void {
    kivra.ViewMgr.showUI('fight_groupinfo_sys');
  }

  didClickRaiders(): void {
    kivra.ViewMgr.showUI('fight_huangjin_sys');
  }

  didClickSmallMap(): void {
    kivra.ViewMgr.showUI('fight_litmap_sys');
  }
}

register(fight_main_sys);
