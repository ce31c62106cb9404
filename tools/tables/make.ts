/*
 * Writes each table made by rule to the file it belongs to.
 */
import { writeFileSync } from 'node:fs';
import { madeTables } from './makers';

for (const [file, text] of await madeTables()) writeFileSync(file, text);
