import type { CountryFight } from '../../../content/made/messages';
import { SETTING } from '../../../content/names';
import { WHOLE } from '../../../content/rules/attributes';
import type { Label } from '../../engine';
import { Attrs } from '../../global/attributes';
import { dataOf, datasOf, isAlike } from '../../helpers/data';
import { getCampColor, getCampName, getColorCfg } from '../../helpers/texts/colors';
import { Config } from '../../tables/config';
import { rowWith } from '../../tables/row_with';
import { setting } from '../../tables/setting';
import { DataClass } from './data_class';

type City = CountryFight.WarCity;
type Team = CountryFight.OwnTeam;
type MapTeam = CountryFight.MapTeam;

const TEAMS = [1, 2, 3];
const HERO_TEAM = 1;

const war = () => kivra.NewStore.getData('fightWorld');
const heroes = () => kivra.DataMgr.getDataInst('Card');
const ownId = () => kivra.NewStore.getData('roleInfo').roleData?.roleId;

/** The country war as the player sees it: teams by their numbers, cities by their ids, camps by their codes. */
export class battle_data extends DataClass {
  // ---- teams

  /** The city where an own team stands, the first one unless another is named. */
  getGroupCity(team?: number): number | undefined {
    return this._getUidCity(team ?? this.firstTeam) ?? this.getMainCity();
  }

  _getUidCity(team?: number): number | null {
    return this.getTeamDataByUidAndRoleId(team, ownId())?.from ?? null;
  }

  isInMainCity(team?: number): boolean {
    return this.getGroupCity(team) === this.getMainCity();
  }

  isMyGroupInCity(city: number): boolean {
    return TEAMS.some(team => isAlike(this.getGroupCity(team), city));
  }

  getGroupHaveHero(team: number): boolean {
    return !!this.getMyTeamData(team)?.list?.some(({ cardId }) => cardId);
  }

  myAllGroupFull(): boolean {
    return TEAMS.every(team => this.getGroupHaveHero(team));
  }

  getTeamDataByUidAndRoleId(team?: number, roleId?: number): MapTeam | null {
    const isIts = ({ uid, player }: MapTeam) => isAlike(uid, team) && isAlike(player.info?.[0], roleId);
    return war().mapteamlist?.find(isIts) ?? null;
  }

  getMyTeamData(team: number): Team | null {
    return dataOf(war().ownteamlist, 'uid', team) ?? null;
  }

  /** It gets its hit points back, as it does when nothing else keeps it busy. */
  isTeamNowRecover(team: number): boolean {
    const { hp = WHOLE, state } = this.getMyTeamData(team) ?? {};
    return hp < WHOLE && !state && this.getGroupHaveHero(team);
  }

  isGroupOpen(team: number): boolean {
    return (war().totalbox ?? 0) >= Number(setting(SETTING.warTeams, [])[team - 1]);
  }

  /** All hit points of a team at its best. The first one is the hero team, whatever its members say. */
  getUidAllBlood(team: number, members: readonly CountryFight.TeamHero[] = []): number {
    const placed = members.filter(({ uid }) => uid);
    const hitPoints =
      team === HERO_TEAM
        ? heroes().getUpCardAllHp()
        : placed.reduce((sum, { uid }) => sum + heroes().getCardHpByUid(uid), 0);
    return Math.ceil((hitPoints * (WHOLE + this._getHpRate())) / WHOLE);
  }

  _getHpRate(): number {
    const bonuses = setting(SETTING.warBonuses, []).map(bonus => bonus.split(':').map(Number));
    return bonuses.find(([attribute]) => attribute === Attrs.atMaxHP)?.[1] ?? 0;
  }

  private get firstTeam(): number | undefined {
    return war().ownteamlist?.[0]?.uid;
  }

  // ---- cities

  getMainCity(): number | undefined {
    return mainCityOf(this.getMyCamp());
  }

  isOtherMainCity(city: number): boolean {
    const camp = Config('countrycity')?.[city]?.type;
    return !!camp && camp !== this.getMyCamp();
  }

  isMeIsCityOwner(): boolean {
    return !!war().citylist?.some(({ owner }) => owner?.info?.[0] === ownId());
  }

  /** 0 for a city that is not on the map: it has no fields either. */
  getCityData(city: number): Partial<City> {
    return dataOf(war().citylist, 'id', city) ?? (0 as Partial<City>);
  }

  getCityCamp(city: number): number | undefined {
    return this.getCityData(city).country;
  }

  getCityIsMyCamp(city: number): boolean {
    return this.getCityCamp(city) === this.getMyCamp();
  }

  getCityListIsMyCamp(cities: readonly number[]): boolean {
    return cities.some(city => this.getCityIsMyCamp(city));
  }

  // ---- camps

  getMyCamp(): number | undefined {
    return war().country;
  }

  getCampAllCity(camp: number): City[] {
    return datasOf(war().citylist, 'country', camp) ?? [];
  }

  getCampCityNum(camp: number): number {
    return this.getCampAllCity(camp).length;
  }

  /** When the camp last won a city. */
  getCampCityLastTime(camp: number): number {
    return Math.max(0, ...this.getCampAllCity(camp).map(({ t = 0 }) => t));
  }

  /** Camps by their places in lists, from 0; the last one is none. */
  setCampName(place: number, label: Label): void {
    label.string = getCampName(place + 1);
    getColorCfg(label, getCampColor(place + 1));
  }
}

const mainCityOf = (camp?: number) => rowWith('countrycity', { type: camp })?.id;
