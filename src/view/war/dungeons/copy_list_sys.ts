import { BUTTON } from '../../../../content/names';
import type { ScrollView } from '../../../core/list/scroll_view';
import { register } from '../../../engine';
import { isBtnOpen } from '../../../helpers/ways/gates';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';
import type { copy_list_unit } from './copy_list_unit';

/** The functions by the number that names one of them when the dungeons open: back from a battle, say. */
const BUTTONS = [0, BUTTON.dailyDungeons, BUTTON.arrest, BUTTON.ore, BUTTON.giant, BUTTON.weaponTrial];

/** Leads to all kinds of dungeons. */
export class copy_list_sys extends view_base {
  svDungeons!: ScrollView<copy_list_unit>;
  private chosen = 0;

  static ahead(): string[] {
    return dungeons().map(({ pic }) => `uibg/${pic}`);
  }

  override initData({ chooseNum = 0 }: { chooseNum?: number } = {}): void {
    this.chosen = BUTTONS[chooseNum] ?? 0;
  }

  override initWidget(): void {
    const open = dungeons().filter(({ button = 0 }) => isBtnOpen(button));
    this.svDungeons.showItem(open.map(cfgInfo => ({ cfgInfo, select: cfgInfo.button === this.chosen })));
  }
}

const dungeons = () => Object.values(Config('limitedtimeactive') ?? {}).filter(({ show }) => show);

register(copy_list_sys);
