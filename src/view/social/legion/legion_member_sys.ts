/*
 * Shows the player's legion and its members, and keeps both current while messages come in. On
 * opening it paints the header from data already at hand and requests the member list. Later
 * messages run show(), which repaints the header and, once a member list has arrived, the rows
 * through orderedMembers(). Clicks open other views or, for quitting, hand over to leaveLegion().
 */
import { levelText } from '../../../../content/rules/terms';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { formatNumToBig } from '../../../helpers/texts/numbers';
import { capacityOf } from '../../../helpers/ways/legions';
import type { progress_bar } from '../../../kit/progress_bar';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { legion_crest } from '../legions/legion_crest';
import { isOfficer, role } from '../legions/legions';
import type { legion_member_unit } from './legion_member_unit';
import { leaveLegion, orderedMembers } from './members';

const TEXT = { noRight: 1001244, impeached: 1001313 };
const NO_DECLARATION = '尚无宣言';
/** Characters of a declaration that have room in its row. */
const ONE_LINE = 19;
/**
 * Any of these repaints the whole page through show(). The role's attributes count too, since the
 * legion's name comes from the role data.
 */
const CHANGES = [
  'MsgAllianceMemberListRsp',
  'MsgAllianceMemberListUpdate',
  'MsgAllianceListUpdate',
  'MsgAllianceListRsp',
  'MsgRoleAttrUpdate',
] as const;

/** The own legion and everybody in it. */
export class legion_member_sys extends view_base {
  crest!: legion_crest;
  lbName!: Label;
  lbLevel!: Label;
  lbMembers!: Label;
  growth!: progress_bar;
  lbDeclaration!: Label;
  ndQuill!: Node;
  ndRequests!: Node;
  svMembers!: ScrollView<legion_member_unit>;
  /**
   * False until a member list arrives during this visit. Until then the other messages in CHANGES
   * refresh the header alone.
   */
  private isKnown = false;

  override initWidget(): void {
    this.addStateLister(() => {
      this.isKnown = true;
    }, 'MsgAllianceMemberListRsp');
    this.followState(() => this.show(), ...CHANGES);
    // Closes common_uibase_sys rather than this view by its own name. The reply to the request
    // sent by leaveLegion() ends up here.
    this.followState(() => kivra.ViewMgr.closeUI('common_uibase_sys'), 'MsgQuitRsp', 'MsgDismissRsp');
    this.addStateLister(() => tell(TEXT.impeached), 'MsgAlliAccuseRsp');
    this.showLegion();
    kivra.Net.request(Proto_MAP.Alliance.MsgAllianceMemberListReq, { allianceId: role().getRoleData()?.aid });
  }

  private show(): void {
    this.showLegion();
    // those of an earlier visit may have left since
    if (this.isKnown) this.svMembers.showItem(orderedMembers());
  }

  private showLegion(): void {
    const legion = role().getMyAliData();
    // Without a legion the widgets keep what they showed before.
    if (!legion) return;
    const { id, lv, num, contribution, declar } = legion;
    const name = role().getRoleData()?.aname ?? '';
    // Undefined when the table has no row for this level. The bar is then full and shows the bare
    // amount, which also avoids a division by nothing. With a row, 300 given of 1200 needed fills
    // a quarter.
    const needed = Config('alliancelevelup')?.[lv]?.consumeAllianceExp;
    const given = formatNumToBig(contribution, 1);
    this.crest.setLegion(id, name);
    this.lbName.string = name;
    this.lbLevel.string = levelText(lv);
    this.lbMembers.string = `${num}/${capacityOf(legion)}`;
    this.growth.setProgress(
      needed ? contribution / needed : 1,
      needed ? `${given}/${formatNumToBig(needed, 1)}` : String(given),
    );
    this.lbDeclaration.string = firstWords(declar) || NO_DECLARATION;
    this.ndQuill.active = isOfficer();
    this.ndRequests.active = isOfficer();
  }

  didClickRequstList(): void {
    // The button is hidden from others in showLegion(), but the rank is asked again at the click,
    // as it may have changed since the last repaint. The opened view requests nothing until
    // acceptAliId() gives it the legion.
    if (!isOfficer()) tell(TEXT.noRight);
    else kivra.ViewMgr.showUI('legion_req_sys', view => view.acceptAliId(role().getRoleData()?.aid ?? 0));
  }

  didClickndChangeAmount(): void {
    kivra.ViewMgr.showUI('legion_amount_pop');
  }

  didClickRank(): void {
    kivra.ViewMgr.showUI('legion_rank_sys');
  }

  didClickQuit(): void {
    leaveLegion();
  }
}

/**
 * Keeps the result within ONE_LINE, with the ellipsis counted: 19 characters stay whole, 20 become
 * the first 18 and an ellipsis. A missing text gives an empty one, for which the caller puts
 * NO_DECLARATION.
 */
const firstWords = (text = '') => (text.length > ONE_LINE ? `${text.slice(0, ONE_LINE - 1)}…` : text);

register(legion_member_sys);
