/*
 * Gives the buttonsort table typed rows.
 */
import buttonsort from '../content/tables/main/buttonsort.json';
import type { ButtonsortRow } from '../content/tables/main/guide.rows';

/**
 * The cast keeps the compiler from comparing JSON and type.
 */
export const functions: Record<string, ButtonsortRow> = buttonsort as never;
