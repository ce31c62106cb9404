import type { Alliance } from '../../../../content/made/messages';
import { SETTING } from '../../../../content/names';
import { levelText } from '../../../../content/rules/terms';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register } from '../../../engine';
import { tell } from '../../../helpers/tell';
import { capacityOf } from '../../../helpers/ways/legions';
import type { place_mark } from '../../../kit/people/place_mark';
import { look, SHORT } from '../../../kit/text';
import { setting } from '../../../tables/setting';
import type { legion_crest } from './legion_crest';
import { rankedLegions } from './legions';

const TEXT = { tooMany: 1001446 };

/** A legion that one may ask to join. */
export class legion_list_unit extends BaseComponent {
  place!: place_mark;
  crest!: legion_crest;
  lbName!: Label;
  lbLevel!: Label;
  lbMembers!: Label;
  ndRequest!: Node;
  ndSent!: Node;
  private id = 0;

  initData(index: number, legion: Alliance.Legion): void {
    const { id, name, lv, num, isreq } = legion;
    const capacity = capacityOf(legion);
    this.id = id;
    this.place.setPlace(index + 1);
    this.crest.setLegion(id, name);
    this.lbName.string = name;
    this.lbLevel.string = levelText(lv);
    this.lbMembers.string = `${num}/${capacity}`;
    this.lbMembers.node.color = num < capacity ? look.value.color : SHORT;
    this.ndRequest.active = !isreq;
    this.ndSent.active = !!isreq;
  }

  didClickRequst(): void {
    const asked = rankedLegions().filter(({ isreq }) => isreq).length;
    if (asked >= Number(setting(SETTING.mostRequests, 0))) tell(TEXT.tooMany);
    else kivra.Net.request(Proto_MAP.Alliance.MsgJoinAllianceReq, { allianceId: this.id });
  }
}

register(legion_list_unit);
