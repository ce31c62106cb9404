import { type Label, type Node, register } from '../../../engine';
import { fillGlobalTables } from '../../../tables/fill';
import { setLangArray } from '../../../tables/lang_cn';
import { view_base } from '../../view_base';
import { census } from './census';
import { openView, tellAll } from './open_view';
import { ownRole } from './sample';
import { sheets } from './sheets';

/** In the address, what to show: the name of a sheet or of a view. */
const QUERY = 'kit';

/** Shows every piece of the kit in its states, and opens any view with sample data. For whoever builds screens. */
export class kit_scene extends view_base {
  lbTitle!: Label;
  lbPage!: Label;
  /** Holds the sheet that is shown. */
  ndSheet!: Node;
  /** It shows what the address asks for, or has begun to. */
  isReady = false;
  private page = 0;

  override initWidget(): void {
    kivra.Net.registerAllProtoMap(() =>
      kivra.ResMgr.initConfigData(() => this.isValid && this.useTables(), 'coma.tif'),
    );
  }

  /** The tables are there. */
  private useTables(): void {
    fillGlobalTables();
    setLangArray();
    tellAll(ownRole);
    const wanted = new URLSearchParams(location.search).get(QUERY);
    const page = sheets.findIndex(({ name }) => name === wanted);
    // a view stands alone
    if (wanted && page < 0) openView(wanted);
    else this.turn(Math.max(page, 0));
    this.isReady = true;
  }

  didClickBack(): void {
    this.turn(this.page - 1);
  }

  didClickOn(): void {
    this.turn(this.page + 1);
  }

  private turn(page: number): void {
    const { length } = sheets;
    this.page = (page + length) % length;
    const { title, prefab } = sheets[this.page];
    this.ndSheet.destroyAllChildren();
    this.ndSheet.addChild(prefab.instantiate());
    this.lbTitle.string = title;
    this.lbPage.string = `${this.page + 1}/${length}`;
  }

  /** What is alive, for whoever looks for leaks. */
  readonly census = census;
  /** For whoever looks at one view after the other. */
  readonly open = openView;
}

register(kit_scene);
