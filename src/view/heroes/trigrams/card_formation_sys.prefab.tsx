/*
 * Lays out the trigram page: above, a scene with four places and a handbook button; below, a
 * scrolling panel with what the worn trigrams give. The places bind into `ui.slots` and
 * `ui.ndLights` by an index from 0, which is also their click data, while the number that picks
 * the sign starts at 1. The set row is an inactive pattern that the script copies for the sets it
 * finds.
 */
import { type Label, prefab, ref, use } from '../../../engine';
import { RoundIcon } from '../../../kit/button';
import { Empty } from '../../../kit/gaps';
import { Heading } from '../../../kit/panel';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Attributes } from '../../../kit/values/attributes';
import { card_formation_sys } from './card_formation_sys';
import { suit_block } from './suit_block';
import { TrigramCell } from './trigram_cell';

/** From the middle of the scene. */
const SLOTS = [
  [0, 142],
  [0, -164],
  [204, -10],
  [-204, -10],
];
/**
 * The scroll area is 16 wider, 656, which leaves 24 on both sides of the 704 panel.
 */
const WIDTH = 640;

export default prefab(card_formation_sys, ui => {
  // These two refs go both to `suit_block` and to the elements beside it, which is how its fields
  // get their label and list. They are kept apart from `ui` because they belong to the pattern
  // row, not to the page.
  const title = ref<Label>();
  const gains = ref<attribute_list>();
  return (
    <node left={0} right={0} top={0} bottom={0}>
      <FramedScene picture="scene/trigrams" zoom={1.2} height={544} top={6} centerX={0}>
        {SLOTS.map(([x, y], slot) => (
          <TrigramCell
            bind={ui.slots[slot]}
            light={ui.ndLights[slot]}
            slot={slot + 1}
            x={x}
            y={y}
            data={String(slot)}
            click={ui.didClickSlot}
          />
        ))}
        <RoundIcon icon="icon-notice" text="图鉴" width={76} height={76} right={6} top={10} click={ui.didClickBook} />
      </FramedScene>
      <node frame="panel-silk" width={704} top={562} bottom={12} centerX={0}>
        <scroll width={WIDTH + 16} top={14} bottom={14} centerX={0}>
          <layout type="vertical" align="center" spacingY={10} padTop={8} padBottom={8}>
            <Heading text="阵法属性" width={WIDTH} />
            <node node={ui.ndNothing} height={300}>
              <Empty picture="drum" text="布置阵法后可提升武将属性" onSilk size={0.78} y={26} />
            </node>
            <Attributes bind={ui.total} role="total" columns={3} width={WIDTH} />
            <layout node={ui.ndSuits} type="vertical" align="center" spacingY={10}>
              <Heading text="阵法套装" width={WIDTH} />
              <layout type="vertical" spacingY={8}>
                <node node={ui.ndSuit} frame="panel-gain" width={WIDTH} height={92} active={false}>
                  {use(suit_block, { bind: ref<suit_block>(), lbTitle: title, gains })}
                  <label bind={title} {...look.heading} color="#1c6f5c" left={22} centerY={0} />
                  <Attributes bind={gains} role="total" width={460} left={160} centerY={0} />
                </node>
              </layout>
            </layout>
          </layout>
        </scroll>
      </node>
    </node>
  );
});
