import { dressedIn } from '../../../../content/schema/figures';
import type { TitleRow } from '../../../../content/tables/troops/troops.rows';
import type { ScrollView } from '../../../core/list/scroll_view';
import type { Label, Node } from '../../../engine';
import type { entity_static_player } from '../../../entities/entity_static_player';
import { attributeTexts } from '../../../helpers/things/attributes';
import type { attribute_list } from '../../../kit/values/attribute_list';
import { Config } from '../../../tables/config';
import type { ChoiceData, common_button1_unit } from '../../common/pages/common_button1_unit';
import { view_base } from '../../view_base';

interface Choice extends ChoiceData {
  cfg: TitleRow;
  data: { id: number; acitived: boolean; dressed: boolean } | null;
}

/** Seconds between two changes of clothes. */
const REST = 0.5;

/** Everything of one kind that a role can put on: what it looks like, what it gives, and whether it is worn. */
export abstract class exterior_base_sys extends view_base {
  svChoices!: ScrollView<common_button1_unit>;
  figure!: entity_static_player;
  lbName!: Label;
  ndAnime!: Node;
  attributes!: attribute_list;
  ndUp!: Node;
  ndDown!: Node;
  /** How to come by what the role does not have. */
  lbSource!: Label;

  /** Row of the table that is chosen; 0 for the last one. */
  private id: number | undefined;
  private rest = 0;

  protected abstract showPicture(cfg: TitleRow): void;
  protected abstract request(id: number): void;

  override update(dt: number): void {
    super.update(dt);
    this.rest = Math.max(0, this.rest - dt);
  }

  setData(table: 'title' | 'wardrobe', key: 'titleInfo' | 'wardrobeInfo'): void {
    const { list = [], currentDress } = kivra.NewStore.getData(key);
    const spare = list.filter(({ acitived, dressed }) => acitived && !dressed).map(({ id }) => id);
    this.id ??= currentDress || Math.max(0, ...spare);
    const rows = Object.values(Config(table) ?? {}).reverse();
    const chosen = Math.max(
      0,
      rows.findIndex(({ id }) => id === this.id),
    );
    const click = (row: common_button1_unit, choice: ChoiceData) => this.didClickDress(row, choice as Choice);
    this.svChoices.showItem(
      rows.map((cfg, place): Choice => {
        const data = list.find(({ id }) => id === cfg.id) ?? null;
        return { cfg, data, click, selectNow: place === chosen };
      }),
      chosen,
    );
  }

  didClickDress(row: common_button1_unit, { cfg, data }: Choice): void {
    row.setSelect(true);
    this.id = cfg.id;
    const lines = (cfg.attr ?? []).map(entry => attributeTexts(entry));
    this.attributes.setAttributes(lines.map(({ name, value }) => ({ name, value: '', gain: value })));
    this.ndDown.active = !!data?.acitived && data.dressed;
    this.ndUp.active = !!data?.acitived && !data.dressed;
    this.lbSource.string = data ? '' : cfg.stage ? `通关第${cfg.stage}关后获得` : '活动限定';
    this.lbName.string = cfg.name ?? '';
    this.ndAnime.destroyAllChildren();
    if (cfg.anime) this.ndAnime.addChild(kivra.ResMgr.createAnimById(cfg.anime));
    this.showPicture(cfg);
  }

  didClickUp(): void {
    if (this.rest || !this.id) return;
    this.rest = REST;
    this.request(this.id);
  }

  didClickDown(): void {
    this.didClickUp();
  }

  /** The own hero in an outfit. */
  protected showHero(outfit: number | null | undefined): void {
    const { id = 0 } = kivra.DataMgr.getDataInst('Card').getMyHeroCardData() ?? {};
    const { model } = Config('card')?.[id] ?? {};
    if (model) this.figure.setRoleImage(dressedIn(outfit, model), null, true);
  }
}
