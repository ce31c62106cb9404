import { type Label, register } from '../../../engine';
import { Config } from '../../../tables/config';
import { view_base } from '../../view_base';

/** Says in plain words what an item is. Only hosts open it. */
export class common_iteminfo_pop extends view_base {
  txtTitle!: Label;
  txtContent!: Label;

  override initData(id: number): void {
    const item = Config('item')?.[id];
    if (!item) console.warn('id不对--->', id);
    this.txtTitle.string = item?.name ?? '';
    this.txtContent.string = item?.describe ?? '';
  }
}

register(common_iteminfo_pop);
