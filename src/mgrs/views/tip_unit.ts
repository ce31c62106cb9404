import { Align, type Node } from '../../engine';
import type { ScriptOf } from '../../global/view_names';

type Unit = ScriptOf<'main_tips_unit'>;

/** A queue of floating texts, made when the first one is shown. */
export class TipUnit {
  private unit: Unit | undefined;
  private isComing = false;
  /** Texts that came before the unit was there. */
  private early: [text: string, color?: string][] = [];

  constructor(
    private readonly name: 'main_tips_unit' | 'main_reward_unit' | 'exp_tips_unit',
    private readonly layer: () => Node,
    /** From the middle of the window upwards. */
    private readonly raise: number,
  ) {}

  show(text: string, color?: string): void {
    if (this.unit) {
      this.unit.node.active = true;
      this.unit.setString(text, color);
      return;
    }
    this.early.push([text, color]);
    if (!this.isComing) this.make();
  }

  /** One that cannot be loaded is asked for again with the next text: the old ones are news no more. */
  private make(): void {
    this.isComing = true;
    const made = (unit: Unit, node: Node) => {
      this.unit = unit;
      Object.assign(node.addComponent(Align), { centerX: 0, centerY: this.raise });
      this.layer().addChild(node);
      for (const each of this.early) unit.setString(...each);
    };
    kivra.EntityMgr.createUnitEntity(this.name, made, () => {
      this.isComing = false;
      this.early = [];
    });
  }

  hide(): void {
    if (this.unit) this.unit.node.active = false;
  }
}
