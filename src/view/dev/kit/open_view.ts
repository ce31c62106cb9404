import type { Descriptor, Replies } from '../../../../content/made/messages';
import { HOUR } from '../../../../content/rules/time';
import { hasPrefab, prefabNames } from '../../../core/prefabs';
import { type Component, frameByName, Layout, Node, Sprite } from '../../../engine';
import type { Opened } from '../../../global/view_names';
import { curSecondToTimestamp, getCurTime } from '../../../helpers/time';
import { type Hub, hubOf } from './hubs';
import { OWN_ID, type Sample } from './sample';
import { samples } from './samples';

const SHEET = { width: 712, height: 420 };
/** For those that have no size of their own. */
const ROW_HEIGHT = 140;

interface Row extends Component {
  initData?(place: number, data: unknown): void;
}

/** Parts of this page, and figures, which the sheet "units" shows. */
const NO_VIEWS = /^(game|init|kit_.*|entity_.*)$/;

export const viewNames = () => prefabNames().filter(name => !NO_VIEWS.test(name));

/** Opens a view with its sample, as if the game had come that far. */
export function openView(name: string): void {
  if (!hasPrefab(name)) console.error(`no sheet and no view of the name "${name}"`);
  const sample = samples[name] ?? {};
  const hub = sample.hub ?? hubOf(name);
  setHour(sample.hour);
  globalThis.RoleId = OWN_ID;
  InitChatDatas();
  if (hub) prepare(samples[hub.name] ?? {});
  prepare(sample);
  if (sample.rows) showRows(name, sample, sample.rows);
  else if (hub) showPage(name, sample, hub);
  else kivra.ViewMgr.showUI(name, sample.opened as (() => void) | undefined, 0, sample.data);
}

function prepare({ messages = {}, before }: Sample<never>): void {
  tellAll(messages);
  // the main screen does so in every frame
  kivra.DataMgr.getDataInst('Active').updateActOpenBtn();
  before?.();
}

function setHour(hour: number | undefined): void {
  tell('MsgTickRsp', { servtime: getCurTime() });
  if (hour !== undefined) tell('MsgTickRsp', { servtime: curSecondToTimestamp(hour * HOUR) });
}

/** Opens the screen around a page. What belongs to the page follows once that is there. */
function showPage(name: string, { opened }: Sample<never>, hub: Hub): void {
  const look = (view: Component, node: Node) => {
    const page = node.find(name);
    if (page) (opened as Opened<string> | undefined)?.(page.getComponent(name) as Component, page);
    else view.scheduleOnce(() => look(view, node));
  };
  kivra.ViewMgr.showUI<string>(hub.name, look, 0, hub.data);
}

/** Rows of lists stand side by side, as long as there is room. */
function showRows(name: string, { made, filled }: Sample<never>, rows: readonly unknown[]): void {
  const sheet = new Node('rows');
  sheet.addComponent(Sprite).spriteFrame = frameByName('panel-silk');
  sheet.setSize(SHEET.width, SHEET.height);
  sheet.setPosition(WinSize.width / 2, -WinSize.height / 2);
  Object.assign(sheet.addComponent(Layout), {
    type: 'grid',
    fit: false,
    spacingX: 8,
    spacingY: 8,
    padLeft: 8,
    padTop: 8,
  });
  kivra.ViewMgr.getInfoView().addChild(sheet);
  rows.forEach((data, place) => {
    kivra.EntityMgr.createUnitEntity(name, (row, node) => {
      (row as Row).initData?.(place, data);
      made?.(row as never, place);
      if (!node.width) node.setSize(SHEET.width, ROW_HEIGHT);
      sheet.addChild(node, place);
      filled?.(row as never, place);
    });
  });
}

/** Delivers messages as the server's. */
export function tellAll(messages: Partial<Replies>): void {
  for (const [message, body] of Object.entries(messages)) tell(message, body);
}

function tell(name: string, body: object): void {
  const models = Object.values(Proto_MAP) as Record<string, Descriptor | undefined>[];
  const descriptor = models.map(messages => messages[name]).find(Boolean);
  if (!descriptor) throw new Error(`no message "${name}"`);
  kivra.NewStore.dispatchData(descriptor.id, { ...body });
}
