import type { Views } from './views';

/** The connection pop shows the circle too. */
const POP = 'login_reconnect_pop';

/** A turning circle over everything while views load. */
export class LoadingCircle {
  private count = 0;
  private isMasked = false;

  constructor(private readonly views: Views) {}

  show(name?: string): void {
    if (name === POP) return;
    this.count++;
    if (SHOWLOADCIRCLE) return;
    globalThis.SHOWLOADCIRCLE = true;
    this.views.showMaskBtn(POP);
    this.isMasked = true;
    this.views.showUI(POP, pop => pop.updateCircleTime(), 0, { loadCricle: true });
    if (this.views.getUIByName(POP)) this.unmask();
  }

  hide(name?: string): void {
    if (name === POP) {
      // it is up, or will never be: from here on it keeps the touches away itself
      this.unmask();
      return;
    }
    this.count = Math.max(0, this.count - 1);
    if (this.count || !SHOWLOADCIRCLE) return;
    globalThis.SHOWLOADCIRCLE = false;
    this.unmask();
    const pop = this.views.getUIJsByName(POP);
    if (pop) pop.closeLoadCricle();
    else if (!this.views.isExpected(POP)) this.views.closeUI(POP);
  }

  private unmask(): void {
    if (this.isMasked) this.views.hideMaskBtn(POP);
    this.isMasked = false;
  }
}
