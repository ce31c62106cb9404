import { VIEW } from '../../../../content/names';
import { BaseUiData, TaskViewNum, WelfareUI } from '../../../global/views';
import { groupOf, viewOf } from '../../../helpers/ways/functions';
import { Config } from '../../../tables/config';

/** The screen around a page, and what it opens with to show that one. */
export interface Hub {
  name: string;
  data?: object;
}

/** Where the tables say that a view is a page. */
export function hubOf(name: string): Hub | undefined {
  const page = Object.values(Config('buttonsort') ?? {}).find(({ id, type = 0 }) => {
    const pages = viewOf(id) === VIEW.welfare ? WelfareUI[type] : TaskViewNum[type]?.viewName;
    return pages === name && groupOf(id);
  });
  const { viewName: hub, ...data } = (page && TaskViewNum[viewOf(page.id) ?? 0]) ?? {};
  if (page && hub) return { name: hub, data: { ...data, page: page.id } };
  for (const entry of Object.values(TaskViewNum)) {
    const pages = BaseUiData[entry.ComBaseId ?? '']?.list ?? [];
    const place = pages.findIndex(({ panelUI }) => panelUI === name);
    if (place >= 0 && entry.viewName) {
      return { name: entry.viewName, data: { ...entry, goData: place, chooseNum: place } };
    }
  }
  return undefined;
}
