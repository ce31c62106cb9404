import type { ScrollView } from '../../../core/list/scroll_view';
import { type Label, type Node, register } from '../../../engine';
import { Act } from '../../../entities/acts';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { setTxtItemColor } from '../../../helpers/texts/colors';
import { Config } from '../../../tables/config';
import type { common_tank_unit } from '../units/common_tank_unit';
import { EACH, newcomers } from './newcomers';

/** Where one hero alone stands lower. */
const ALONE = 110;

const CARDS_ACROSS = 5;
const CARD_STEP = 138;

const imageOf = (id: number) => Config('card')?.[id]?.model ?? id;
const poseOf = (id: number) => {
  const { model } = Config('image')?.[imageOf(id)] ?? {};
  return model && `art/role/${model}/${Act.pose}`;
};
const qualityOf = (id: number) => Config('item')?.[id]?.quality ?? 0;

/** Celebrates new heroes: one after the other steps forward, in the end the best. */
export class common_gettank_sys extends newcomers {
  ndStage!: Node;
  figure!: entity_static_player;
  txtName!: Label;
  /** What somebody who comes alone is known for. */
  txtFame!: Label;
  vwTank!: ScrollView<common_tank_unit>;
  private presented = 0;

  override initWidget(): void {
    const { ids } = this;
    super.initWidget();
    if (ids.length > 1) {
      // a single row stands in the middle
      this.vwTank.node.width = Math.min(CARDS_ACROSS, ids.length) * CARD_STEP;
      this.vwTank.showItem(ids.map(cardId => ({ cardId, showAnim: true })));
    } else {
      this.ndStage.y -= ALONE;
      this.txtFame.string = Config('item')?.[ids[0]]?.describe ?? '';
    }
    this.fetchFigures();
    ids.forEach((id, place) => {
      this.scheduleOnce(() => this.present(id), place * EACH);
    });
    if (ids.length > 1) this.scheduleOnce(() => this.presentBest(), ids.length * EACH);
  }

  /** All at once, before their turn comes. */
  private fetchFigures(): void {
    for (const pose of this.ids.map(poseOf)) if (pose) this.figure._loadAnim(pose);
  }

  /** The name changes with the figure, which may come late. */
  private present(id: number): void {
    this.presented = id;
    const pose = poseOf(id);
    const show = () => {
      if (!this.isValid || this.presented !== id) return;
      this.figure.setRoleImage(imageOf(id), null, true);
      setTxtItemColor(this.txtName, { id });
    };
    if (pose) kivra.ResMgr.getAnimFile(pose, show);
    else show();
  }

  private presentBest(): void {
    const { ids } = this;
    const best = ids.reduce((one, other) => (qualityOf(other) > qualityOf(one) ? other : one));
    this.present(best);
    this.vwTank.updateItemData(ids.indexOf(best), { cardId: best, showAnim: true, select: true });
  }
}

register(common_gettank_sys);
