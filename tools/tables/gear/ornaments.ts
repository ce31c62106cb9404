import { Attribute } from '../../../content/rules/attributes';
import { tidy, worth } from '../../../content/rules/economy';
import { stepPrice, tracks } from '../../../content/rules/tracks';
import { byId, FOUR, gain, pieces, rated, wayBack } from '../pieces';
import { items, QUALITIES, span } from '../rows';

const { HitPoints, Attack, Defence, MagicDefence } = Attribute;
const [JADE_SAND, GOLD_THREAD] = [1008, 1009];

/** Both begin at level 1. */
const levels = (track: typeof tracks.specialtylv, material: number, unit: string) =>
  QUALITIES.flatMap(quality =>
    span(1, track.cap).map(level => ({
      quality,
      level,
      lvtxt: `${level}${unit}`,
      cost: level < track.cap ? items([material, stepPrice(track, level)]) : undefined,
    })),
  );

export const specialtylv = levels(tracks.specialtylv, JADE_SAND, '级');
export const jewelylv = levels(tracks.jewelylv, GOLD_THREAD, '');

export const specialty = byId(pieces('ORNAMENT1'), ({ quality, kind }) => ({
  type: kind,
  quality,
  initial: rated(gain(0.18 * worth(quality), FOUR[kind])),
  lvattr: rated(gain(0.03 * worth(quality), FOUR[kind])),
  ...wayBack(quality, JADE_SAND),
}));

/** Percentages of one silk bag out of six, in 1/10000: some kinds are better for attack, others for hit points. */
const percentages = (value: number, kind: number) => {
  const [attack, hitPoints] = kind % 2 ? [1.3, 0.6] : [0.7, 1.4];
  return rated(
    [
      [Attack, tidy(value * attack)],
      [HitPoints, tidy(value * hitPoints)],
      [Defence, tidy(value)],
      [MagicDefence, tidy(value)],
    ],
    1,
  );
};

export const jewely = byId(pieces('ORNAMENT2'), ({ quality, kind }) => ({
  type: kind,
  quality,
  initial: percentages(12 * worth(quality), kind),
  lvattr: percentages(2 * worth(quality), kind),
  ...wayBack(quality, GOLD_THREAD),
}));
