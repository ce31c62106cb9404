import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import items from '../tables/common/item.json';
import buttons from '../tables/main/buttonsort.json';
import { heroes } from './heroes';
import { piece } from './kit';
import { encodePng } from './png';
import { buttonIcon } from './recipes/button_icon';
import { itemIcon } from './recipes/item_icon';

test('another decoder reads the encoded pixels', async () => {
  const data = Uint8Array.from([200, 40, 10, 255, 0, 0, 255, 128]);
  const png = Buffer.from(await encodePng({ width: 2, height: 1, data })).toString('base64');
  const image = `<image width="2" height="1" href="data:image/png;base64,${png}"/>`;
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="2" height="1">${image}</svg>`;
  // colours come back multiplied by alpha
  expect([...new Resvg(svg).render().pixels]).toEqual([200, 40, 10, 255, 0, 0, 128, 128]);
});

test('every part that a hero wears is drawn', () => {
  const missing = Object.values(heroes).flatMap(({ face, hair, beard, helm, body, arm, weapon, off }) =>
    Object.entries({ face, hair, beard, helm, body, arm, wpn: weapon, off })
      .filter(([kind, name]) => name && !piece(`fig-${kind}-${name}`))
      .map(part => part.join('-')),
  );
  expect(missing).toEqual([]);
});

test.each([
  ['item', items, itemIcon],
  ['function button', buttons, buttonIcon],
])('every %s has its icon', (_kind, rows, draw) => {
  const icons = Object.values(rows as Record<string, { icon?: string }>).map(({ icon }) => icon);
  expect(icons.filter(icon => icon && !draw(icon))).toEqual([]);
});
