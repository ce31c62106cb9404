import { register } from '../../../engine';
import { type AttributeEntry, city_campattr_unit } from './city_campattr_unit';

/** The same line for what always has a name and its usual colour. Only host pages reach it. */
export class city_campnew_unit extends city_campattr_unit {
  override initData(index: number, { nameColor: _color, isPer: _share, ...entry }: AttributeEntry): void {
    super.initData(index, entry);
  }
}

register(city_campnew_unit);
