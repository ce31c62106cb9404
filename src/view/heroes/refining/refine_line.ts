import { lineChoices } from '../../../../content/rules/refining';
import { Component, type Label, register } from '../../../engine';
import type { GearRecord } from '../../../global/attributes';
import { attributeTexts } from '../../../helpers/things/attributes';
import type { progress_bar } from '../../../kit/progress_bar';
import { Config } from '../../../tables/config';

type Line = NonNullable<GearRecord['randomAttr']>[number];

/** Share of the highest value from which a line is as good as that. */
const GREAT = 0.97;

/** A line that luck has given, and how near it comes to the best. */
export class refine_line extends Component {
  lbName!: Label;
  lbValue!: Label;
  bar!: progress_bar;

  /** Without a line there is nothing to see. */
  setLine(id: number, line?: Line): void {
    this.node.active = !!line;
    if (!line) return;
    const { name, value } = attributeTexts([line.type, line.value, line.percent], '');
    this.lbName.string = name;
    this.lbValue.string = value;
    const share = line.value / highest(id, line);
    this.bar.setProgress(share);
    this.bar.setRole(share < GREAT ? 'jade' : 'gold');
  }
}

/** Lines from before their row was changed go by what it said then. */
function highest(piece: number, { id, type, percent }: Line): number {
  const isAlike = ([attribute, isPercent]: readonly number[] = []) => attribute === type && !!isPercent === !!percent;
  const choices = lineChoices(Config, piece).filter(choice => !id || choice.id === id);
  const old = choices.find(({ oldtype }) => isAlike(oldtype))?.oldmax;
  return old ?? choices.find(choice => isAlike(choice.type))?.max ?? Number.POSITIVE_INFINITY;
}

register(refine_line);
