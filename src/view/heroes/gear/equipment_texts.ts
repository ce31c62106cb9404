import { i18n } from '../../../helpers/i18n';
import { setOneString } from '../../../helpers/things/attributes';
import { ENOUGH } from '../../../kit/text';
import type { Piece } from './piece_after';

const TEXT = { atRefine: 1001003, pieces: 1003070 };
const NOT_YET = '#98886c';
const GAIN = '#7dff6a';
const BLANK = '  ';
/** Attributes side by side. */
const COLUMNS = 2;

const heroes = () => kivra.DataMgr.getDataInst('Card');
const bonus = (text: string, isReached: boolean) =>
  isReached ? `<color=${ENOUGH}><b>${text}</b></color>` : `<color=${NOT_YET}>${text}</color>`;

/** Everything that a piece gives, with what the last step has added. */
export function totalText(piece: Piece, before?: Piece): string {
  const former = before && heroes().getEquipAllAttr(before);
  const texts = heroes()
    .getEquipAllAttr(piece)
    .filter(({ value }) => value)
    .map(({ type, value }) => {
      const gain = former ? value - (former.find(each => each.type === type)?.value ?? 0) : 0;
      const added = setOneString([type, gain]).replace(/^[^+]*/, '');
      return setOneString([type, value]) + (gain > 0 ? ` <color=${GAIN}>(${added})</color>` : '');
    });
  const lines = Array.from({ length: Math.ceil(texts.length / COLUMNS) }, (_, line) =>
    texts.slice(line * COLUMNS, (line + 1) * COLUMNS).join(BLANK),
  );
  return lines.join('\n');
}

/** What the levels of refining add. */
export const bonusTexts = (piece: Piece) =>
  heroes()
    .getRefineAdd(piece)
    .map(({ attr: [type, value], level, enough }) =>
      bonus(`${setOneString([type, value])} ${i18n(TEXT.atRefine, level)}`, enough),
    )
    .join('\n');

/** What several pieces of its set give together. */
export function suitTexts(piece: Piece, isWorn: boolean): string {
  const { count, list } = heroes().getSuitAttr(piece);
  const lines = list.map(group => {
    const [needed] = group[0];
    const gains = group.map(([, ...attribute]) => setOneString(attribute)).join(BLANK);
    return bonus(`${needed}${i18n(TEXT.pieces)} ${gains}`, isWorn && needed <= count);
  });
  return lines.join('\n');
}
