import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import type { tab_bar } from '../../../kit/tab_bar';
import { view_base } from '../../view_base';
import type { city_log_unit } from './city_log_unit';
import type { LogEntry } from './log_lines';

interface Logs {
  /** Of everybody on the server, the latest entry last. */
  serLog?: LogEntry[];
  /** Of the player. */
  ownLog?: LogEntry[];
  titleId?: number;
}

/** Of the training of horses. */
const TITLE = 1002106;

/** What has happened at a trial: to everybody, and to the player. */
export class city_log_sys extends view_base {
  txtTitle!: Label;
  /** Where horses are trained, and where paintings hang. */
  ndPlaces!: Node[];
  tabs!: tab_bar;
  ndPages!: Node[];
  vexaScoll1!: ScrollView<city_log_unit>;
  vexaScoll2!: ScrollView<city_log_unit>;
  ndEmpty!: Node[];

  override initData({ serLog = [], ownLog = [], titleId = TITLE }: Logs = {}): void {
    this.txtTitle.string = i18n(titleId);
    this.vexaScoll1.showItem([...serLog].reverse());
    this.vexaScoll2.showItem([...ownLog].reverse());
    [serLog, ownLog].forEach((log, place) => {
      this.ndEmpty[place].active = !log.length;
    });
    this.ndPlaces.forEach((node, place) => {
      node.active = place === Number(titleId !== TITLE);
    });
    this.tabs.choose(0);
  }

  showPage(page: number): void {
    this.ndPages.forEach((node, place) => {
      node.active = place === page;
    });
  }
}

register(city_log_sys);
