import type { Node } from '../../engine';
import type { ScriptOf } from '../../global/view_names';

type Unit = ScriptOf<'main_tips_unit'>;

/** A queue of floating texts, made when the first one is shown. */
export class TipUnit {
  private unit: Unit | undefined;
  /** Texts that came before the unit was there. */
  private early: [text: string, color?: string][] | undefined;

  constructor(
    private readonly name: 'main_tips_unit' | 'main_reward_unit' | 'exp_tips_unit',
    private readonly layer: () => Node,
    /** Below the top of the window, from its middle upwards. */
    private readonly raise: number,
  ) {}

  show(text: string, color?: string): void {
    if (this.unit) {
      this.unit.node.active = true;
      this.unit.setString(text, color);
      return;
    }
    if (this.early) {
      this.early.push([text, color]);
      return;
    }
    this.early = [[text, color]];
    kivra.EntityMgr.createUnitEntity(this.name, (unit, node) => {
      this.unit = unit;
      node.setPosition(WinSize.width / 2, this.raise - WinSize.height / 2);
      this.layer().addChild(node);
      for (const each of this.early ?? []) unit.setString(...each);
    });
  }

  hide(): void {
    if (this.unit) this.unit.node.active = false;
  }
}
