import type { ServerEntry } from '../../../../content/schema/login';
import { Component, type Label, type Node, register } from '../../../engine';
import { getErrTxt } from '../../../helpers/data';
import { formatString } from '../../../helpers/texts/text';
import type { server_mark } from './server_mark';

const AREA = 37054;

interface ServerRow extends ServerEntry {
  /** Its place in the shown list. */
  serverID: number;
  clickFunc: (place: number) => void;
}

/** A server in the list. */
export class login_sever_unit extends Component {
  txtName!: Label;
  txtArea!: Label;
  mark!: server_mark;
  /** Marks the server that is chosen now. */
  ndChosen!: Node;
  private data!: ServerRow;

  initData(_index: number, data: ServerRow): void {
    const { LoginMgr } = kivra;
    this.data = data;
    this.txtName.string = data.name;
    this.txtArea.string = formatString(getErrTxt(AREA), data.servid);
    this.mark.setState(data.state);
    this.ndChosen.active = data.id === LoginMgr.selectServer?.id;
  }

  didClickSeverBtn(): void {
    this.data.clickFunc(this.data.serverID);
  }
}

register(login_sever_unit);
