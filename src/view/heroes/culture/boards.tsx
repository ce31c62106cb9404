import { type Label, type RichText, ref, type Slot, type Sprite, use } from '../../../engine';
import { TextButton } from '../../../kit/button';
import { full } from '../../../kit/full';
import { StarRow } from '../../../kit/heroes/heroes';
import type { star_row } from '../../../kit/heroes/star_row';
import { Heading } from '../../../kit/panel';
import { Figure } from '../../../kit/scenery/figure';
import { FramedScene } from '../../../kit/scenery/framed_scene';
import { look } from '../../../kit/text';
import { NamedCost } from '../../../kit/things/costs';
import type { price_tag } from '../../../kit/things/price_tag';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Attributes } from '../../../kit/values/attributes';
import { fodder_board } from './fodder_board';
import { growth_board } from './growth_board';
import { price_board } from './price_board';

const WIDTH = 532;
/** Of the scene with its frame. */
const SCENE = 296;
const COLUMN = { width: 228, height: 206 };
const LINES = { columns: 1, width: 200, left: 14, top: 16, spacingY: 13 };

interface GrowthBoardProps {
  /** Of the scene; the rest stands below it. */
  top: number;
  bind: Slot<growth_board>;
}

/** The stars of a hero, what they give now and next, and the bonus to come. */
export const GrowthBoard = ({ bind, top }: GrowthBoardProps) => {
  const [title, layer] = [ref<Label>(), ref<Label>()];
  const [now, next] = [ref<attribute_list>(), ref<attribute_list>()];
  const [before, after] = [ref(), ref()];
  const gains = [0, 1, 2, 3].map(() => ref<Label>());
  const figure = ref<Sprite>();
  const stars = ref<star_row>();
  const bonus = ref<RichText>();
  return (
    <node {...full}>
      {use(growth_board, {
        bind,
        lbTitle: title,
        spFigure: figure,
        stars,
        lbLayer: layer,
        now,
        next,
        ndNow: before,
        ndNext: after,
        rtBonus: bonus,
        lbGains: gains,
      })}
      <FramedScene
        picture="scene/stars"
        zoom={1.3}
        width={WIDTH - 12}
        height={SCENE - 12}
        top={top + 6}
        centerX={0}
        front={<label bind={title} {...look.scene} fontSize={34} left={18} top={14} />}
      >
        <Figure sprite={figure} size={0.47} y={-108} />
        <StarRow bind={stars} size={36} width={384} y={-125} />
        <label bind={layer} y={-124} {...look.scene} />
      </FramedScene>
      <node node={after} width={WIDTH} height={COLUMN.height} top={top + SCENE + 18} centerX={0}>
        <node frame="arrow-next" />
        <node frame="panel-gain" {...COLUMN} right={0}>
          <Attributes bind={next} role="next" {...LINES} />
        </node>
      </node>
      <node node={before} frame="panel-well" {...COLUMN} top={top + SCENE + 18}>
        <Attributes bind={now} role="short" {...LINES} />
        {gains.map(label => (
          <label bind={label} opacity={0} {...look.scene} />
        ))}
      </node>
      <node width={WIDTH} height={88} top={top + SCENE + 240} centerX={0}>
        <node frame="panel-lacquer" width={404} height={88} left={0}>
          <rich bind={bonus} maxWidth={380} align="center" {...look.scene} lineHeight={34} />
        </node>
      </node>
    </node>
  );
};

/** What the next step costs. */
export const PriceBoard = ({ bind }: { bind: Slot<price_board> }) => {
  const caption = ref<Label>();
  const tag = ref<price_tag>();
  return (
    <node width={WIDTH} height={116}>
      {use(price_board, { bind, lbCaption: caption, cost: tag })}
      <Heading label={caption} top={0} />
      <NamedCost bind={tag} bottom={0} />
    </node>
  );
};

/** Who is used up for it. */
export const FodderBoard = ({ bind }: { bind: Slot<fodder_board> }) => {
  const [fodder, needed] = [ref<Label>(), ref<Label>()];
  const change = ref();
  return (
    <node width={WIDTH} height={128}>
      {use(fodder_board, { bind, lbFodder: fodder, lbNeeded: needed, ndChange: change })}
      <node frame="row" width={WIDTH} height={84} top={0}>
        <label
          bind={fodder}
          left={26}
          centerY={0}
          width={350}
          height={40}
          overflow="shrink"
          {...look.value}
          fontSize={26}
        />
        <TextButton node={change} role="jade" text="更换" width={134} height={74} right={8} centerY={0} />
      </node>
      <label bind={needed} bottom={4} centerX={0} {...look.note} />
    </node>
  );
};
