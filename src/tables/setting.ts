import { Config } from './config';

/**
 * A row of `configvalue`, read as what the fallback is: a number, a text, or the texts between its "|". The fallback
 * holds where the row is missing or is no number.
 */
export function setting(row: number, fallback: number): number;
export function setting(row: number, fallback: string): string;
export function setting(row: number, fallback: string[]): string[];
export function setting(row: number, fallback: number | string | string[]): number | string | string[] {
  const content = Config('configvalue')?.[row]?.content;
  if (!content) return fallback;
  if (typeof fallback === 'string') return content;
  if (typeof fallback === 'object') return content.split('|');
  const value = Number(content);
  return Number.isNaN(value) ? fallback : value;
}
