/*
 * Runs the checks over the modules and tables, prints each fault and ends with status 1 if there
 * is one. The modules are parsed once and shared. The recipes have to be written before the
 * compiler starts, since it reads them too.
 */
import * as names from '../content/names';
import { bareFaults } from './check/bare';
import { compileFaults } from './check/compile';
import { layerFaults } from './check/layers';
import { loadNames, nameFaults } from './check/names';
import { writeRecipes } from './check/recipes';
import { reducerFaults } from './check/reducers';
import { scriptFaults } from './check/scripts';
import { sourceFaults } from './check/sources';
import { readModules } from './check/syntax';
import { loadTables, readColumns, referenceFaults, referencesIn } from './check/tables';
import { textFaults } from './check/texts';
import { economyOf } from './sources/sources';
import { madeFaults } from './tables/makers';

/** Tells what does not compile, and what compiles and yet fails. */
const modules = readModules();
const content = readModules('content');
const server = readModules('server');
const all = new Map([...modules, ...content, ...server, ...readModules('tools'), ...readModules('test')]);
writeRecipes(all);
/**
 * Not awaited yet: the compiler runs in a process of its own while the other checks do their work.
 */
const compiled = compileFaults(all);
const tables = await loadTables();
const references = referencesIn(readColumns(), tables);
const economy = economyOf(tables, references);
/**
 * Tools and tests are left out of the layers, but not of the search for bare numbers.
 */
const others = [
  ...layerFaults(new Map([...modules, ...content, ...server])),
  ...scriptFaults(modules),
  ...textFaults(new Map([...modules, ...economy.modules]), tables.get('i18n') ?? {}),
  ...referenceFaults(references, tables),
  ...sourceFaults(economy),
  ...(await madeFaults()),
  ...nameFaults(await loadNames(), tables),
  ...bareFaults(all, names),
  ...(await reducerFaults()),
];
/**
 * Faults of the compiler come first, though they may arrive last.
 */
const faults = [...(await compiled), ...others];
for (const fault of faults) console.error(fault);
if (faults.length) process.exit(1);
