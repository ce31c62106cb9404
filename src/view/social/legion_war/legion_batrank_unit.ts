import type { AllianceWar } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import type { place_mark } from '../../../kit/people/place_mark';
import { role } from '../legions/legions';
import { pointsText } from './standings';

/** A player, or a legion, which has no role. */
export interface Ranked extends Partial<AllianceWar.LegionPoints & AllianceWar.PlayerResult> {
  point: number;
  /** The place among all, where the list leaves others out. */
  rankNum?: number;
}

/** A place in the war between legions. */
export class legion_batrank_unit extends BaseComponent {
  spRow!: Sprite;
  place!: place_mark;
  lbName!: Label;
  lbPoints!: Label;

  initData(index: number, { roleId, name, aname, point, rankNum = index + 1 }: Ranked): void {
    const isOwn = roleId ? roleId === RoleId : aname === role().getRoleData()?.aname;
    this.spRow.spriteFrame = frameByName(isOwn ? 'row-on' : 'row');
    this.place.setPlace(rankNum);
    this.lbName.string = name ?? aname ?? '';
    this.lbPoints.string = pointsText(point);
  }
}

register(legion_batrank_unit);
