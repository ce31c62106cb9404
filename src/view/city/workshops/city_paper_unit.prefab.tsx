/*
 * Lays out one section of the paper list: a heading, and below it a centred grid with a single
 * inactive tile. city_paper_unit copies that tile for each paper, and the copy's
 * city_paperlit_unit fills it.
 */
import { prefab, ref, type Sprite, use } from '../../../engine';
import { Heading } from '../../../kit/panel';
import { ItemCell } from '../../../kit/things/item';
import type { item_cell } from '../../../kit/things/item_cell';
import { city_paper_unit } from './city_paper_unit';
import { city_paperlit_unit } from './city_paperlit_unit';

/**
 * Five tiles stand in a row: they need 5 × 128 + 4 × 5 = 660 of the grid's 5 × 133 = 665, and a
 * sixth would not fit. The list around it is 670 wide.
 */
const TILE = { width: 128, height: 166 };
const GAP = 5;

export default prefab(city_paper_unit, ui => {
  const [ground, cell, lock, badge] = [ref<Sprite>(), ref<item_cell>(), ref(), ref()];
  return (
    <layout type="vertical" align="center" spacingY={6} padBottom={14}>
      <Heading label={ui.txtTitleName} />
      <layout type="grid" align="center" width={5 * (TILE.width + GAP)} spacingX={GAP} spacingY={8}>
        <button node={ui.ndPaper} {...TILE} active={false}>
          {use(city_paperlit_unit, { spBg: ground, cell, ndNoGet: lock, ndBought: badge })}
          <sprite bind={ground} frame="row" {...TILE} />
          <ItemCell bind={cell} size={104} named top={10} centerX={0} interactable={false} />
          <node node={lock} frame="slot-lock" y={20} />
          <node node={badge} frame="badge" right={-2} top={-2} />
        </button>
      </layout>
    </layout>
  );
});
