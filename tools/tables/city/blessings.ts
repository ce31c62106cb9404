import { Attribute, WHOLE } from '../../../content/rules/attributes';
import { stepPrice, tracks } from '../../../content/rules/tracks';
import { span } from '../rows';

const track = tracks.bless;

/** Beasts of the four sides of the sky raise what heroes have, those of the middle how they fight. */
const BLESSINGS: [name: string, attribute: Attribute, part: number][] = [
  ['青龙祈愿', Attribute.Attack, 1],
  ['白虎祈愿', Attribute.HitPoints, 1],
  ['朱雀祈愿', Attribute.MagicDefence, 1],
  ['玄武祈愿', Attribute.Defence, 1],
  ['麒麟祈愿', Attribute.Crit, 0.5],
  ['应龙祈愿', Attribute.Toughness, 0.5],
];

/** What the lot says, and its colour: a better one every other level. */
const LOTS: [words: string, color: number][] = [
  ['初签', 9],
  ['小吉', 2],
  ['中吉', 3],
  ['上吉', 4],
  ['大吉', 5],
  ['上上签', 6],
];
const lotAt = (level: number) => LOTS[Math.floor(level / 2)];

export const bless = BLESSINGS.flatMap(([name, attribute, part], place) =>
  span(0, track.cap).map(lv => ({
    type: place + 1,
    lv,
    name,
    consume: lv < track.cap ? stepPrice(track, lv + 1) : undefined,
    quality: lotAt(lv)[0],
    color: lotAt(lv)[1],
    attr: [[attribute, Math.round(part * track.rate!(lv, 1) * WHOLE), 1]],
  })),
);
