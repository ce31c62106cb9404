import { BaseComponent } from '../../../core/component/base_component';
import { type Label, type Node, register, type Sprite } from '../../../engine';
import { i18n } from '../../../helpers/i18n';
import { figureOf, paintingAt } from '../../../helpers/things/figures';
import { Config } from '../../../tables/config';
import { soldierOf } from '../country/soldiers';

const TEAMS = 1002506;

/** A team that keeps the seat of a city: who leads it. */
export class fight_protect_unit extends BaseComponent {
  ndFigure!: Node;
  spFigure!: Sprite;
  txtName!: Label;

  /** `id` is a hero's card; without an owner, who wears the outfit, it is a row of `robotpool`. */
  setPeoData(id: number, owner: string | undefined, place: number, outfit = 0): void {
    const { model, name = '' } = owner === undefined ? guardOf(id) : heroOf(id, owner, outfit);
    const picture = paintingAt(model);
    this.spFigure.node.active = !!picture;
    if (picture) this.autoSetSprite(this.spFigure, picture);
    this.txtName.string = `${i18n(TEAMS).split('|')[place]} ${name}`;
  }
}

function heroOf(id: number, owner: string, outfit: number) {
  const { name, lead } = Config('card')?.[id] ?? {};
  return { model: figureOf(id, outfit), name: lead ? owner : name };
}

function guardOf(troop: number) {
  const { image: model, name } = soldierOf(troop) ?? {};
  return { model, name };
}

register(fight_protect_unit);
