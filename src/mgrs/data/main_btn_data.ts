import { DataClass } from './data_class';

export class main_btn_data extends DataClass {
  declare initData: () => void;
  declare updateBtnOpen: () => void;
}
