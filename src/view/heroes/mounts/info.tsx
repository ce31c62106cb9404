import { type Label, type NodeProps, type RichText, ref, type Slot, use } from '../../../engine';
import { full } from '../../../kit/full';
import { Heading } from '../../../kit/panel';
import { look } from '../../../kit/text';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Attributes } from '../../../kit/values/attributes';
import { info_board } from './info_board';

interface InfoProps extends Pick<NodeProps, 'bottom'> {
  bind: Slot<info_board>;
  /** What the piece gives to its heroes has a heading as well. */
  detailed?: boolean;
}

const WIDTH = 638;
const STEPS = { ...look.value, fontSize: 22, lineHeight: 40 };

/** On silk: all that a piece gives, its talents, and whom it was made for. */
export const Info = ({ bind, detailed, ...rest }: InfoProps) => {
  const titles = (detailed ? [0, 1, 2] : [0, 1]).map(() => ref<Label>());
  const story = ref<Label>();
  const gains = ref<attribute_list>();
  const [talents, characters, heroes, linked] = [0, 1, 2, 3].map(() => ref<RichText>());
  return (
    <node frame="panel-silk" left={12} width={696} top={378} {...rest}>
      {use(info_board, {
        bind,
        lbStory: story,
        gains,
        lbTitles: titles,
        rtTalents: talents,
        rtCharacters: characters,
        rtHeroes: heroes,
        rtLinked: linked,
      })}
      <node {...full}>
        <layout type="vertical" align="center" spacingY={detailed ? 30 : 20} top={28} centerX={0}>
          <label bind={story} {...look.note} />
          <Attributes bind={gains} role="well" width={WIDTH} />
          <Heading label={titles[0]} />
          <layout type="horizontal" spacingX={24}>
            <rich bind={talents} {...STEPS} maxWidth={0} />
            <rich bind={characters} {...STEPS} maxWidth={0} />
          </layout>
          <Heading label={titles[1]} />
          <rich bind={heroes} {...look.value} fontSize={26} maxWidth={0} />
          {detailed && <Heading label={titles[2]} />}
          <rich bind={linked} {...look.value} maxWidth={0} />
        </layout>
      </node>
    </node>
  );
};
