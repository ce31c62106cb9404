import * as helpers from './index';

/**
 * All helpers together, for the tutorial: it calls them by the names that stand in its tables. Code imports each from the
 * module of its subject.
 */
export const code_base = { ...helpers };
export type code_base = typeof code_base;
