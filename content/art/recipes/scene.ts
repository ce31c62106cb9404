import { drawing, undyed } from '../dyed';
import { figure } from '../figures/figure';
import { heroes } from '../figures/heroes';
import { inside, isPicture, piece } from '../kit';
import { repaint, SEASONS, type SeasonName, stacked } from '../landscape';
import { composed } from '../scenes';
import { tyrants } from './festivals';
import { type Folder, kit, pictures } from './folder';
import { cards } from './gifts';
import { pastures } from './pasture';
import { campLands, gathering } from './recruitment';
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

/** Guards of the hall on its left side, from back to front; others face them. */
const GUARDS = [
  { name: 'soldier-spear', arms: 'spear', x: 168, y: 516, scale: 0.42 },
  { name: 'soldier-guard', arms: undefined, x: 100, y: 570, scale: 0.48 },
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

/** Gates on the road of passes, as the city has one, under roofs of their own. */
const GATE_ROOFS = ['#1f6f82', '#3c8a6a', '#a83c2c', '#4a4a8a', '#2f6fae'];
const gates = Object.fromEntries(
  GATE_ROOFS.map((roof, place) => [`gate-${place + 1}`, () => piece('city-pass').replaceAll(GATE_ROOFS[0], roof)]),
);

const seasons = Object.keys(SEASONS) as SeasonName[];

const drawnByCode = pictures({
  ...Object.fromEntries(seasons.map(season => [`meadow-${season}`, meadow(season)])),
  ...cards,
  hall,
  ...gates,
  elephant: kit('boss-elephant'),
  gathering,
  ...campLands,
  ...pastures,
  shop,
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
