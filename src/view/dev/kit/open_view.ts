import type { Descriptor, Replies } from '../../../../content/made/messages';
import { type Component, frameByName, Layout, Node, Sprite } from '../../../engine';
import type { Sample } from './sample';
import { samples } from './samples';

const SHEET = { width: 712, height: 420 };

interface Row extends Component {
  initData(place: number, data: unknown): void;
}

/** Opens a view with its sample, as if the game had come that far. */
export function openView(name: string): void {
  const sample = samples[name] ?? {};
  const { data, messages = {}, opened } = sample;
  InitChatDatas();
  tellAll(messages);
  if (sample.rows) showRows(name, sample.rows, sample.filled);
  else kivra.ViewMgr.showUI(name, opened as (() => void) | undefined, 0, data);
}

/** Rows of lists stand side by side, as long as there is room. */
function showRows(name: string, rows: readonly unknown[], filled?: Sample<never>['filled']): void {
  const sheet = new Node('rows');
  sheet.addComponent(Sprite).spriteFrame = frameByName('panel-lacquer');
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
      (row as Row).initData(place, data);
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
