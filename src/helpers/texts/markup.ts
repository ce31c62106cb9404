import { playerText } from '../../../content/schema/player_text';
import { type Color, cssColor, plainText, type RichText, toColor } from '../../engine';
import { QualityOnDark, QualityOnSilk, QualityOutline } from '../../global/colors';
import { Config } from '../../tables/config';
import { openItemView } from '../things/items';
import { getLvName, getValueColor, withRank } from './colors';

/** Row of `err`: outline of texts that ask for no other. */
const OUTLINE = 37040;
/** Row of `color` for plain text. */
const PLAIN = 8;

// ---- tags

export function addRtProto(text: string, tag: string, value?: string): string {
  return `<${tag}${value ? `=${value}` : ''}>${text}</${tag}>`;
}

export function addRtColor(text: string, color?: Color | string): string {
  return color === undefined || color === '' ? text : addRtProto(text, 'color', cssColor(toColor(color)));
}

/** Makes a link of a text; `handler` is "name|argument", see `Component.links`. */
export function addRtClick(text: string, handler?: string): string {
  return handler ? `<on click='${handler}'> ${text}</on>` : text;
}

export function setTxtOutLine(text: string, color?: string | null, on = true): string {
  const outline = on && (color || Config('err')?.[OUTLINE]?.content);
  return outline ? `<outline width=2 color=${outline}>${text}</outline>` : text;
}

/** Puts markup into a row of colours, with its outline, and shows it when there is a label. */
export function setRtColor(label: RichText | null | undefined, text: string, key: number | string = PLAIN): string {
  const { color, outline } = getValueColor(key);
  const markup = setTxtOutLine(addRtProto(text, 'color', color), outline);
  if (label) label.string = markup;
  return markup;
}

export function clearRtProto(markup: string): string {
  return plainText(markup);
}

// ---- names

/** A name in the colour of its quality, on silk. */
export const nameOnSilk = (name: string, quality = 1): string => addRtColor(name, QualityOnSilk[quality]);

/** The same over scenes and lacquer. */
export const nameOnDark = (name: string, quality = 1): string =>
  setTxtOutLine(addRtColor(name, QualityOnDark[quality]), QualityOutline[quality]);

/** The name of a level in the colour of its quality, on silk. */
export function getLevelColor(level: number, plain = false): string {
  const name = getLvName(level);
  return plain ? name : nameOnSilk(name, Config('cardlevel')?.[level]?.color);
}

/** Who has said a line that follows, over scenes and lacquer. */
export const speaker = (name: string, level = 0): string =>
  nameOnDark(`${withRank(playerText(name), level)}：`, Config('cardlevel')?.[level]?.color);

/** The name of an item in the colour of its quality. A touch on the label shows the item. */
export function setItemRichtext(
  id: number,
  label?: RichText | null,
  suffix: string | number = '',
  name?: string,
): string {
  const row = Config('item')?.[id];
  if (!row) {
    console.error('没这个道具', id);
    return '';
  }
  if (label) onlyOn(label, 'touch-end', () => openItemView(id));
  return nameOnDark(`${name || row.name}${suffix}`, row.quality);
}

/** The same for questions, which stand on silk. */
export function setAlertName(id: number): string {
  const row = Config('item')?.[id];
  return nameOnSilk(row?.name ?? '', row?.quality);
}

/** The name of a player. A touch on the label shows the player. */
export function setRoleRichtext(
  roleId: number,
  label: RichText | null | undefined,
  name: string,
  suffix: string | number = '',
  noOutline = false,
): string {
  const markup = setTxtOutLine(playerText(name) + suffix, undefined, !noOutline);
  if (label) {
    onlyOn(label, 'touch-start', () => reqRoleInfo(roleId));
    label.string = markup;
  }
  return markup;
}

export function reqRoleInfo(roleId: number): void {
  kivra.Net.request(Proto_MAP.OtherPeople.MsgOtherPeopleDataReq, { roleId });
}

/** Hears an event in place of whoever heard it before: labels in lists are used again for other players. */
function onlyOn({ node }: RichText, type: string, call: () => void): void {
  node.off(type);
  node.on(type, call);
}
