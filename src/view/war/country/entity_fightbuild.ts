import type { CountryFight } from '../../../../content/made/messages';
import type { CountrycityRow, VampireRow } from '../../../../content/tables/war/war.rows';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type Node, register, type Sprite } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { Config } from '../../../tables/config';
import { fight_huangjin_unit } from './fight_huangjin_unit';
import raiders from './fight_huangjin_unit.prefab';
import { flagOf, townOf } from './flags';
import { showForces } from './forces';
import type { map_battle } from './map_battle';

const TEXT = { noWay: 1002567, capital: 1002679, busy: 1002819, tired: 1002568 };
const FIGHTING = 2;
/** Hit points of 10000 that a team needs to leave the capital. */
const FIT = 1000;
/** Above the teams. */
const ORDERS = 202;
/** Where they stand beside the foot of a city, and of one at the lower end of the map. */
const [BELOW, ABOVE] = [-146, 180];
const LOWEST = 250;

const battle = () => kivra.DataMgr.getDataInst('Battle');

/** A city of the country war: who holds it, who besieges it, and what the player can do there. */
export class entity_fightbuild extends BaseComponent {
  spTown!: Sprite;
  spPlate!: Sprite;
  spSeal!: Sprite;
  txtName!: Label;
  ndSiege!: Node;
  ndForces!: Node;
  txtAttack!: Label[];
  txtDefence!: Label[];
  ndOwner!: Node;
  txtOwner!: Label;
  /** Where raiders stand, once there have been some. */
  ndRaiders!: Node;
  /** The buttons, which stand on the map itself once they have been needed. */
  ndOrders!: Node;
  ndGo!: Node;
  ndLook!: Node;
  mapId?: number;
  _mapCp: map_battle | undefined;
  private row: CountrycityRow = { id: 0 };
  private town = '';
  private isShown = true;

  initBuild(city: number): void {
    this.row = Config('countrycity')![city];
  }

  override onLoad(): void {
    const isHere = ({ id }: CountryFight.WarCity) => id === this.row.id;
    this.addStateLister(
      ({ list = [] }: CountryFight.MsgCityUpdate) => list.some(isHere) && this.show(),
      'MsgCityUpdate',
    );
    this.addStateLister(() => this.show(), 'MsgEnterRsp');
    this.addStateLister(() => this.showOrders(), 'MsgMapTeamUpdate');
    this.txtName.string = this.row.name ?? '';
    this.show();
  }

  override onDestroy(): void {
    super.onDestroy();
    if (this.ndOrders.isValid) this.ndOrders.destroy();
  }

  private show(): void {
    const { country, attack = [], defence = [], owner, yellow } = battle().getCityData(this.row.id);
    const flag = flagOf(country);
    const town = townOf(this.row, country);
    if (town !== this.town) this.autoSetSprite(this.spTown, town);
    this.town = town;
    this.spPlate.spriteFrame = frameByName(`war-plate-${flag}`);
    this.spSeal.spriteFrame = frameByName(`war-seal-${flag}`);
    this.ndSiege.active = attack.length > 0;
    this.ndForces.active = attack.length > 0;
    showForces(this.txtAttack, pairsOf(attack));
    showForces(this.txtDefence, pairsOf(defence));
    this.ndOwner.active = !!owner;
    this.txtOwner.string = owner?.name ?? '';
    this.showRaiders(Config('vampire')?.[yellow ?? 0]);
    this.showOrders();
  }

  private showRaiders(row?: VampireRow): void {
    const { ndRaiders } = this;
    ndRaiders.active = !!row;
    if (!row) return;
    if (!ndRaiders.children.length) ndRaiders.addChild(raiders.instantiate());
    ndRaiders.getComponentsInChildren(fight_huangjin_unit)[0].setData(row);
  }

  setShow(isShown: boolean): void {
    if (isShown === this.isShown) return;
    this.isShown = isShown;
    this.node.active = isShown;
    if (isShown) this.fadeIn();
  }

  // ---- orders

  didClickBuild(): void {
    this._mapCp?.cleanBuildBtn();
    const { node, ndOrders, _mapCp } = this;
    if (_mapCp && ndOrders.parent !== _mapCp.node) {
      ndOrders.parent?.removeChild(ndOrders);
      ndOrders.setPosition(node.x, node.y + (node.y < LOWEST ? ABOVE : BELOW));
      _mapCp.node.addChild(ndOrders, ORDERS);
    }
    ndOrders.active = true;
    this.showOrders();
    _mapCp?.uncover(ndOrders);
  }

  /** While they are open, teams arrive and sieges end. */
  private showOrders(): void {
    if (!this.ndOrders.active) return;
    const { id } = this.row;
    this.ndGo.active = battle().getGroupCity(selectUid) !== id;
    this.ndLook.active = !!battle().getCityData(id).attack?.length;
  }

  hideBotBtn(): void {
    this.ndOrders.active = false;
  }

  didClickGo(): void {
    this.hideBotBtn();
    const refusal = this.refusal();
    if (refusal) tell(refusal);
    else kivra.Net.request(Proto_MAP.CountryFight.MsgMapTeamMoveReq, { uid: selectUid, cityId: this.row.id });
  }

  /** Row of `i18n` that tells why the chosen team cannot come here, 0 when it can. */
  private refusal(): number {
    const { id, next = [] } = this.row;
    const { state, hp = 0 } = battle().getMyTeamData(selectUid) ?? {};
    if (!battle().getCityListIsMyCamp(next)) return TEXT.noWay;
    if (battle().isOtherMainCity(id)) return TEXT.capital;
    if (state === FIGHTING) return TEXT.busy;
    return hp < FIT && battle().isInMainCity(selectUid) ? TEXT.tired : 0;
  }

  didClickLook(): void {
    this.hideBotBtn();
    const { id } = this.row;
    if (battle().getCityData(id).attack?.length) this._mapCp?.screen.lookAt(id);
  }

  didClickProtect(): void {
    this.hideBotBtn();
    kivra.ViewMgr.showUI('fight_protect_sys', null, 0, { cityId: this.row.id });
  }
}

/** The server tells countries and their teams in turn. */
const pairsOf = (forces: readonly number[]) =>
  forces.flatMap((country, place) => (place % 2 ? [] : [[country, forces[place + 1]]]));

register(entity_fightbuild);
