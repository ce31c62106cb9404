import { sublimation } from '../../../../content/rules/gear';
import { levelText } from '../../../../content/rules/terms';
import type { GearRecord } from '../../../global/attributes';
import { i18n } from '../../../helpers/i18n';
import { getLevelColor } from '../../../helpers/texts/markup';
import { type Entry, setOneString } from '../../../helpers/things/attributes';
import { jobName } from '../../../helpers/things/heroes';
import { Config } from '../../../tables/config';

/** A copy of a hero or of a piece of gear. */
export type Candidate = GearRecord & { awaken?: number };

export type ShowType = 'level' | 'wear7' | `wear${1 | 2 | 3 | 4 | 5 | 6}`;

interface Texts {
  /** After the name. */
  suffix?: string;
  /** One below the other; more than one needs a higher row. */
  lines: string[];
  button: number;
}

const [CHOOSE, REPLACE, WEAR] = [1002063, 1001597, 1001720];
const TEXT = {
  strengthened: 1001746,
  refined: 1001747,
  score: 1001748,
  level: 1001655,
  attack: 1001599,
};
const GROWTH = 1002266;
const ATTACK = 2;
/** Of two gains in one line. */
const MOST_LETTERS = 16;

const data = () => kivra.DataMgr.getDataInst('Card');
const bold = (value: unknown) => `<color=#3b2a2a><b>${value}</b></color>`;
const fact = (caption: string, value: unknown) => `${caption} ${bold(value)}`;

function hero(button: number) {
  return ({ id, lv = 1, rank = 0 }: Candidate): Texts => {
    return { suffix: `+${rank}`, lines: [`<b>${getLevelColor(lv)}</b>  ${jobName(id)}`], button };
  };
}

/** What a piece gives, two in a line where both have room beside the button. */
function gainLines(gains: readonly Entry[]): string[] {
  const texts = gains.map(gain => setOneString(gain));
  const lines: string[] = [];
  while (texts.length) {
    const [one, other = ''] = texts;
    const isPair = one.length + other.length <= MOST_LETTERS;
    lines.push(texts.splice(0, isPair ? 2 : 1).join('  '));
  }
  return lines;
}

/** A mount or a divine weapon: all that it gives, and whom it was made for. */
function steed(isWeapon: boolean) {
  return (piece: Candidate): Texts => {
    const { rank = 0, refine = 0, star = 0 } = piece;
    const lines = gainLines(data().getAttrWepon(piece, isWeapon).slice(0, 4));
    return {
      suffix: i18n(GROWTH, rank, refine, star, sublimation(piece)),
      lines: [...lines, data().getMountFetter(piece, isWeapon, true)],
      button: WEAR,
    };
  };
}

/** How a row draws its candidate, by the name that the opener gives. */
export const pickTexts: Record<ShowType, (candidate: Candidate) => Texts> = {
  level: hero(CHOOSE),
  wear7: hero(REPLACE),
  wear1: ({ streng = 0, refine = 0 }) => ({
    lines: [`${fact(i18n(TEXT.strengthened), streng)}  ${fact(i18n(TEXT.refined), refine)}`],
    button: WEAR,
  }),
  wear2: piece => {
    const level = Config('specialtylv')?.[piece.lv ?? 1]?.lvtxt ?? piece.lv;
    const score = data().getErnamentScore(piece);
    return { lines: [`${fact(i18n(TEXT.score), score)}  ${fact(i18n(TEXT.level), level)}`], button: WEAR };
  },
  wear3: steed(false),
  wear4: piece => {
    const attack = fact(i18n(TEXT.attack), data().getSkilBagData(piece, ATTACK) ?? 0);
    return { lines: [`${attack}  ${fact(i18n(TEXT.level), levelText(piece.lv ?? 1))}`], button: WEAR };
  },
  wear5: steed(true),
  wear6: piece => ({
    suffix: levelText(piece.lv ?? 1),
    lines: gainLines(data().getSoulAttrData(piece)),
    button: WEAR,
  }),
};
