import { SETTING } from '../../../content/names';
import type { ColorRow, ItemRow } from '../../../content/tables/common/basis.rows';
import { type Color, type Label, type RichText, toColor, WHITE } from '../../engine';
import { QualityColor, QualityOnDark, QualityOnSilk, QualityOutline } from '../../global/colors';
import { Config } from '../../tables/config';
import { setting } from '../../tables/setting';
import { i18n } from '../i18n';

/** Names a row of `color`. */
type ColorKey = number | string;

const OUTLINE_WIDTH = 2;
const CAMP_NAMES = 1002451;
/** Place of "no camp" in lists by camp. */
const NO_CAMP = 3;
const STAR = 1001725;

// ---- colours

export function fromatColor(text = ''): Color {
  return toColor(text);
}

/** A row of colours for the engine; white where it says nothing. */
export function getColor(key: ColorKey) {
  const row = Object.entries(Config('color')?.[key] ?? {});
  const colors: { [K in keyof ColorRow]: Color } = Object.fromEntries(row.map(([name, text]) => [name, toColor(text)]));
  return { key, dark: WHITE, daout: WHITE, bright: WHITE, brout: WHITE, ...colors };
}

export function getQualityColor(quality?: number): Color {
  return fromatColor(getQualityColorEnum(quality));
}

export function getQualityColorEnum(quality = 1): string {
  return QualityColor[quality];
}

/** A row of colours, white when there is none. */
export function getValueColor(key: ColorKey = ''): ColorRow & { color: string } {
  const row = Config('color')?.[key];
  if (row?.color) return row as ColorRow & { color: string };
  warnOf(key);
  return { color: 'FFFFFF' };
}

const warnOf = (key: ColorKey) => console.warn('没有这个颜色--->', key);

export function getValueColorName(quality: number): string {
  return listed(SETTING.qualityNames)[quality - 1] || '白色';
}

export function getItemColorById(id: number): string {
  return getQualityColorEnum(Config('item')?.[id]?.quality);
}

const listed = (id: number) => setting(id, []);

// ---- coloured labels

/** Colours a label by a row of colours. Before there are any, the key is the colour itself. */
export function getColorCfg(label: Label | RichText, key: ColorKey = '', outline?: ColorKey): void {
  const rows = Config('color');
  const row = rows ? rows[key] : { color: String(key), outline };
  if (row) setOutLineColor(label, row.color, row.outline);
  else warnOf(key);
}

export function setOutLineColor(
  label: Label | RichText,
  color: Color | string = WHITE,
  outline?: Color | string | null,
): void {
  label.node.color = color;
  label.outline = outline ? { width: OUTLINE_WIDTH, color: toColor(outline) } : null;
}

/** Colours a name or a rank by its quality. A label that has no outline stands on silk. */
export function setQualityColor(label: Label | RichText, quality = 1): void {
  if (label.outline) setOutLineColor(label, QualityOnDark[quality], QualityOutline[quality]);
  else label.node.color = QualityOnSilk[quality];
}

/** Something with a name of its own, or that of its item row. */
type Named = { id?: number } & Pick<ItemRow, 'name' | 'quality' | 'outline' | 'goldline'>;

/** Shows a name in the colour of its quality, or of its outline. */
export function setTxtItemColor(label: Label, item: Named, byOutline = false): void {
  const row = item.name ? item : Config('item')?.[item.id ?? ''];
  label.string = row?.name ?? '';
  if (!row) return;
  if (byOutline) getColorCfg(label, row.outline, row.goldline);
  else setQualityColor(label, row.quality);
}

// ---- levels of heroes

export function getLvName(level: number): string {
  return Config('cardlevel')?.[level]?.name ?? '';
}

/** A player with the rank beside the name: "醉卧沙场（裨将军·五）". */
export function withRank(name: string, level = 0): string {
  const rank = getLvName(level);
  return rank ? `${name}（${rank}）` : name;
}

/** Shows the name of a level in the colour of its quality. */
export function setLevelColor(level: number, label: Label, plain = false): void {
  const row = Config('cardlevel')?.[level];
  label.string = row?.name ?? '';
  if (row && !plain) setQualityColor(label, row.color);
}

// ---- camps

export function getCampName(camp?: number): string {
  return ofCamp(i18n(CAMP_NAMES).split('|'), camp);
}

/** Names a row of `color`. */
export function getCampColor(camp?: number): string {
  return ofCamp(listed(SETTING.campColors), camp);
}

const ofCamp = (list: string[], camp = 0) => list[camp - 1] ?? list[NO_CAMP] ?? '';

// ---- ranks of the arena

/** The rank and star that arena points are worth, and the points towards the next star. */
export function arenaPointChange(points = 0): { star: number; score: number; rank: number } {
  let place = { star: 0, score: 0, rank: 0 };
  let score = points;
  for (const [rank, { star: stars = 0, starpoint = 0 }] of Object.entries(Config('dan') ?? {})) {
    for (let star = 1; star <= stars; star++) {
      place = { star, score, rank: Number(rank) };
      if (score < starpoint) return place;
      score -= starpoint;
    }
  }
  return place;
}

export function setTitleName(points?: number): string {
  const { rank, star } = arenaPointChange(points);
  return `${Config('dan')?.[rank]?.name ?? ''} ${star}${i18n(STAR)}`;
}
