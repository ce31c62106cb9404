import { Component, type Label, type Node, register } from '../../../engine';

interface GroupTab {
  name: string;
  /** Number of the group, 0 for the servers played last. */
  tag: string | number;
  isSelect: boolean;
  clickFunc: (tab: login_severs_unit, tag: string | number) => void;
}

/** The tab of a group of servers. */
export class login_severs_unit extends Component {
  txtName!: Label;
  txtChosen!: Label;
  /** Covers the tab while it is chosen. */
  ndCheck!: Node;
  private data!: GroupTab;

  initData(_index: number, data: GroupTab): void {
    this.data = data;
    this.txtName.string = this.txtChosen.string = data.name;
    if (data.isSelect) this.didClickSeverBtn();
  }

  setChosen(isChosen: boolean): void {
    this.ndCheck.active = isChosen;
  }

  didClickSeverBtn(): void {
    this.setChosen(true);
    this.data.clickFunc(this, this.data.tag);
  }
}

register(login_severs_unit);
