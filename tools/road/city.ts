import { HOUR } from '../../content/rules/time';

const MAX_LEVEL = 30;
const hoursFrom = (level: number) => (15 * level ** 3) / HOUR;

/** Twelve buildings; one at a time is raised, always the lowest. Time is in hours since the first day began. */
export class City {
  readonly buildings = Array<number>(12).fill(1);
  private site = { building: 0, done: 0 };

  /** The player is there for some time. What is not ready then goes on alone. */
  build(from: number, hours: number): void {
    const end = from + hours;
    if (this.site.done > end) return;
    if (this.site.done) this.buildings[this.site.building]++;
    for (let now = Math.max(from, this.site.done); ; now = this.site.done) {
      const building = this.buildings.indexOf(Math.min(...this.buildings));
      if (this.buildings[building] >= MAX_LEVEL) return;
      this.site = { building, done: now + hoursFrom(this.buildings[building]) };
      if (this.site.done > end) return;
      this.buildings[building]++;
    }
  }
}
