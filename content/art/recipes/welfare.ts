import { figure, type Hero } from '../figures/figure';
import { view } from '../kit';
import { repaint } from '../landscape';
import { picture } from '../picture';
import { gathering } from './recruitment';

/** Mountains and clouds, in front of which a hero can stand. */
const mountains = () =>
  picture(
    [
      ['bg-sky', -30, -130],
      ['bg-peaks-far', -60, -10],
      ['bg-peaks-near', -10, 10],
      ['bg-cloud', 120, 130, 1.2],
      ['bg-cloud', 420, 40, 1],
    ],
    664,
    180,
  );

/** A wooden ox brings provisions to the camp. */
const provisions = () =>
  picture(
    [
      ['bg-sky', -30, -120],
      ['bg-peaks-far', -40, 20],
      ['bg-peaks-near', -10, 60],
      ['bg-camp-ground-top', -10, 196],
      ['city-camp', 130, 196, 0.95],
      ['machine-wooden-ox', 520, 168, 0.9],
    ],
    664,
    290,
  );

const HERMIT: Hero = {
  ...{ name: '隐士', face: 'wise', beard: 'long', hair: 'topknot', helm: 'straw', body: 'robe', weapon: 'staff' },
  ...{ cape: false, scarf: false, dye: { cloth: '#4a8a86', lining: '#e8d6a4', skin: '#f4cda5', hair: '#e8eef2' } },
};

/** A hermit who has something to offer. */
const hermit = () =>
  view(`<svg><g transform="translate(175 450) scale(.9)">${figure(HERMIT)}</g></svg>`, [0, 0, 370, 476]);

/** The land in which he is met. */
const evening = () => repaint(gathering(), 'dusk');

export const welfareScenes = { evening, hermit, mountains, provisions };
