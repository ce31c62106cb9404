import { repaint, type SeasonName } from '../landscape';
import { picture } from '../picture';

/** Heroes wait to be called, with the sun behind them. */
export const gathering = () =>
  picture(
    [
      ['bg-sky', -160, 30],
      ['bg-sky', 558, 30],
      ['bg-peaks-far', 0, 330],
      ['bg-peaks-near', 0, 400],
      ['bg-ground-top', 0, 640],
      ['bg-ground-mid', 0, 840],
      ['bg-ground-mid', 0, 940],
      ['bg-ground-bot', 0, 1020],
    ],
    720,
    1280,
  );

/** Of each camp: Wei, Shu, Wu and the others. */
const LANDS: [land: string, season: SeasonName][] = [
  ['wall', 'snow'],
  ['bamboo', 'spring'],
  ['river', 'autumn'],
  ['camp', 'dusk'],
];

const land =
  ([name, season]: (typeof LANDS)[number], left: number, top: number, width: number, height: number) =>
  () =>
    repaint(
      picture(
        [
          [`bg-${name}-far`, left, top - 640],
          [`bg-${name}-grove`, left, top - 200],
          [`bg-${name}-ground-top`, left, top],
          [`bg-${name}-ground-mid`, left, top + 199],
        ],
        width,
        height,
      ),
      season,
    );

/** What high windows show above the heads of pages. */
const ABOVE = 240;

/** The land of each camp: upright, as the head of a page, and where a page has room. */
export const campLands = Object.fromEntries(
  LANDS.flatMap((camp, place) => [
    [`camp-${place + 1}`, land(camp, -200, 400, 144, 500)],
    [`camp-${place + 1}-wide`, land(camp, -18, 140 + ABOVE, 684, 176 + ABOVE)],
    [`camp-${place + 1}-large`, land(camp, -18, 420 + ABOVE, 684, 672 + ABOVE)],
  ]),
);
