import { ITEM } from '../../../content/names';
import { Attribute, WHOLE } from '../../../content/rules/attributes';
import { tidy } from '../../../content/rules/economy';
import { levelText } from '../../../content/rules/terms';
import { stepPrice, tracks } from '../../../content/rules/tracks';
import { byId, FOUR, gain, pieces, rated, stepGain, wayBack } from '../pieces';
import { amounts, QUALITIES, span } from '../rows';

const { HitPoints, Attack, Defence, MagicDefence } = Attribute;
const SILK_BAGS = 6;

/** Both begin at level 1. */
const levels = (track: typeof tracks.specialtylv, material: number) =>
  QUALITIES.flatMap(quality =>
    span(1, track.cap).map(level => ({
      quality,
      level,
      lvtxt: levelText(level),
      cost: level < track.cap ? amounts([material, stepPrice(track, level)]) : undefined,
    })),
  );

export const specialtylv = levels(tracks.specialtylv, ITEM.jadeSand);
export const jewelylv = levels(tracks.jewelylv, ITEM.goldThread);

export const specialty = byId(pieces('ORNAMENT1'), ({ quality, kind }) => ({
  type: kind,
  quality,
  initial: rated(gain(tracks.specialtylv.flat!(1, quality), FOUR[kind])),
  lvattr: rated(gain(stepGain(tracks.specialtylv.flat, quality), FOUR[kind])),
  ...wayBack(quality, ITEM.jadeSand),
}));

/** A part of all that six silk bags give: some kinds are better for attack, others for hit points. */
const percentages = (rate: number, kind: number) => {
  const value = (rate * WHOLE) / SILK_BAGS;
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
  initial: percentages(tracks.jewelylv.rate!(1, quality), kind),
  lvattr: percentages(stepGain(tracks.jewelylv.rate, quality), kind),
  ...wayBack(quality, ITEM.goldThread),
}));
