import type { Label } from '../../../engine';
import { getCampColor, getColorCfg } from '../../../helpers/texts/colors';
import { sideName } from './flags';

/** Countries with the number of their teams, each in its colour. */
export function showForces(labels: readonly Label[], forces: readonly (readonly number[])[]): void {
  for (const [place, label] of labels.entries()) {
    const [country, count = 0] = forces[place] ?? [];
    label.node.active = count > 0;
    label.string = `${sideName(country)}${count}`;
    getColorCfg(label, getCampColor(country));
  }
}
