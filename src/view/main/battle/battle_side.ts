import { BaseComponent } from '../../../core/component/base_component';
import { frameByName, type Label, register, type Sprite } from '../../../engine';
import type { LookEntry } from '../../../mgrs/battle/report';

/**
 * Presents the leader of a side: a player's own character, or whoever is of the highest quality. Whoever watches has a
 * portrait in the top bar already.
 */
export class battle_side extends BaseComponent {
  spFrame!: Sprite;
  spHead!: Sprite;
  txtName!: Label;

  show(looks: readonly LookEntry[]): void {
    const rank = ({ owner, quality }: LookEntry) => (owner ? Number.POSITIVE_INFINITY : quality);
    const [leader] = [...looks].sort((a, b) => rank(b) - rank(a));
    const { roleData } = kivra.NewStore.getData('roleInfo');
    const isWatching = leader?.owner && leader.name === roleData?.name;
    this.node.active = !!leader && !isWatching;
    if (!this.node.active) return;
    this.spFrame.spriteFrame = frameByName(`cell-${leader.quality || 1}`);
    this.autoSetSprite(
      this.spHead,
      this.getCardHeadPath(leader.imageId, null, false, undefined, true),
      undefined,
      true,
    );
    this.txtName.string = leader.name;
  }
}

register(battle_side);
