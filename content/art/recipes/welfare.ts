import { figure, type Hero } from '../figures/figure';
import { view } from '../kit';
import { repaint } from '../landscape';
import { gathering } from './recruitment';

const HERMIT: Hero = {
  name: '隐士',
  face: 'wise',
  beard: 'long',
  hair: 'topknot',
  helm: 'straw',
  body: 'robe',
  weapon: 'staff',
  cape: false,
  scarf: false,
  dye: { cloth: '#4a8a86', lining: '#e8d6a4', skin: '#f4cda5', hair: '#e8eef2' },
};

/** A hermit who has something to offer. */
const hermit = () =>
  view(`<svg><g transform="translate(175 450) scale(.9)">${figure(HERMIT)}</g></svg>`, [0, 0, 370, 476]);

/** The land in which he is met. */
const evening = () => repaint(gathering(), 'dusk');

export const welfareScenes = { evening, hermit };
