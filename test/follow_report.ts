/*
 * Replays a battle report step by step and checks that it holds together: whoever acts or is hit
 * must still live, an ultimate needs full energy, and no hp may exceed its total. Units are kept
 * by side and place, so a new wave takes over the places it names and leaves the others as they
 * were.
 */
import { expect } from 'vitest';
import type { Common } from '../content/made/messages';

const [IN_PLACE, ATTACK] = [1, 2];

/** Follows a report as the client does, and gives who is left. */
export function followReport(report: Common.Report): { own: number; others: number } {
  const units = new Map<string, Common.Begin>();
  const at = ({ side, pos }: Common.SidePos) => units.get(`${side}-${pos}`)!;
  const add = (entries: Common.Begin[] = []) => {
    // Copied, because hp and energy change below and the report itself must stay as it was.
    for (const entry of entries) units.set(`${entry.side}-${entry.pos}`, { ...entry });
  };
  let wave = 0;
  for (const { count, flowList = [] } of report.flowList!) {
    expect(count).toBeLessThanOrEqual(20);
    // A count of 1 starts a wave. The first takes beginInfo; the second finds wave at 1, raises it
    // to 2 and so takes the entry with pass 1.
    if (count === 1) add(wave++ ? report.robotInfo!.find(({ pass }) => pass === wave - 1)!.info : report.beginInfo);
    for (const { id, originType, oriSidePos, tarSidePos = [] } of flowList) {
      const actor = at(oriSidePos![0]);
      expect(actor.hp).toBeGreaterThan(0);
      // ultimates are the heroes' skills that end with 1, and those of soldiers that end with 2
      if (originType === ATTACK && (id > 1000 ? id % 10 === 1 : id % 10 === 2)) {
        expect(actor.energy).toBeGreaterThanOrEqual(actor.totalEnergy);
        actor.energy = 0;
      }
      for (const target of tarSidePos) {
        expect(at(target).hp).toBeGreaterThan(0);
        expect(target.value).toBeLessThanOrEqual(at(target).totalHp);
        // The value is the hp that is left, not the damage.
        at(target).hp = target.value;
      }
      if (originType === IN_PLACE) continue;
      // The cap comes before the gain, so energy may stand above its total: with 90 of 100 and a
      // recover of 20 it becomes 110, and next time 120.
      for (const unit of units.values()) unit.energy = Math.min(unit.energy, unit.totalEnergy) + unit.recover;
    }
  }
  const living = (own: number) => [...units.values()].filter(({ side, hp }) => side === own && hp > 0).length;
  return { own: living(1), others: living(2) };
}
