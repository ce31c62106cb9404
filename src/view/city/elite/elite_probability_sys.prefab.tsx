import { type Label, type Node, prefab, ref, type Slot, use } from '../../../engine';
import { Heading, Panel } from '../../../kit/panel';
import { look } from '../../../kit/text';
import { Window } from '../../../kit/window';
import type { hero_stand } from '../recruit/hero_stand';
import { Alcove } from '../recruit/hero_stands';
import { CampBanner } from './camp_pieces';
import { elite_probability_sys } from './elite_probability_sys';
import { rate_cell } from './rate_cell';

const WIDTH = 660;

interface SectionProps {
  title: string;
  /** Copied for each thing. */
  sample: Slot<Node>;
}

const Section = ({ title, sample }: SectionProps) => {
  const [thing, chance] = [ref<hero_stand>(), ref<Label>()];
  return (
    <layout type="vertical" align="center" spacingY={14}>
      <Heading text={title} />
      <layout type="grid" width={WIDTH} spacingX={8} spacingY={8}>
        <button node={sample} frame="row" width={159} height={250} active={false}>
          {use(rate_cell, { thing, txtPro: chance })}
          <Alcove bind={thing} size={0.78} top={7} centerX={0} width={145} height={164} />
          <label bind={chance} bottom={10} centerX={0} {...look.value} />
        </button>
      </layout>
    </layout>
  );
};

export default prefab(elite_probability_sys, ui => (
  <Window view={ui} title="招募名录">
    <CampBanner bind={ui.camp} />
    <Panel top={200} bottom={12} centerX={0}>
      <scroll width={WIDTH} top={14} bottom={14} centerX={0}>
        <layout type="vertical" align="center" spacingY={22} padTop={8}>
          <Section title="武将" sample={ui.ndHero} />
          <Section title="道具" sample={ui.ndItem} />
        </layout>
      </scroll>
    </Panel>
  </Window>
));
