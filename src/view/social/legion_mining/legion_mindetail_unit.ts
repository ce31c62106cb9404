/*
 * Shows one member of a city's garrison and starts attacks on it. The data comes from
 * showGarrison() in legion_mindetail_sys, which adds city, status and side to what the server
 * sent. Both attack buttons lead to attack(), which tests place and price, sends one request and
 * opens the log.
 */
import type { AllianceOreWar } from '../../../../content/made/messages';
import { COUNTER, SETTING } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, type RichText, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { setRoleRichtext } from '../../../helpers/texts/markup';
import { boolCountTimeEnough } from '../../../helpers/things/counts';
import type { progress_bar } from '../../../kit/progress_bar';
import { setting } from '../../../tables/setting';
import { ALL_TROOPS, oreWar, Power } from './mines';

/**
 * Made anew for each reply about the garrison, so status and side are as old as that reply.
 */
export interface Garrisoned extends AllianceOreWar.OreCityRole {
  cityId: number;
  powerStatus: number;
  /** Of the player's own legion. */
  isOwn: boolean;
}

const NOT_THERE = 1002403;
/** Room for both names. */
const TEXTS = 268;

/** Somebody in a city of the ore war. */
export class legion_mindetail_unit extends BaseComponent {
  rtName!: RichText;
  txtLegion!: Label;
  troops!: progress_bar;
  ndOwn!: Node;
  ndAttack!: Node;
  private data!: Garrisoned;

  initData(_index: number, data: Garrisoned): void {
    const { roleId = 0, roleName = '', aname = '', troops = 0, isOwn, powerStatus } = data;
    this.data = data;
    // Has to come before the width of the legion's label is set, which takes what the name leaves:
    // a name 150 wide leaves 268 - 150 = 118.
    setRoleRichtext(roleId, this.rtName, roleName, '', true);
    this.txtLegion.string = aname;
    this.txtLegion.node.width = TEXTS - this.rtName.node.width;
    this.troops.setRole(isOwn ? 'jade' : 'red');
    this.troops.setCount(troops, ALL_TROOPS);
    // The seal and the buttons exclude each other, and during a truce neither shows.
    this.ndOwn.active = isOwn && powerStatus !== Power.truce;
    this.ndAttack.active = !isOwn && powerStatus !== Power.truce;
  }

  didClickAttack(): void {
    this.attack(1);
  }

  didClickAttackMore(): void {
    this.attack(5);
  }

  private attack(count: number): void {
    const { roleId, cityId } = this.data;
    // Attacks work only from within the same city. The player's own place is read at the click,
    // since it may have changed while the row was on show.
    if (cityId !== oreWar().cityId) {
      tell(NOT_THERE);
      return;
    }
    // The setting holds the price of a single attack, first troops, then orders. At a price of 10
    // and 1, five attacks need 50 troops and 5 orders, and both must be there before anything is
    // sent.
    const [troops, orders] = setting(SETTING.attackPrice, []).map(Number);
    const isReady =
      boolCountTimeEnough({ id: COUNTER.troops, count: troops * count }, 0, true) &&
      boolCountTimeEnough({ id: COUNTER.attacks, count: orders * count }, 0, true);
    if (!isReady) return;
    // A fivefold attack is one request with a count of 5, not five requests. The log opens right
    // away, without waiting for the reply.
    kivra.Net.request(Proto_MAP.AllianceOreWar.MsgOreWarBattleReq, { roleId, count, cityId });
    kivra.ViewMgr.showUI('legion_minlog_sys');
  }
}

register(legion_mindetail_unit);
