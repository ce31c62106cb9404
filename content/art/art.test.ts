import { Resvg } from '@resvg/resvg-js';
import { expect, test } from 'vitest';
import items from '../tables/common/item.json';
import schools from '../tables/heroes/cardsator.json';
import buttons from '../tables/main/buttonsort.json';
import { heroes, heroOf } from './figures/heroes';
import outfits from './figures/outfits.json';
import { piece } from './kit';
import { drawn } from './picture';
import { buttonIcon } from './recipes/button_icon';
import { insight } from './recipes/insight';
import { itemIcon } from './recipes/item_icon';
import { composed, layersOf, sceneNames } from './scenes';
import { thing, thingNames } from './things';
import recipes from './things/items.json';
import { type Layers, pieceOf } from './things/layers';
import { plateNames, platePicture } from './things/plates';

test('every part that a hero wears is drawn', () => {
  const dressed = Object.keys(outfits).map(outfit => heroOf(`player-bow-2-${outfit}`)!);
  const missing = [...Object.values(heroes), ...dressed].flatMap(
    ({ face, hair, beard, helm, body, arm, weapon, off, cape }) =>
      Object.entries({ face, hair, beard, helm, body, arm, wpn: weapon, off, cape })
        .filter(([kind, name]) => typeof name === 'string' && !piece(`fig-${kind}-${name}`))
        .map(part => part.join('-')),
  );
  expect(missing).toEqual([]);
});

test('every function button has its icon', () => {
  const icons = Object.values(buttons as Record<string, { icon?: string }>).map(({ icon }) => icon);
  expect(icons.filter(icon => icon && !buttonIcon(icon))).toEqual([]);
});

test('every item has a picture, and shares it only with its own kind', () => {
  const icons = new Map<string, string[]>();
  for (const [id, { icon = id, name }] of Object.entries(items as Record<string, { icon?: string; name: string }>)) {
    const svg = itemIcon(icon) ?? 'none';
    icons.set(svg, [...(icons.get(svg) ?? []), name]);
  }
  expect(icons.get('none')).toBeUndefined();
  expect([...icons.values()].filter(names => new Set(names).size > 1)).toEqual([]);
});

/** Whether anything of an SVG can be seen. */
const shows = (svg = '') =>
  !!svg &&
  new Resvg(svg, { fitTo: { mode: 'zoom', value: 0.25 }, font: { loadSystemFonts: false } })
    .render()
    .pixels.some(channel => channel);

test('every recipe draws something, of pieces that are there', () => {
  const layers = Object.values(recipes as Record<string, Layers>).flat();
  const pieces = new Set(layers.filter(layer => /^[a-z]/.test(layer)).map(layer => layer.split(' ')[0]));
  expect([...pieces].filter(name => !pieceOf(name))).toEqual([]);
  const drawings = [
    ...Object.keys(recipes).map(name => [name, itemIcon(name)]),
    ...thingNames.map(name => [name, thing(name, 'large', 80)]),
    ...plateNames.map(name => [name, platePicture(name)]),
    ...Object.values(schools).map(({ icon }) => [icon, insight(icon)]),
  ];
  expect(drawings.filter(([, svg]) => !shows(svg)).map(([name]) => name)).toEqual([]);
});

test('every scene has all that stands in it', () => {
  const layers = sceneNames.flatMap(name => layersOf(name).map(([what]) => what));
  expect([...new Set(layers)].filter(what => !drawn(what))).toEqual([]);
  expect(sceneNames.filter(name => !shows(composed(name)))).toEqual([]);
});
