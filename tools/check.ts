import { compileFaults } from './check/compile';
import { loadNames, nameFaults } from './check/names';
import { reducerFaults } from './check/reducers';
import { scriptFaults } from './check/scripts';
import { readModules } from './check/syntax';
import { loadTables, tableFaults } from './check/tables';
import { textFaults } from './check/texts';

/** Tells what does not compile, and what compiles and yet fails. */
const compiled = compileFaults();
const modules = readModules();
const tables = await loadTables();
const others = [
  ...scriptFaults(modules),
  ...textFaults(modules, tables.get('i18n') ?? {}),
  ...tableFaults(tables),
  ...nameFaults(await loadNames(), tables),
  ...(await reducerFaults()),
];
const faults = [...(await compiled), ...others];
for (const fault of faults) console.error(fault);
if (faults.length) process.exit(1);
