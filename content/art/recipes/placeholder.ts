const MAX_LETTERS = 14;
const MAX_FONT_SIZE = 30;
const LABEL_WIDTH = 100;
const ESCAPES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

/** A silk card with the last name of the path, for pictures that nobody has drawn yet. */
export function placeholder(path: string): string {
  const name = path.slice(path.lastIndexOf('/') + 1).replace(/[^\p{L}\p{N}\p{P}\p{S} ]/gu, '');
  const label = [...name].slice(-MAX_LETTERS).join('');
  // Latin letters are about half as wide as Chinese ones
  const ems = [...label].reduce((sum, letter) => sum + (letter > '\u00ff' ? 1 : 0.55), 0);
  const size = Math.min(MAX_FONT_SIZE, LABEL_WIDTH / ems);
  return `<svg xmlns="http://www.w3.org/2000/svg" width="128" height="128" viewBox="0 0 128 128">
<defs><linearGradient id="silk" x2="0" y2="1"><stop offset="0" stop-color="#fbf1d8"/><stop offset="1" stop-color="#f3e2bb"/></linearGradient>
<linearGradient id="gold" x2="0" y2="1"><stop offset="0" stop-color="#fff0b8"/><stop offset=".45" stop-color="#e8b850"/><stop offset="1" stop-color="#a8682a"/></linearGradient></defs>
<rect width="128" height="128" rx="14" fill="#192041"/><rect x="3" y="3" width="122" height="122" rx="11" fill="url(#gold)"/>
<rect x="8" y="8" width="112" height="112" rx="7" fill="#6b3f1c"/><rect x="9.5" y="9.5" width="109" height="109" rx="6" fill="url(#silk)"/>
<text x="64" y="${64 + size / 3}" font-family="ZCOOL XiaoWei" font-size="${size}" text-anchor="middle" fill="#3b2a2a">${label.replace(/[&<>]/g, sign => ESCAPES[sign])}</text>
</svg>`;
}
