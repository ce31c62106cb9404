import { drawing, undyed } from '../dyed';
import { figure } from '../figures/figure';
import { heroes, heroOf } from '../figures/heroes';
import { inside, isPicture, piece, view } from '../kit';
import { repaint, SEASONS, type SeasonName, stacked } from '../landscape';
import { picture } from '../picture';
import { composed } from '../scenes';
import { artScenes } from './arts';
import { tyrants } from './festivals';
import { type Folder, kit, pictures } from './folder';
import { cards } from './gifts';
import { legionScenes } from './legion';
import { pastures } from './pasture';
import { campLands, gathering, recruitHall } from './recruitment';
import { shop } from './shop';
import { welfareScenes } from './welfare';

/** A part of the landscape, as the background of a podium. */
const meadow = (season: SeasonName) => () =>
  repaint(
    stacked(
      [
        ['bg-sky', -150],
        ['bg-peaks-far', 10],
        ['bg-peaks-near', 80],
        ['bg-ground-top', 300],
      ],
      430,
    ),
    season,
  );

/** A plain in front of the mountains, where an army can line up. */
const plain = () =>
  stacked(
    [
      ['bg-sky', -100],
      ['bg-peaks-far', 30],
      ['bg-peaks-near', 110],
      ['bg-grove', 136],
      ['bg-ground-top', 324],
      ['bg-ground-mid', 524],
      ['bg-ground-mid', 724],
      ['bg-ground-mid', 924],
      ['bg-ground-bot', 1020],
    ],
    1280,
  );

/** The terrace of the weapon trial. */
const trial = () => {
  const terrace = `<g transform="translate(342 252)">${inside(piece('trial-terrace'))}</g>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="684" height="342">${piece('scene-trial')}${terrace}</svg>`;
};

/** Where the giant waits. */
const jungle = () =>
  stacked(
    [
      ['bg-bamboo-far', 0],
      ['bg-bamboo-grove', 236],
      ['bg-bamboo-ground-top', 470],
      ['bg-bamboo-ground-mid', 650],
      ['bg-bamboo-ground-mid', 850],
      ['bg-bamboo-ground-bot', 1020],
    ],
    1280,
  );

/** Who tells what, from left to right; those on the right listen. */
const LESSON = [
  { name: 'zhugeliang', x: 270, facing: 1 },
  { name: 'player-spear-1', x: 452, facing: -1 },
  { name: 'diaochan', x: 546, facing: -1 },
];

/** A lesson in the open. */
function lesson(): string {
  const ground = stacked(
    [
      ['bg-sky', -190],
      ['bg-peaks-near', -70],
      ['bg-grove', -60],
      ['bg-ground-top', 106],
    ],
    196,
  );
  const people = LESSON.map(
    ({ name, x, facing }) =>
      `<g transform="translate(${x} 180) scale(${facing * 0.33} 0.33)">${figure(heroOf(name)!)}</g>`,
  );
  return view(`<svg>${inside(ground)}${people.join('')}</svg>`, [18, 0, 684, 196]);
}

/** Guards of the hall on its left side, from back to front; others face them. */
const GUARDS = [
  { name: 'soldier-spear', arms: 'spear', x: 140, y: 516, scale: 0.42 },
  { name: 'soldier-guard', arms: undefined, x: 72, y: 570, scale: 0.48 },
] as const;
const HALL = { width: 692, height: 588 };

/** Where titles are given, with the seal in the middle. */
function hall(): string {
  const { width, height } = HALL;
  const guards = GUARDS.map(({ name, arms, x, y, scale }) => {
    const guard = figure({ ...heroes[name], weapon: arms, dye: { ...heroes[name].dye, cloth: '#2f559e' } });
    return `<g transform="translate(${x} ${y}) scale(${scale})">${guard}</g>`;
  }).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${inside(piece('hall'))}
<defs><radialGradient id="shine"><stop offset="0" stop-color="#ffe08a" stop-opacity=".85"/><stop offset="1" stop-color="#ffd060" stop-opacity="0"/></radialGradient></defs>
<circle cx="346" cy="390" r="190" fill="url(#shine)"/>${guards}<g transform="translate(${width} 0) scale(-1 1)">${guards}</g>
<g transform="translate(240 340) scale(.8)">${inside(piece('seal'))}</g></svg>`;
}

/** Tents and watchtowers behind the drill ground. */
const camp = () =>
  picture(
    [
      ['bg-camp-far', -18, -384],
      ['bg-camp-grove', -18, -84],
      ['bg-camp-ground-top', -18, 82],
    ],
    684,
    186,
  );

/** The same, seen from further off. */
const muster = () =>
  picture(
    [
      ['bg-camp-far', -18, -260],
      ['bg-camp-grove', -18, 40],
      ['bg-camp-ground-top', -18, 206],
    ],
    684,
    350,
  );

/** The edge of the city, where one building can stand for itself. */
const outskirts = () =>
  picture(
    [
      ['bg-sky', -180, -60],
      ['bg-peaks-far', -60, -70],
      ['bg-peaks-near', -200, -30],
      ['bg-ground-top', -20, 150],
      ['city-pine', 50, 176, 0.9],
      ['city-peach', 120, 182, 0.85],
      ['city-willow', 444, 176, 0.9],
      ['city-peach', 496, 182],
    ],
    536,
    262,
  );

/** Gates on the road of passes, as the city has one, under roofs of their own. */
const GATE_ROOFS = ['#1f6f82', '#3c8a6a', '#a83c2c', '#4a4a8a', '#2f6fae'];
const gates = Object.fromEntries(
  GATE_ROOFS.map((roof, place) => [`gate-${place + 1}`, () => piece('city-pass').replaceAll(GATE_ROOFS[0], roof)]),
);

const seasons = Object.keys(SEASONS) as SeasonName[];

const drawnByCode = pictures({
  ...Object.fromEntries(seasons.map(season => [`meadow-${season}`, meadow(season)])),
  camp,
  muster,
  ...cards,
  trial,
  hall,
  jungle,
  lesson,
  outskirts,
  plain,
  ...gates,
  elephant: kit('boss-elephant'),
  gathering,
  'recruit-hall': recruitHall,
  ...campLands,
  ...legionScenes,
  ...pastures,
  shop,
  ...artScenes,
  ...welfareScenes,
  ...tyrants,
});

/** A large drawing by its name, with or without "scene-" before it. */
const whole: Folder = name => {
  const file = [`scene-${name}`, name].find(each => isPicture(undyed(each)));
  return file && drawing(file);
};

/** Backgrounds of scenes, and what stands there. */
export const scene: Folder = name => drawnByCode(name) ?? composed(name) ?? whole(name);
