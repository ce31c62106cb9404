/*
 * Writes two texts for a piece: the lines it has, and the range of each line it could get.
 * `setPiece` fills both at once, so a click on the tips node has only to switch the box on or off.
 */
import { type LineChoice, lineChoices, refiningOf } from '../../../../content/rules/refining';
import { Component, type Node, type RichText, register } from '../../../engine';
import type { GearRecord } from '../../../global/attributes';
import { i18n } from '../../../helpers/i18n';
import { addRtColor } from '../../../helpers/texts/markup';
import { attributeTexts, setOneString } from '../../../helpers/things/attributes';
import { Config } from '../../../tables/config';

const NOTHING = 1001693;
const UNKNOWN = '???';
const FIGURES = '#ffd56a';

/** What luck has given to a war soul or a trigram, and the ranges of what it can give. */
export class random_lines extends Component {
  rtLines!: RichText;
  ndTips!: Node;
  ndRanges!: Node;
  rtRanges!: RichText;

  override onLoad(): void {
    this.ndTips.on('click', this.didClickTips, this);
  }

  setPiece({ id, randomAttr = [] }: GearRecord): void {
    const { attr_count: count = 0 } = refiningOf(Config, id);
    const known = randomAttr.map(({ type, value, percent }) => setOneString([type, value, percent]));
    // A piece without lines shows one `???` for each line it can get, so a count of 2 gives two.
    const lines = known.length ? known : Array.from({ length: count }, () => UNKNOWN);
    // With a count of 0 as well, the joined text is empty and the message takes its place.
    this.rtLines.string = lines.join('\n') || i18n(NOTHING);
    this.ndTips.active = count > 0;
    this.rtRanges.string = lineChoices(Config, id).map(rangeText).join('\n');
  }

  didClickTips(): void {
    this.ndRanges.active = !this.ndRanges.active;
  }
}

/**
 * Both ends go through `attributeTexts` with the same percent flag, so they are written alike. The
 * upper end is `max`, not the second number of `range`.
 */
function rangeText({ type: [attribute, percent] = [0, 0], range = [0, 0], max = 0 }: LineChoice): string {
  const { name, value: lowest } = attributeTexts([attribute, range[0], percent], '');
  const { value: highest } = attributeTexts([attribute, max, percent], '');
  return `${name} ${addRtColor(`${lowest}–${highest}`, FIGURES)}`;
}

register(random_lines);
