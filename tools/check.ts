import { reducerFaults } from './check/reducers';
import { scriptFaults } from './check/scripts';
import { readModules } from './check/syntax';

/** Tells what neither the compiler nor the linter sees. */
const faults = [...scriptFaults(readModules()), ...(await reducerFaults())];
for (const fault of faults) console.error(fault);
if (faults.length) process.exit(1);
