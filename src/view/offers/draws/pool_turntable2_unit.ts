/*
 * Fills one row of a winners' list from a log entry, taking the name and the first reward alone.
 */
import type { Activity } from '../../../../content/made/messages';
import { playerText } from '../../../../content/schema/player_text';
import { BaseComponent } from '../../../core/component/base_component';
import { type RichText, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { look } from '../../../kit/text';

const WON = 1002472;

/** Who has won how much of the jackpot. The latest stands out. */
export class pool_turntable2_unit extends BaseComponent {
  rtText!: RichText;

  initData(index: number, { name = '', reward = [] }: Partial<Activity.JackpotLog>): void {
    // Index 0 gets the stronger colour, so the list has to hand over the latest entry first.
    this.rtText.node.color = index ? look.note.color : look.value.color;
    // An entry without rewards reads as 0.
    this.rtText.string = i18n(WON, playerText(name), reward[0]?.count ?? 0);
  }
}

register(pool_turntable2_unit);
