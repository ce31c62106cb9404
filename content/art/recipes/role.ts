import type { FrameSheet } from '../../schema/animation';
import { FIGURE_CLIPS } from '../../schema/figures';
import { heroOf } from '../figures/heroes';
import { type RoleSheet, screenSheet, stageSheet } from '../figures/role';

const sheets = new Map<string, RoleSheet>();

/** One sheet holds what a figure does on the stage, another how it stands on a screen. */
function sheetOf(model: string, clip: string): RoleSheet | undefined {
  const hero = heroOf(model);
  if (!hero) return undefined;
  const isLarge = clip === FIGURE_CLIPS.shown;
  const key = isLarge ? `${model}/${clip}` : model;
  const sheet = sheets.get(key) ?? (isLarge ? screenSheet : stageSheet)(hero);
  sheets.set(key, sheet);
  return sheet;
}

/** The pictures below art/role/: MODEL or MODEL/CLIP. */
export function rolePicture(name: string): string | undefined {
  const [model, clip] = name.split('/');
  return sheetOf(model, clip)?.svg;
}

/** The frames of MODEL/CLIP. */
export function roleFile(name: string): FrameSheet | undefined {
  const [model, clip] = name.split('/');
  return sheetOf(model, clip)?.clips[clip];
}
