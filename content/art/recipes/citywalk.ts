import { pictures } from './folder';

const INK = '#192041';

/** A mark on the way that somebody walks on a map. */
const mark = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="26" height="16"><ellipse cx="13" cy="8" rx="11" ry="6" fill="#ffd56a" stroke="${INK}" stroke-width="3"/></svg>`;

/** Points down at the end of that way. */
const arrow = () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="48" height="56"><path d="M16 4H32V26H44L24 52L4 26H16Z" fill="#e2432f" stroke="${INK}" stroke-width="4" stroke-linejoin="round"/><path d="M21 9V29" stroke="#f58a4e" stroke-width="4" stroke-linecap="round"/></svg>`;

export const wayMarks = pictures({ icon_jd_gbd: mark, icon_jd_gb: arrow });
