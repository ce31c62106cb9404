import { escapeMarkup } from '../../engine';
import { getErrTxt } from '../data';
import { formatString, unquoted } from './text';

/** What the server refused, in words. Nothing while the texts of errors are missing. */
export function errorText({ errorId, args = [] }: { errorId: number; args?: readonly string[] }): string | undefined {
  const content = getErrTxt(errorId);
  if (content === undefined) return undefined;
  // players write some of the values
  return content ? formatString(unquoted(content), args.map(escapeMarkup)) : `错误码: ${errorId}`;
}
