/*
 * Lists who wants to join the legion and lets all of them be accepted or refused together. The
 * opener has to call acceptAliId(), which stores the legion and sends the first request; the reply
 * runs show(). Single answers are sent by the rows, and their reply makes this view ask for the
 * list again.
 */
import type { Alliance } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { view_base } from '../../view_base';
import { roomLeft } from '../legions/legions';
import type { legion_req_unit } from './legion_req_unit';

const TEXT = { none: 1036585, tooMany: 1036587 };

/** Who would like to join the own legion. */
export class legion_req_sys extends view_base {
  svRequests!: ScrollView<legion_req_unit>;
  ndEmpty!: Node;
  ndAll!: Node;
  private legion = 0;
  private list: Alliance.JoinRequest[] = [];

  override initWidget(): void {
    // A reply without a list counts as an empty one and brings up the notice.
    this.addStateLister(({ list = [] }) => this.show(list), 'MsgRequestListRsp');
    this.addStateLister(() => this.ask(), 'MsgReqListOptRsp');
  }

  acceptAliId(legion: number): void {
    this.legion = legion;
    this.ask();
  }

  private ask(): void {
    kivra.Net.request(Proto_MAP.Alliance.MsgRequestListReq, { allianceId: this.legion });
  }

  private show(list: Alliance.JoinRequest[]): void {
    this.list = list;
    this.svRequests.showItem(list);
    this.ndEmpty.active = !list.length;
    this.ndAll.active = list.length > 0;
  }

  didClickAgree(): void {
    const { length } = this.list;
    if (!length) tell(TEXT.none);
    else if (length > roomLeft()) tell(TEXT.tooMany);
    else this.decide(true);
  }

  didClickRefuse(): void {
    if (this.list.length) this.decide(false);
    else tell(TEXT.none);
  }

  private decide(opt: boolean): void {
    kivra.Net.request(Proto_MAP.Alliance.MsgReqListOneClickReq, { opt });
  }
}

register(legion_req_sys);
