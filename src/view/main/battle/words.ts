import type { Color } from '../../../engine';

/** What floats up over fighters, by the names that tables and reports have for it. */
const WORDS: Record<string, string> = {
  text_jn_sf_sb: '闪避',
  text_jn_sf_bj: '暴击',
  text_jn_sf_nl: '怒气',
  30001: '中毒',
  30002: '灼烧',
  30003: '流血',
  30004: '治疗',
  30005: '护盾',
  30036: '格挡',
};

/** What its bearer is glad of, and what strikes hard. All else hurts or hinders. */
const GLAD = ['闪避', '格挡', '治疗', '护盾', '清心', '攻击提升', '防御提升', '怒气变快'];
const HARD = '暴击';

/** Colours of text and outline. */
const TONES = { glad: [0x9df27e, 0x0b3f38], hard: [0xffd23c, 0x8e1d1d], usual: [0xfff3d0, 0x5c1418] } as const;

/** Tables may also write out a word. */
export function wordOf(name: string): { text: string; color: Color; outline: Color } {
  const text = WORDS[name] ?? name;
  const [color, outline] = TONES[GLAD.includes(text) ? 'glad' : text === HARD ? 'hard' : 'usual'];
  return { text, color, outline };
}
