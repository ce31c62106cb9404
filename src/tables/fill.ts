import { MoneyId, MoneyTypeName } from '../global/currency';
import { BaseUiData, TaskViewNum } from '../global/views';
import { Config } from './config';

/** Completes the built-in tables from the downloaded ones, once all of these are there. */
export function fillGlobalTables(): void {
  Object.assign(TaskViewNum, Config('view'));
  for (const [id, { name }] of Object.entries(Config('currency') ?? {})) {
    MoneyTypeName[Number(id)] = name;
    MoneyId[name] = Number(id);
  }
  for (const row of Object.values(Config('baseuidata') ?? {})) {
    BaseUiData[row.ui!] = { ...BaseUiData[row.ui!], ...row };
  }
}
