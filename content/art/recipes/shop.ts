import { figure, type Hero } from '../figures/figure';
import { inside, piece, view } from '../kit';

const MERCHANT: Hero = {
  name: '掌柜',
  face: 'wise',
  beard: 'short',
  hair: 'topknot',
  helm: 'scholar',
  body: 'robe',
  cape: false,
  scarf: false,
  dye: { cloth: '#2f8a7a', lining: '#c9833a', skin: '#f4cda5' },
};
const SCALE = 0.375;
const FEET = [536, 216];

/** A merchant between his shelves and his counter, who looks at the buyer. */
export function shop(): string {
  const merchant = figure(MERCHANT, 'idle', 0, { shadow: false });
  const place = `translate(${FEET.join(' ')}) scale(${-SCALE} ${SCALE})`;
  const layers = [inside(piece('shop-wall')), `<g transform="${place}">${merchant}</g>`, inside(piece('shop-counter'))];
  return view(`<svg>${layers.join('')}</svg>`, [0, 0, 664, 184]);
}
