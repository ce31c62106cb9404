import { VIEW } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { type Node, register } from '../../../engine';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import { view_base } from '../../view_base';
import type { legion_list_unit } from './legion_list_unit';
import { rankedLegions } from './legions';

/** All legions, for who belongs to none yet. */
export class legion_list_sys extends view_base {
  svLegions!: ScrollView<legion_list_unit>;
  ndEmpty!: Node;
  /** Both come when the player is taken in, in any order. */
  private isAdmitted = false;
  private hasLegion = false;

  override initWidget(): void {
    this.followState(() => this.showList(), 'MsgAllianceListUpdate', 'MsgAllianceListRsp');
    this.addStateLister(({ data = [] }) => {
      this.hasLegion ||= data.some(({ name, value }) => name === 'aid' && Number(value) > 0);
      this.showList();
      this.goOn();
    }, 'MsgRoleAttrUpdate');
    this.addStateLister(({ result }) => {
      this.isAdmitted ||= result;
      this.goOn();
    }, 'MsgJoinAllianceRsp');
    this.addStateLister(() => this.enter(), 'MsgNewAllianceRsp');
    this.showList();
  }

  private showList(): void {
    const legions = rankedLegions();
    this.svLegions.showItem(legions);
    this.ndEmpty.active = !legions.length;
  }

  private goOn(): void {
    if (this.isAdmitted && this.hasLegion) this.enter();
  }

  private enter(): void {
    this.isAdmitted = false;
    kivra.ViewMgr.closeUI('common_uibase_sys');
    openDesignatedUI(VIEW.legion);
    kivra.SdkMgr.reportCorps();
  }

  didClickCreateBtn(): void {
    kivra.ViewMgr.showUI('legion_create_pop');
  }
}

register(legion_list_sys);
