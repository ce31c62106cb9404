import { type Label, type NodeProps, ref, type Slot, type Source, type Sprite, use } from '../../engine';
import type { Click } from '../button';
import { full, inFrame } from '../full';
import { look } from '../text';
import { ItemCell } from '../things/item';
import type { item_cell } from '../things/item_cell';
import { podium } from './podium';
import { rank_row } from './rank_row';

/** Where the columns stand in a row, and in the line of their names above. */
const NAME = 186;
const FACTS = [{ centerX: 90 }, { right: 18 }];
const shrunk = { height: 36, overflow: 'shrink' } as const;

interface RankHeadsProps extends NodeProps {
  /** Of the place, the name, and what else is told. */
  texts: readonly string[];
  /** Where the script names the last one. */
  last?: Slot<Label>;
}

/** Names the columns of a ranking. */
export const RankHeads = ({ texts: [place, name, ...facts], last, ...rest }: RankHeadsProps) => (
  <node width={696} height={36} {...rest}>
    <label left={24} centerY={0} {...look.onDark} string={place} />
    <label left={NAME} centerY={0} {...look.onDark} string={name} />
    {facts.map((text, i) => (
      <label bind={i ? last : undefined} {...FACTS[i]} centerY={0} {...look.onDark} string={text} />
    ))}
  </node>
);

interface RankRowProps extends NodeProps {
  bind: Slot<rank_row>;
  /** The player's own. */
  own?: boolean;
  /** Shows whose place it is. */
  click?: Source<() => void>;
}

/** A place in a ranking: medal or number, head, name and two facts. The script gives it with `setEntry`. */
export const RankRow = ({ bind, own, click, ...rest }: RankRowProps) => {
  const [medal, cell] = [ref<Sprite>(), ref<item_cell>()];
  const [rank, name] = [ref<Label>(), ref<Label>()];
  const facts = FACTS.map(() => ref<Label>());
  const text = own ? look.value : look.scene;
  return (
    <button frame={own ? 'row-on' : 'row-dark'} width={696} height={own ? 86 : 92} zoom={1} click={click} {...rest}>
      {use(rank_row, { bind, spMedal: medal, lbRank: rank, cell, lbName: name, lbFacts: facts, isOwn: own })}
      <node left={48}>
        <sprite bind={medal} frame="medal-1" sizeMode="custom" width={56} height={66} />
        <label bind={rank} {...text} fontSize={36} color={own ? look.heading.color : text.color} />
      </node>
      <ItemCell bind={cell} size={76} left={92} centerY={0} click={click} />
      <label bind={name} left={NAME} centerY={0} width={176} {...shrunk} {...text} fontSize={26} />
      {FACTS.map((place, i) => (
        <label
          bind={facts[i]}
          {...place}
          centerY={0}
          width={i ? 150 : 130}
          align={i ? 'right' : 'center'}
          {...shrunk}
          {...text}
        />
      ))}
    </button>
  );
};

interface PodiumProps extends Omit<NodeProps, 'width' | 'height'> {
  bind: Slot<podium>;
  season?: podium['season'];
  /** Shows who stands on a step: 0 is the first. */
  click?: Click;
}

/** Where the feet of the three stand from the middle, and how large they are. */
const STEPS = [
  { x: 0, y: -16, scale: 0.355, name: -94 },
  { x: -222, y: -82, scale: 0.35, name: -164 },
  { x: 222, y: -104, scale: 0.35, name: -174 },
];
/** Below the feet in a picture of a figure. */
const BELOW_FEET = 74;
/** How far over the feet a title floats there, and how large it is. */
const HEAD = 540;
const TITLE = 0.5;

/** The first three before a landscape. The script gives them with `setWinners`. */
export const Podium = ({ bind, season = 'spring', click, ...rest }: PodiumProps) => {
  const [figures, titles] = [STEPS.map(() => ref<Sprite>()), STEPS.map(() => ref<Sprite>())];
  const names = STEPS.map(() => ref<Label>());
  const facts = [ref<Label>(), ref<Label>()];
  const land = ref<Sprite>();
  return (
    <node width={696} height={430} {...rest}>
      {use(podium, { bind, figures, titles, lbNames: names, lbFacts: facts, spLand: land, season })}
      <node {...inFrame} clips>
        <sprite bind={land} />
        <node frame="glow" y={90} width={520} height={520} opacity={190} />
        <node frame="podium" y={-96} />
        {STEPS.map(({ x, y, scale }, i) => (
          <node x={x} y={y} scale={[i === 2 ? -scale : scale, scale]}>
            <node y={-BELOW_FEET}>
              <sprite bind={figures[i]} sizeMode="raw" anchor={[0.5, 0]} />
            </node>
          </node>
        ))}
        {STEPS.map(({ x, y, scale }, i) => (
          <sprite bind={titles[i]} x={x} y={y + scale * HEAD} scale={TITLE} active={false} />
        ))}
        {STEPS.map(({ x, y, name }, i) => (
          <>
            <node frame={`medal-${i + 1}`} x={x} y={y - 26} width={i ? 48 : 56} height={i ? 56 : 66} />
            <label
              bind={names[i]}
              x={x}
              y={name}
              width={i ? 150 : 220}
              align="center"
              {...shrunk}
              {...look.scene}
              fontSize={i ? 24 : 28}
            />
          </>
        ))}
        {STEPS.map(({ x }, i) => (
          <button x={x} width={i ? 210 : 230} top={0} bottom={0} zoom={1} data={i} click={click} />
        ))}
        <label bind={facts[0]} y={-130} {...look.scene} fontSize={22} />
        <label bind={facts[1]} y={-164} {...look.accent} fontSize={22} />
      </node>
      <node frame="frame-scene" {...full} />
    </node>
  );
};
