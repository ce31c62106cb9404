import type { AllianceOreWar } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, type RichText, register, type Sprite } from '../../../engine';
import { setRoleRichtext } from '../../../helpers/texts/markup';
import { getDateByTimeString } from '../../../helpers/time';
import type { progress_bar } from '../../../kit/progress_bar';
import { ALL_TROOPS } from './mines';

/** An attack in the ore war: on the left who was attacked, on the right by whom. */
export class legion_minlog_unit extends BaseComponent {
  txtTime!: Label;
  rtNames!: RichText[];
  spMarks!: Sprite[];
  bars!: progress_bar[];

  initData(_index: number, fight: AllianceOreWar.OreWarLog): void {
    const { times = 0, tarId, tarName, tarTroops, otherId, otherName, otherTroops, result } = fight;
    this.txtTime.string = getDateByTimeString(times, true, false, false);
    const sides = [
      { id: tarId, name: tarName, troops: tarTroops, isWinner: result !== 1 },
      { id: otherId, name: otherName, troops: otherTroops, isWinner: result === 1 },
    ];
    sides.forEach(({ id = 0, name = '', troops = 0, isWinner }, side) => {
      setRoleRichtext(id, this.rtNames[side], name);
      this.spMarks[side].spriteFrame = frameByName(isWinner ? 'mark-won' : 'mark-lost');
      this.bars[side].setCount(troops, ALL_TROOPS);
    });
  }
}

register(legion_minlog_unit);
