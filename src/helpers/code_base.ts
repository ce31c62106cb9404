import * as helpers from './index';

/**
 * The helpers that every screen leans on. Each lives in the module of its subject, where other helpers import it;
 * screens call them here, and so does the tutorial, by names that stand in its tables.
 */
export const code_base = { ...helpers };
export type code_base = typeof code_base;
