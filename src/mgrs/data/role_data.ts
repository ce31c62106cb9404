import type * as msg from '../../../content/made/messages';
import type { LegionEntry } from '../data_classes';
import { DataClass } from './data_class';

export class role_data extends DataClass {
  declare getRoleData: () => msg.Role.MsgRoleDataRsp;
  declare getButtonOpenOrClose: (btnId: number, skipActivity?: boolean) => boolean;
  declare getButtonOpenLevel: (btnId: number) => number | false;
  declare getAliData: (id: number) => LegionEntry | undefined;
  declare isCanGetAwardTask: (id: number) => boolean;
  declare isTaskFinish: (id: number) => boolean;
}
