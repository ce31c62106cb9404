import { PERMITTED_NAME } from '../../../content/schema/names';
import { RoleNameLength } from '../../global/limits';
import { Config } from '../../tables/config';
import { lang } from '../../tables/lang_cn';

type Word = string | number;

const WORD = /\$\{str(\d+)\}/g;
const MAIL_WORD = /(?:\$\{(?:player|item|str|num)|\{#)(\w+)\}/g;
const WIDE = /[\u0391-\uffe5]/g;

// ---- templates

/** Puts the texts, a list or one by one, where "${str0}", "${str1}" … first stand. */
export function formatString(template: string | undefined, ...texts: Word[] | [readonly Word[]]): string {
  const [first] = texts;
  return fill(template, WORD, typeof first === 'object' ? first : (texts as Word[]));
}

/** The same for placeholders that look like `sample`: "[0]" stands for "[0]", "[1]" … */
export function replaceString(template: string, sample: string, texts: Word | readonly Word[]): string {
  const parts = sample.split(/\d+/).map(part => part.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'));
  return fill(template, new RegExp(parts.join('(\\d+)'), 'g'), typeof texts === 'object' ? texts : [texts]);
}

/** Fills the template of a mail, whose placeholders have several forms. */
export function getMailTxt(template: string | undefined, texts: readonly Word[] | Record<string, Word>): string {
  return fill(template, MAIL_WORD, texts);
}

/** Fills each placeholder once. What a text brings along is no placeholder: players write some of them. */
function fill(template = '', placeholders: RegExp, texts: readonly Word[] | Record<string, Word>): string {
  const words = new Map(Object.entries<Word>(texts));
  const filled = new Set<string>();
  return template.replace(placeholders, (placeholder, key) => {
    if (!words.has(key) || filled.has(placeholder)) return placeholder;
    filled.add(placeholder);
    return String(words.get(key));
  });
}

// ---- plain texts

/** Width in Latin characters; a Chinese one counts as two. */
export function getStrLength(text: string): number {
  return text.length + (text.match(WIDE)?.length ?? 0);
}

/** How often a part can be taken out of a text. */
export function getStrCount(text: string, part: string): number {
  let count = 0;
  for (let rest = text; part && rest.includes(part); rest = rest.replace(part, '')) count++;
  return count;
}

/** The text with a capital letter at its start. */
export function toUpperCase(text: string): string {
  return text.charAt(0).toUpperCase() + text.slice(1);
}

/** Hides each stop word once. */
export function setStopWordTxt(text: string): string {
  return Object.values(Config('stopword') ?? {}).reduce((rest, { word }) => rest.replace(word, '***'), text);
}

/** Whether a player may have that name, and why not. */
export function nameCheck(name: string): { result: boolean; msg: string } {
  const msg = refusal(name);
  return { result: !msg, msg };
}

function refusal(name: string): string {
  if (!name) return lang.PleaseName;
  if (!PERMITTED_NAME.test(name)) return lang.IncludeSpe;
  if (name.length < RoleNameLength.MIN) return lang.AtLeastTwo;
  return name.length > RoleNameLength.MAX ? lang.HaveNameAdd : '';
}

/** Some texts of the tables stand in quotes: takes off a pair that encloses the whole text. */
export function unquoted(text: string): string {
  return text.length > 1 && text.startsWith('"') && text.endsWith('"') ? text.slice(1, -1) : text;
}
