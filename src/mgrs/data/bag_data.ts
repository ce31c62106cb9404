import { DataClass } from './data_class';

export class bag_data extends DataClass {
  declare initData: () => void;
  declare getItemCount: (id: number) => number;
  declare getBagItemAtItemId: (id: number, index?: number) => { uid: number; id: number; count: number } | null;
  declare getItemType: (id: number) => string | undefined;
}
