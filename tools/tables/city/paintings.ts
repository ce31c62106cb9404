import { ITEM } from '../../../content/names';
import { Attribute } from '../../../content/rules/attributes';
import { stepPrice, tracks } from '../../../content/rules/tracks';
import { itemValue } from '../../../content/rules/values';
import { gain } from '../pieces';
import { amounts, span } from '../rows';

const { Attack, HitPoints, Defence, MagicDefence } = Attribute;
/** So often a painting also needs new silk in place of colours. */
const MOUNTING = 2;

/** With the stage that brings each, and what only the one that is shown gives. */
const PAINTINGS: [name: string, stage: number, special: Attribute][] = [
  ['桃园春色', 104, Attribute.Crit],
  ['赤壁烟波', 110, Attribute.DamageUp],
  ['隆中雪庐', 118, Attribute.SkillUp],
  ['虎牢雄关', 128, Attribute.DamageDown],
  ['松鹤延年', 140, Attribute.Toughness],
  ['铜雀春深', 155, Attribute.Dodge],
  ['五丈秋风', 172, Attribute.SkillResist],
  ['洛水月夜', 192, Attribute.Hit],
  ['剑阁峥嵘', 215, Attribute.DamageDown],
  ['碣石沧海', 240, Attribute.DamageUp],
];

export const passpaint = PAINTINGS.map(([name, passlv], place) => ({ paintid: place + 1, name, passlv }));

const track = tracks.paint;

function price(step: number) {
  const pigments = stepPrice(track, step);
  if (step % MOUNTING) return amounts([ITEM.pigment, pigments]);
  return amounts([ITEM.paintingSilk, Math.ceil((pigments * itemValue(ITEM.pigment)) / itemValue(ITEM.paintingSilk))]);
}

/** Paintings are for attack and defence, or for what one lives by, in turn: together they give everything. */
const SHARES = [[Attack, Defence] as const, [HitPoints, MagicDefence] as const];

export const paint = PAINTINGS.flatMap(([, , special], place) =>
  span(1, track.cap).map(lv => ({
    paintid: place + 1,
    lv,
    baseattr: gain(
      track.flat!(lv, 1) / track.pieces,
      SHARES[place % 2].map(attribute => [attribute, 2]),
    ),
    useattr: [[special, 50 + 30 * lv]],
    consumes: lv < track.cap ? price(lv + 1) : undefined,
  })),
);
