import type { Common } from '../../../../content/made/messages';
import type { ScrollView } from '../../../core/list/scroll_view';
import { ref, type Slot, type Source, use } from '../../../engine';
import { List } from '../../../kit/list';
import type { common_card_unit } from '../../common/units/common_card_unit';
import row from '../../common/units/common_card_unit.prefab';
import { hero_strip } from './hero_strip';

interface HeroStripProps {
  bind: Slot<hero_strip>;
  picked: Source<(hero: Common.Member) => void>;
}

/** The team at the top of a page, where the player picks a hero. The script shows it with `show`. */
export const HeroStrip = ({ bind, picked }: HeroStripProps) => {
  const cards = ref<ScrollView<common_card_unit>>();
  return (
    <node top={-8} width={720} height={202}>
      {use(hero_strip, { bind, svHeroes: cards, picked })}
      <List bind={cards} item={row} horizontal spacing={4} padding={8} width={720} height={202} />
    </node>
  );
};
