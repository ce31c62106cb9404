/*
 * Shows one city of the ore war, who is in it and what the player can do there. initData() must
 * run before initWidget(), which reads the stored mine at once. From then on two streams feed the
 * view: city and counter messages repaint the facts through showCity(), and the replies to look()
 * refill the list through showGarrison(). look() repeats on a timer and also follows a request to
 * enter.
 */
import type { AllianceOreWar } from '../../../../content/made/messages';
import { COUNTER } from '../../../../content/names';
import { ENTRY } from '../../../../content/rules/ore_war';
import type { ScrollView } from '../../../core/list/scroll_view';
import { frameByName, type Label, type Node, OPAQUE, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { tell } from '../../../helpers/tell';
import { getColor } from '../../../helpers/texts/colors';
import { boolCountTimeEnough, getOneTypeCount } from '../../../helpers/things/counts';
import { view_base } from '../../view_base';
import type { legion_mindetail_unit } from './legion_mindetail_unit';
import { type Mine, mines, offerProfit, ownProfit, PENNANTS, Power } from './mines';

const TEXT = {
  of: 1002385,
  free: 1002410,
  members: 1002396,
  dug: 1002390,
  fetchFirst: 1002405,
  short: 1001001,
  production: { 2: 1002394, 3: 1002395 } as Record<number, number>,
};
/** Seconds between two looks at who is there. */
const LOOK = 5;
/** What a state looks like that holds, and one that does not. */
const MARK = { on: { frame: 'panel-gain', opacity: OPAQUE }, off: { frame: 'panel-well', opacity: 140 } };

/** A city of the ore war from near: who is there, and what can be done. */
export class legion_mindetail_sys extends view_base {
  txtTitle!: Label;
  spTown!: Sprite;
  spPennant!: Sprite;
  txtPennant!: Label;
  txtName!: Label;
  txtProduction!: Label;
  txtMembers!: Label;
  txtGold!: Label;
  /** Held by the own legion; full. */
  spOne!: Sprite;
  spFull!: Sprite;
  ndTruce!: Node;
  ndGet!: Node;
  ndEnter!: Node;
  ndThere!: Node;
  txtHint1!: Label;
  txtHint2!: Label;
  svMembers!: ScrollView<legion_mindetail_unit>;
  /**
   * Replaced by the current entry on each showCity(). The id stays the same, and requests and rows
   * rely on it.
   */
  private mine!: Mine;

  override initData(mine: Mine): void {
    this.mine = mine;
  }

  override initWidget(): void {
    this.followState(() => this.showCity(), 'MsgOreCityInfoRsp', 'MsgCountUpdate', 'MsgAllCountRsp');
    this.addStateLister(garrison => this.showGarrison(garrison), 'MsgUpRoledataRsp');
    const { name = '', quality } = this.mine;
    this.txtTitle.string = name;
    this.spTown.spriteFrame = frameByName(`mine-town-${quality}`);
    this.showCity();
    // Asks at once, so that the list need not wait for the timer.
    this.look();
    this.schedule(() => this.look(), LOOK);
  }

  private look(): void {
    kivra.Net.request(Proto_MAP.AllianceOreWar.MsgCityRoleDataReq, { id: this.mine.id });
  }

  // ---- what is shown

  private showCity(): void {
    // Takes the newest state of the same city. If the list has no such city, the last known state
    // stays on show.
    this.mine = mines().find(({ id }) => id === this.mine.id) ?? this.mine;
    const { name, show, fullnum = 0, cityData = {}, reward } = this.mine;
    const { powerStatus, peoStatus, proStatus = 0, roleNum = 0, aname = '' } = cityData;
    const isOwn = powerStatus === Power.own;
    // A legion's name appears only for a city held by the own legion or by others. Any other
    // status, a truce included, reads as free.
    const holder = isOwn || powerStatus === Power.others ? aname : i18n(TEXT.free);
    this.txtName.string = `${holder}${i18n(TEXT.of)}${name}（${isOwn ? 50 : 0}%）`;
    this.txtName.node.color = getColor(show ?? '').bright;
    // Only the states 2 and 3 have a text; any other one leaves the label empty.
    const production = TEXT.production[proStatus];
    this.txtProduction.string = production ? i18n(production) : '';
    const pennant = PENNANTS[proStatus];
    this.spPennant.node.active = !!pennant;
    this.txtPennant.string = pennant?.text ?? '';
    // Without a pennant the frame is left as it was, as the node is hidden anyway.
    if (pennant) this.spPennant.spriteFrame = frameByName(pennant.frame);
    this.txtMembers.string = i18n(TEXT.members, roleNum, fullnum);
    this.mark(this.spOne, isOwn);
    this.mark(this.spFull, !!peoStatus);
    this.ndTruce.active = powerStatus === Power.truce;

    // Exactly one of the three parts below shows. Waiting profit goes first, wherever the player
    // is. Without it, the seal shows if the player is in this city, which is read from the
    // presence of a reward, and the button to enter if not.
    const canGet = !!ownProfit();
    const isThere = !!reward;
    this.ndGet.active = canGet;
    this.ndEnter.active = !canGet && !isThere;
    this.ndThere.active = !canGet && isThere;
    this.txtHint1.node.active = !isThere;
    // A missing counter counts as 0 and brings up the warning. Having exactly ENTRY.troops is
    // enough to hide it.
    this.txtHint2.node.active = !isThere && (getOneTypeCount(COUNTER.troops)?.today ?? 0) < ENTRY.troops;
  }

  private mark(sprite: Sprite, isOn: boolean): void {
    const { frame, opacity } = isOn ? MARK.on : MARK.off;
    sprite.spriteFrame = frameByName(frame);
    sprite.node.opacity = opacity;
  }

  /**
   * Adds to each member what the row cannot know by itself: the city, its status and whether the
   * member is of the own legion. The status is the one known at this moment; a later change
   * reaches the rows with the next reply, not through showCity().
   */
  private showGarrison({ getGlod = 0, list = [] }: Partial<AllianceOreWar.MsgUpRoledataRsp>): void {
    const own = kivra.DataMgr.getDataInst('Role').getRoleData()?.aid;
    const { id: cityId, cityData } = this.mine;
    const powerStatus = cityData?.powerStatus ?? 0;
    this.txtGold.string = i18n(TEXT.dug, getGlod);
    this.svMembers.showItem(list.map(member => ({ ...member, cityId, powerStatus, isOwn: member.aid === own })));
  }

  // ---- buttons

  didClickGet(): void {
    offerProfit();
  }

  didClickEnter(): void {
    // The button is hidden while profit waits, but profit may have come in since the last repaint,
    // so it is asked again here.
    if (ownProfit()) {
      tell(TEXT.fetchFirst);
      return;
    }
    // Supply is tested first, and a shortage there skips the test of the troops.
    const isReady =
      boolCountTimeEnough({ id: COUNTER.supply, count: ENTRY.supply }, 0, true, TEXT.short) &&
      boolCountTimeEnough({ id: COUNTER.troops, count: ENTRY.troops }, 0, true, TEXT.short);
    if (!isReady) return;
    kivra.Net.request(Proto_MAP.AllianceOreWar.MsgEnterOreCityReq, { id: this.mine.id });
    // Asks who is there right after the request to enter, instead of leaving it to the timer,
    // which may take up to five seconds.
    this.look();
  }
}

register(legion_mindetail_sys);
