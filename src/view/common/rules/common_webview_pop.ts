import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, register } from '../../../engine';
import { view_base } from '../../view_base';
import type { common_webview_unit } from './common_webview_unit';

interface WebPage {
  url: string;
  title?: string;
}

/** What ends a line, the first that the text holds. */
const BREAKS = ['\r\n', '\n', '\r'];
const BLANK_LINE = '        <br>';
const [LINK, LINK_END] = ["<a href='", '</a>'];

/** Shows a text of the web, line by line; nothing in it acts. Only hosts open it. */
export class common_webview_pop extends view_base {
  txtTitle!: Label;
  vwContent!: ScrollView<common_webview_unit>;

  override initData(page: WebPage): void {
    this.setData(page);
  }

  setData({ url, title = '' }: WebPage): void {
    this.setTitle(title);
    this.openUrl(url);
  }

  setTitle(text: string): void {
    this.txtTitle.string = text;
  }

  openUrl(url: string): void {
    kivra.Http.get({ url, succ: ({ responseText }) => this.isValid && this.setContent(responseText) });
  }

  setContent(text: string): void {
    if (text) this.vwContent.showItem(linesOf(text));
  }
}

export function linesOf(text: string): string[] {
  const lines = text.split(BREAKS.find(each => text.includes(each)) ?? '\n');
  return lines
    .map(line => line.replace(BLANK_LINE, ''))
    .filter(Boolean)
    .map(withoutLink);
}

/** The words of a link get a line of their own. */
function withoutLink(line: string): string {
  const at = line.indexOf(LINK);
  if (at < 0) return line;
  return `${line.slice(0, at)}\n${line.slice(line.indexOf('>') + 1).replace(LINK_END, '\n')}`;
}

register(common_webview_pop);
