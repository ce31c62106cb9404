import type { Node } from '../../../engine';
import { BaseUiData, TaskViewNum, WelfareUI } from '../../../global/views';
import { Config } from '../../../tables/config';
import { TabRow } from '../../common/pages/tab_row';

/** How the game comes to a page: the screen around it, what that opens with, and the tabs to choose there. */
export interface Hub {
  name: string;
  data?: object;
  tabs?: readonly string[];
}

/** `posType` of the groups of the welfare hub. */
const GROUPS = 2;

/** Where the tables say that a view is a page. */
export function hubOf(name: string): Hub | undefined {
  const buttons = Object.values(Config('buttonsort') ?? {});
  for (const page of buttons.filter(({ type = 0 }) => WelfareUI[type] === name)) {
    const group = buttons.find(({ posType, buttonid }) => posType === GROUPS && buttonid?.includes(page.id));
    if (group) return { name: 'welfare_base_sys', tabs: [group.name ?? '', page.name ?? ''] };
  }
  for (const entry of Object.values(TaskViewNum)) {
    const pages = BaseUiData[entry.ComBaseId ?? '']?.list ?? [];
    const place = pages.findIndex(({ panelUI }) => panelUI === name);
    if (place >= 0 && entry.viewName) {
      return { name: entry.viewName, data: { ...entry, goData: place, chooseNum: place } };
    }
  }
  return undefined;
}

/** Chooses a tab by its name, as a tap does. False when it is not there. */
export function chooseTab(node: Node, name: string): boolean {
  const tab = node.components.find(part => part instanceof TabRow && part.btnData?.name === name) as TabRow | undefined;
  tab?.didClickThisBtn(undefined, true);
  return !!tab || node.children.some(child => chooseTab(child, name));
}
