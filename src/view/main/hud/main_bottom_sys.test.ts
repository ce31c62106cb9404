import { beforeEach, expect, it, vi } from 'vitest';
import { fakeKivra } from '../../../../test/fake_kivra';
import { fakeTables } from '../../../../test/fake_tables';
import { onStage } from '../../../../test/stage';
import '../../../global';
import { addFrame, engine, type Node, Picture, plainText, SpriteFrame } from '../../../engine';
import { TaskViewNum } from '../../../global/views';
import { isBtnOpen } from '../../../helpers/ways/gates';
import { openDesignatedUI } from '../../../helpers/ways/navigation';
import type { main_bottom_sys } from './main_bottom_sys';
import bottomBar from './main_bottom_sys.prefab';

vi.mock('../../../helpers/ways/gates');
vi.mock('../../../helpers/ways/navigation');

/**
 * Level 5 is the sender's in the chat test, whose expected line carries this rank in brackets
 * after the name.
 */
const TABLES: Record<string, object> = {
  cardlevel: { 5: { name: '校尉', color: 3 } },
  color: { 3: { color: '#18A0FF' } },
};

// Gives every frame that the prefab names a made-up picture of 100 × 100, before the first bar is
// built.
for (const name of bottomBar.frames) addFrame(name, new SpriteFrame(new Picture(name, 100, 100)));

let open: Set<string>;
let opened: string[];
let contact: string;
let bar: main_bottom_sys;

const openView = (name: string) => {
  opened.push(name);
  // Must come before the event, since the bar asks isUIShow while it handles it.
  open.add(name);
  kivra.NewStore.triggerDesignListener('openChat');
};

const ViewMgr = {
  isUIShow: (name: string) => open.has(name),
  showUI: openView,
  closeUI(name: string) {
    // Raises the event only if the view was open. The bar closes every other tab view on each
    // press, mostly ones that are not there.
    if (open.delete(name)) kivra.NewStore.triggerDesignListener('openChat');
  },
  _getSceneTopUI: () => ({ name: open.has('battle_scene_sys') ? 'battle_scene_sys' : 'main_scene_sys' }),
};

/**
 * A list and not a single name, so that two tabs lit at once would show up.
 */
const lit = () =>
  (['ndBattle', 'ndCity', 'ndCard', 'ndBag', 'ndLegion', 'ndCopy', 'ndWelfare'] as const).filter(
    name => bar[name].find('ndLight')?.active,
  );

beforeEach(() => {
  fakeTables(TABLES);
  open = new Set();
  opened = [];
  contact = '';
  vi.mocked(isBtnOpen).mockReturnValue(true);
  InitChatDatas();
  vi.mocked(openDesignatedUI).mockImplementation(id => {
    // Finds the view by its id and asks the gate itself, so a closed function is asked for but
    // never gets into the set.
    const { btnId, viewName } = TaskViewNum[Number(id)];
    if (isBtnOpen(btnId ?? 0)) openView(viewName ?? '');
  });
  fakeKivra({
    ViewMgr,
    DataMgr: { getDataInst: () => ({ getChatData: (tab: number) => ChatDatas[tab] }) },
    LoginMgr: { requestQQ: (done: (reply: object) => void) => done({ data: contact }) },
  });
  // Comes last: while it is set up, the bar already reads the chat, the open views and the service
  // number.
  show();
});

function show(): void {
  bar = onStage(bottomBar);
}

it('marks the tab of what is open, and hides the chat where a big view needs the room', () => {
  // Each entry holds the lit tabs, whether the chat is there, and the open views. After the battle
  // is pressed no view is left, so that entry ends early.
  const states: unknown[] = [[lit(), bar.ndChat.active]];
  for (const press of ['didClickMainCity', 'didClickBag', 'didClickCopy', 'didClickBattle'] as const) {
    bar[press]();
    states.push([lit(), bar.ndChat.active, ...open]);
  }
  expect(states).toEqual([
    [['ndBattle'], true],
    [['ndCity'], true, 'city_scene_sys'],
    [['ndBag'], false, 'common_bag_sys'],
    [['ndCopy'], false, 'copy_list_sys'],
    [['ndBattle'], true],
  ]);
});

it('asks for a closed function, so that the player hears why, and leaves the rest as it is', () => {
  bar.didClickBag();
  vi.mocked(isBtnOpen).mockReturnValue(false);
  bar.didClickLegion();
  expect(isBtnOpen).toHaveBeenLastCalledWith(1039);
  expect([lit(), [...open]]).toEqual([['ndBag'], ['common_bag_sys']]);
});

it('lets the city come anew when a replay lies over it', () => {
  open = new Set(['city_scene_sys', 'battle_scene_sys']);
  bar.didClickMainCity();
  // A set keeps the order of insertion. The city stood first and now stands last, so it was closed
  // and opened again, while the replay stayed.
  expect([...open]).toEqual(['battle_scene_sys', 'city_scene_sys']);
});

it('opens the heroes once for two quick taps', () => {
  bar.didClickCard();
  engine.step(0.2);
  // Asks for the same view by the other way, 0.2 s after the tap and thus within the rest of 0.3
  // s. At 0.4 s the next tap counts again.
  kivra.NewStore.triggerDesignListener('OpenCardView');
  expect(opened).toEqual(['card_main_sys']);
  engine.step(0.2);
  bar.didClickCard();
  expect(opened).toHaveLength(2);
});

it('shows what others write without the links that they put in', () => {
  const say = (text: string, key?: number) => {
    ChatDatas[2].push({ channel: 1, msg: { roleId: 9, name: '<b>甲', lv: 5, str: [text], key } });
    kivra.NewStore.triggerDesignListener('MsgWorldChatUpdate');
    return bar.rtChat.string;
  };
  say("<on click='didReturnGame'>来</on>");
  // The tags survive as plain letters, in the name too, so they were escaped. With a key, as in
  // the next case, the link stays live markup.
  expect(plainText(bar.rtChat.string)).toBe("<b>甲（校尉）：<on click='didReturnGame'>来</on>");
  expect(say("<on click='shareBanquet'>来</on>", 7)).toContain("<on click='shareBanquet'>来</on>");
});

it('makes room for the number of the customer service, if there is one', () => {
  const widths = () => bar.ndBotLitBtn.children.filter((each: Node) => each.active).map(each => each.width);
  expect(widths()).toEqual([120, 120, 120, 120, 120, 120]);
  contact = '800123456';
  // The number is asked for once while a bar is set up, so a new bar is needed. Its row is 6 × 100
  // + 120 wide.
  show();
  expect(widths().reduce((sum, width) => sum + width)).toBe(720);
});
