import { heroes, standing } from '../figures/heroes';
import { piece } from '../kit';
import { stacked } from '../landscape';
import { kit, pictures } from './folder';

/** Strokes of "8+" and the like, as the drawn badge has them for its own age. */
const AGES = {
  8: 'M32 27C24 23 25 13 34 13S44 23 36 27C25 31 25 41 34.5 41S44 31 36 27M53 28.5H67M60 21.5V35.5',
  12: 'M17 19L25 14.5V40M17 40H33M39 20C41 12.5 53 12.5 53 21C53 28 45 32 39.5 40H54M60 28.5H74M67 21.5V35.5',
  16: 'M17 19L25 14.5V40M17 40H33M51 14.5C43 17 39 24 39 32C39 43 54 43 54 33C54 25 43 24 39.5 31M60 28.5H74M67 21.5V35.5',
  18: 'M17 19L25 14.5V40M17 40H33M46 26C39 22 39.5 14 46.5 14S54 22 47 26C37 30 38 40 46.5 40S56 30 47 26M60 28.5H74M67 21.5V35.5',
};

const ageBadge = (age: keyof typeof AGES) => () => piece('login-age').replace(/(?<=<path d=")M17 19[^"]*/, AGES[age]);

/** A stamped word that tells how a server is doing. */
const stamp = (word: string, light: string, dark: string, rim: string) => () =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="64" height="36">
<defs><linearGradient id="tone" x2="0" y2="1"><stop stop-color="${light}"/><stop offset="1" stop-color="${dark}"/></linearGradient></defs>
<rect x="1.5" y="1.5" width="61" height="33" rx="8" fill="url(#tone)" stroke="${rim}" stroke-width="3"/>
<path d="M10 5H54" stroke="#fff" stroke-opacity=".4" stroke-width="2" stroke-linecap="round"/>
<text x="32" y="26" font-family="ZCOOL XiaoWei" font-size="22" text-anchor="middle" fill="#fff3d0" stroke="#fff3d0" stroke-width=".7">${word}</text>
</svg>`;

/** What the login screen is made of; the landscape layers are 720 wide. */
export const login = pictures({
  sky: kit('login-sky'),
  'peaks-far': kit('login-peaks-far'),
  'peaks-near': kit('login-peaks-near'),
  grove: kit('login-grove'),
  ground: kit('login-ground'),
  cloud: kit('bg-cloud'),
  crane: kit('bg-crane'),
  'age-8': ageBadge(8),
  'age-12': ageBadge(12),
  'age-16': ageBadge(16),
  'age-18': ageBadge(18),
  'state-new': stamp('新服', '#ee6a4a', '#a3241f', '#5c1418'),
  'state-busy': stamp('火爆', '#f2a93c', '#b3601c', '#6b2f1e'),
  'state-closed': stamp('维护', '#9aa7b4', '#56616f', '#192041'),
  'state-soon': stamp('待开', '#5cc0a0', '#186a68', '#0e3b46'),
  'hero-zhaoyun': () => standing(heroes.zhaoyun, 0.82),
  'hero-zhangfei': () => standing(heroes.zhangfei, 0.64),
  'hero-guanyu': () => standing(heroes.guanyu, 0.64),
  'hero-liubei': () => standing(heroes.liubei, 0.58),
  // her bow would only show as a hook behind her neighbour
  'hero-sunshangxiang': () => standing({ ...heroes.sunshangxiang, weapon: undefined }, 0.58),
});

/** The landscape of the login screen, for screens where nothing moves between its layers. */
const backdrop = () =>
  stacked(
    [
      ['login-sky', 0],
      ['login-peaks-far', 330],
      ['login-peaks-near', 496],
      ['login-grove', 530],
      ['login-ground', 810],
    ],
    1280,
  );

export const loginLogo = pictures({ logo1: kit('login-title'), bg1: backdrop, login1: backdrop });
