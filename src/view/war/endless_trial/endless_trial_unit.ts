import { VIEW } from '../../../../content/names';
import { BaseComponent } from '../../../core/component/base_component';
import { type Label, OPAQUE, register } from '../../../engine';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { progress_bar } from '../../../kit/progress_bar';
import { look } from '../../../kit/text';
import type { item_cell } from '../../../kit/things/item_cell';

export interface Climber {
  name: string;
  /** Its card. */
  imageId: number;
  nowHp: number;
  maxHp: number;
}

/** Below it the bar turns red. */
const WEAK = 0.4;
const FALLEN = 110;

/** A place of the team that climbs, with what is left of whoever stands there. */
export class endless_trial_unit extends BaseComponent {
  cell!: item_cell;
  health!: progress_bar;
  lbName!: Label;

  /** Nobody is an empty place. */
  initData(_index: number, { name = '', imageId, nowHp = 0, maxHp = 1 }: Partial<Climber>): void {
    const share = nowHp / maxHp;
    this.cell.setItem(imageId ? { id: imageId } : undefined);
    this.cell.node.opacity = imageId && !nowHp ? FALLEN : OPAQUE;
    this.health.node.active = !!imageId;
    this.health.setRole(share < WEAK ? 'red' : 'jade');
    this.health.setProgress(share);
    this.lbName.string = name;
    this.lbName.node.color = nowHp ? look.value.color : look.note.color;
  }

  /** Tells of the player's own hero, not of one who has just been recruited. */
  didClickHero(): void {
    const id = this.cell.item?.id;
    const item = id && kivra.DataMgr.getDataInst('Card').isHaveCardById(id);
    if (item) openDesignatedUI(VIEW.hero, { item, hideButton: true });
  }
}

register(endless_trial_unit);
