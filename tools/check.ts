import { scriptFaults } from './check/scripts';
import { readModules } from './check/syntax';

/** Tells all that the compiler and the linter cannot see. */
const faults = [...scriptFaults(readModules())];
for (const fault of faults) console.error(fault);
if (faults.length) process.exit(1);
