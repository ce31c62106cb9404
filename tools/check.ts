import { compileFaults } from './check/compile';
import { reducerFaults } from './check/reducers';
import { scriptFaults } from './check/scripts';
import { readModules } from './check/syntax';
import { tableFaults } from './check/tables';

/** Tells what does not compile, and what compiles and yet fails. */
const compiled = compileFaults();
const others = [...scriptFaults(readModules()), ...(await reducerFaults()), ...(await tableFaults())];
const faults = [...(await compiled), ...others];
for (const fault of faults) console.error(fault);
if (faults.length) process.exit(1);
