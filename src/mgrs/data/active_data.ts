import type { OpenWindow } from '../data_classes';
import { DataClass } from './data_class';

export class active_data extends DataClass {
  declare updateAct: () => void;
  declare isActivityShow: (id: number) => boolean;
  declare isActivityOpen: (id: number) => boolean;
  declare getLimitActOpen: (id: number) => OpenWindow | undefined;
}
