import { type AttributeValue, OccupationEquipType } from '../../global/attributes';
import { lang } from '../../tables/lang_cn';
import { i18n } from '../i18n';
import { formatNumToBig } from '../texts/numbers';

/** An attribute as tables write it. */
export type Entry = readonly [attribute: number, value: number, percent?: number];
/** One entry, or a list that shows its first. */
export type Attribute = Entry | readonly AttributeValue[];

const NOW = 1001587;
const NEXT = 1001588;

/** Adds up attributes in the order in which they first appear. Percentages stand apart from plain values. */
export function merged<E extends Entry>(entries: readonly E[]): E[] {
  const sums = new Map<string, E>();
  for (const [attribute, value, ...percent] of entries) {
    const kind = `${attribute} ${!!percent[0]}`;
    sums.set(kind, [attribute, (sums.get(kind)?.[1] ?? 0) + value, ...percent] as unknown as E);
  }
  return [...sums.values()];
}

/** "攻击+10", with colours for the name and the value when they are given. */
export function setOneString(
  attribute?: Attribute | null,
  colors?: readonly [name: string, value?: string] | null,
  sign = '+',
  shorten = false,
): string {
  if (!attribute?.length) return '';
  const { name, value } = attributeTexts(attribute, sign, shorten);
  if (!colors) return name + value;
  return `<color=${colors[0]}>${name}</color><color=${colors[1] || colors[0]}>${value}</color>`;
}

/** Its name and its value apart. */
export function attributeTexts(attribute: Attribute, sign = '+', shorten = false): { name: string; value: string } {
  const type = isEntry(attribute) ? attribute[0] : attribute[0].type;
  const names: Record<number, string> = lang.EquipMentType;
  const value = isEntry(attribute) ? entryValue(attribute, shorten) : listValue(attribute[0], shorten);
  return { name: names[type] ?? '', value: `${sign}${value}` };
}

/** The same with long numbers made short, for popups; percentages keep their decimals. */
export function shortAttribute(attribute: Entry, sign = '+'): { name: string; value: string } {
  return attributeTexts(attribute, sign, isFlat(attribute));
}

/** "(now …  next …)", or only what it is now. */
export function setStrongthString(now?: Attribute | null, next?: Attribute | null, nowOnly = false): string {
  if (!now || !next?.length) return '';
  const more = nowOnly ? '' : `  ${i18n(NEXT)}${setOneString(next)}`;
  return `(${i18n(NOW)}${setOneString(now)}${more})`;
}

const isEntry = (attribute: Attribute): attribute is Entry => typeof attribute[0] === 'number';

/** Whether it is a plain number, and no percentage. */
export function isFlat(attribute: Attribute): boolean {
  const [type, percent] = isEntry(attribute) ? [attribute[0], attribute[2]] : [attribute[0].type];
  return !percent && OccupationEquipType.has(type);
}
const plain = (value: number, shorten: boolean) => (shorten ? formatNumToBig(value, 1) : value);

function entryValue([type, value, percent]: Entry, shorten: boolean): number | string {
  if (!percent && OccupationEquipType.has(type)) return plain(value, shorten);
  return `${shorten ? formatNumToBig(value / 100) : (value / 100).toFixed(2)}%`;
}

function listValue({ type, value }: AttributeValue, shorten: boolean): number | string {
  if (OccupationEquipType.has(type)) return plain(value, shorten);
  return shorten ? formatNumToBig(value / 100) : `${value / 100}%`;
}
