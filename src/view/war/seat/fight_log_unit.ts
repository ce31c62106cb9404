import type { CountryFight } from '../../../../content/made/messages';
import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import type { fight_litpeo_unit } from './fight_litpeo_unit';
import { playerHead } from './heads';
import { showMarks } from './marks';

/** A contest for the seat of a city. */
export class fight_log_unit extends BaseComponent {
  spRow!: Sprite;
  /** Of the challenger, and of the governor. */
  heads!: fight_litpeo_unit[];
  txtNames!: Label[];
  spMarks!: Sprite[];
  txtOutcome!: Label;
  private log!: CountryFight.OwnerLog;

  initData(_index: number, log: CountryFight.OwnerLog): void {
    this.log = log;
    this.spRow.spriteFrame = frameByName(log.win ? 'row' : 'row-off');
    this.txtOutcome.string = log.win ? '太守易主' : '稳守城池';
    showMarks(this.spMarks, !!log.win);
    for (const [side, player] of (log.player ?? []).entries()) {
      const head = playerHead(player);
      this.heads[side].show(head);
      this.txtNames[side].string = head.name;
    }
  }

  didClickDetail(): void {
    const { list = [], player = [] } = this.log;
    kivra.ViewMgr.showUI('fight_detail_sys', null, 0, { logList: list, names: player.map(({ name }) => name ?? '') });
  }
}

register(fight_log_unit);
