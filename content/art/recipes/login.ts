import { heroes, standing } from '../heroes';
import { inside, piece } from '../kit';
import { kit, pictures } from './folder';

/** What the login screen is made of; the landscape layers are 720 wide. */
export const login = pictures({
  sky: kit('login-sky'),
  'peaks-far': kit('login-peaks-far'),
  'peaks-near': kit('login-peaks-near'),
  grove: kit('login-grove'),
  ground: kit('login-ground'),
  cloud: kit('bg-cloud'),
  crane: kit('bg-crane'),
  age: kit('login-age'),
  'hero-zhaoyun': () => standing(heroes.zhaoyun, 0.82),
  'hero-zhangfei': () => standing(heroes.zhangfei, 0.64),
  'hero-guanyu': () => standing(heroes.guanyu, 0.64),
  'hero-liubei': () => standing(heroes.liubei, 0.58),
  // her bow would only show as a hook behind her neighbour
  'hero-sunshangxiang': () => standing({ ...heroes.sunshangxiang, weapon: undefined }, 0.58),
});

/** Top edges of the layers on the screen, back to front. */
const BACKDROP: [layer: string, top: number][] = [
  ['login-sky', 0],
  ['login-peaks-far', 330],
  ['login-peaks-near', 496],
  ['login-grove', 530],
  ['login-ground', 810],
];
const FAR = 3;

/** The landscape, or only its farthest layers, as one picture. */
function backdrop(count = BACKDROP.length): string {
  const layers = BACKDROP.slice(0, count).map(
    ([name, top]) => `<g transform="translate(0 ${top})">${inside(piece(name))}</g>`,
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="720" height="1280">${layers.join('')}</svg>`;
}

export const loginLogo = pictures({
  logo1: kit('login-title'),
  bg1: () => backdrop(),
  // the near layers pass by on the loading view
  login1: () => backdrop(FAR),
});
