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

/** Tables may also write out a word. */
export const wordOf = (name: string): string => WORDS[name] ?? name;
