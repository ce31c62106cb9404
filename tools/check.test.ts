/*
 * Hands small made-up modules, tables and compiler messages to the checks and compares the faults
 * they return, mostly word for word and in order. Sources are parsed from strings, so the paths in
 * them need not exist on disk. A change to the wording of a fault has to be made here too. Cases
 * that must pass stand among those that must fail, since a check that reports too much is as wrong
 * as one that misses something.
 */
import protobuf from 'protobufjs';
import { expect, it } from 'vitest';
import { BUTTON, ITEM } from '../content/names';
import { bareFaults } from './check/bare';
import { namedByRow } from './check/compile';
import { namedByImport } from './check/imports';
import { layerFaults } from './check/layers';
import { nameFaults } from './check/names';
import { namedByReadme } from './check/recipes';
import { fragments } from './check/reducers';
import { scriptFaults } from './check/scripts';
import { readSlices } from './check/slices';
import { sourceFaults } from './check/sources';
import { parse } from './check/syntax';
import { referenceFaults, referencesIn } from './check/tables';
import { textFaults } from './check/texts';
import { listMessages, listTypes } from './content/schema';
import { tableCheck } from './content/tables';

/**
 * The keys matter as much as the texts: the checks of layers and imports judge by the path where a
 * module lies and what it may know.
 */
const modules = (files: Record<string, string>) =>
  new Map(Object.entries(files).map(([file, text]) => [file, parse(file, text)]));

/**
 * Only lbTea has to be set from outside. lbHidden is private, and the members of Component are
 * left out because the line of base classes ends before it.
 */
const BASE =
  'class Component { node!: Node } class tea_base extends Component { onDestroy() {} lbTea!: Label; private lbHidden!: Label }';
/**
 * Left open on purpose: each case adds the body and the closing bracket.
 */
const PREFAB = 'export default prefab(tea_pop, ui =>';

// A member counts as set if the prefab binds it, if the class assigns it, even in a pattern, or if
// ui goes to a piece that binds it. Of the three uses of pot only the first is at fault: the
// second names lbTea, and what the variable settings holds can't be seen. In the last case cups
// passes because only function types count as unwritten methods, and onLoad because the base has
// none to call.
it.each([
  [
    'class tea_pop extends tea_base { onDestroy() { super.onDestroy(); } }',
    `${PREFAB} <label bind={ui.lbTea} />);`,
    [],
  ],
  ['class tea_pop extends tea_base { init() { [this.lbTea] = made; } }', `${PREFAB} <node />);`, []],
  ['class tea_pop extends tea_base {}', `import { Cup } from './cup'; ${PREFAB} <Cup of={ui} />);`, []],
  [
    'class tea_pop extends tea_base {}',
    `${PREFAB} <node />);`,
    ['a/tea_pop.prefab.tsx: nothing is bound to tea_pop.lbTea'],
  ],
  [
    'class tea_pop extends Component {} class pot extends tea_base {}',
    `${PREFAB} <node>{use(pot, { x: 1 })}{use(pot, { lbTea: label })}{use(pot, settings)}</node>);`,
    ['a/tea_pop.prefab.tsx: nothing is bound to pot.lbTea'],
  ],
  [
    'class tea_pop extends tea_base { onDestroy() {} onLoad() {} declare brew: () => void; declare cups: number }',
    `${PREFAB} <label bind={ui.lbTea} />);`,
    [
      'a/tea_pop.ts: tea_pop.brew is declared, but nobody wrote it',
      'a/tea_pop.ts: tea_pop.onDestroy does not call super.onDestroy',
    ],
  ],
])('judges %s in %s', (script, prefab, faults) => {
  const pieces = { 'a/cup.tsx': 'export const Cup = ({ of }) => <label bind={of.lbTea} />;', 'a/tea_base.ts': BASE };
  expect([...scriptFaults(modules({ ...pieces, 'a/tea_pop.ts': script, 'a/tea_pop.prefab.tsx': prefab }))]).toEqual(
    faults,
  );
});

/**
 * Part and Change lack the Cup list that the slice tea holds; Change has a field of that name, but
 * of numbers. Part also goes to spare, where price is all there is. Kept lacks cups as well, but
 * is passed in as one that has a reducer.
 */
const SCHEMA = `
  syntax = "proto3"; package Tea;
  message Cup { int32 id = 1; }
  message Whole { option (id) = 1; option (keys) = "tea"; int32 price = 1; repeated Cup cups = 2; }
  message Part { option (id) = 2; option (keys) = "tea,spare"; int32 price = 1; }
  message Change { option (id) = 3; option (keys) = "tea"; int32 price = 1; repeated int32 cups = 2; }
  message Kept { option (id) = 4; option (keys) = "tea"; int32 price = 1; }
  message Guest { option (id) = 5; option (keys) = "guests"; int32 id = 1; }`;
/**
 * Whole has neither poured nor the id that Partial brings in, and still fits: only fields that
 * must be there can be lost.
 */
const SLICES = `
  interface Extra { poured?: number }
  export type Slices = Complete<{
    tea: msg.Tea.Whole & Extra & Partial<msg.Tea.Guest>; spare: { price: number }; guests: Record<number, msg.Tea.Guest>;
  }>;`;

// The longest matching folder decides. On the server's stairs goods and heroes/team share a step,
// so trade may know team; heroes/gear falls to the room server/game/heroes one step higher, so it
// may not. src/helpers and server/game/city share no stairs at all, which forbids the import as
// well.
it.each([
  ['src/view/city/tea.ts', '../../kit/button', true],
  ['src/kit/button.ts', '../view/city/tea', false],
  ['src/engine/sound/synth.ts', '../../../content/names', false],
  ['content/sound/tea.ts', '../../src/engine/sound/tune', true],
  ['server/game/link/link.ts', '../offers/packs', false],
  ['server/game/goods/trade.ts', '../heroes/team', true],
  ['server/game/goods/trade.ts', '../heroes/gear/wear', false],
  ['server/game/city/tea.ts', '../../../src/helpers/time', false],
  ['server/login/api.ts', '../game/game', false],
])('%s and %s', (file, source, mayKnow) => {
  expect([...layerFaults(modules({ [file]: `import '${source}';` }))]).toHaveLength(mayKnow ? 0 : 1);
});

it('finds messages that would tear their slices', () => {
  const { root } = protobuf.parse(SCHEMA);
  // Parsing leaves the types of fields as bare names; this links them to their messages.
  root.resolveAll();
  const torn = fragments(listMessages(root), new Set(['Tea.Kept']), readSlices(listTypes(root), SLICES));
  expect(torn).toEqual([
    'src/newReducers: Tea.Part needs a reducer, else tea would lose cups',
    'src/newReducers: Tea.Change needs a reducer, else tea would lose cups',
    'src/newReducers: Tea.Guest needs a reducer, else guests would lose all that is in it',
  ]);
});

it('follows the ids in tables through the types of their columns', () => {
  // Covers ids in tuples, unions, records, rewards and a column inherited from Brewed.
  const types = `
    interface Brewed { teas?: [tea: Id<'tea'>, cups: number][] }
    export interface TeaRow extends Brewed { next?: string | Id<'tea'>; price?: Rewards[]; by?: Record<string, Id<'tea'>>; at?: ViewNumber }
    export interface TeaTables { tea: TeaRow; currency: CurrencyRow; item: ItemRow; pot: PotRow }`;
  // Row 1 is sound throughout. The 9 in its teas is a number of cups, not an id, so it is not
  // looked up. In row 2 'soon' passes because next may also be a string. Prices come as lists or
  // as JSON text, and both are searched; the type times in row 3 points to no table.
  const tea = {
    1: {
      teas: [[1, 9]],
      next: 2,
      by: { x: 1 },
      at: 1,
      price: [[{ type: 'currency', value: 'gold:5' }], '[{"type":"item","id":7}]'],
    },
    2: {
      teas: [
        [1, 9],
        [8, 1],
      ],
      next: 'soon',
      by: { x: 3 },
      at: 34,
    },
    3: {
      price: [
        [
          { type: 'item', value: '8:1' },
          { type: 'times', value: 5 },
        ],
        '[{"type":"currency","value":"gems:1"}]',
      ],
    },
  };
  // Currencies are found by name, so gold:5 leads to row 1. There is no table for pot, and that
  // alone is no fault.
  const tables = new Map<string, Record<string, Record<string, unknown>>>([
    ['tea', tea],
    ['item', { 7: {} }],
    ['currency', { 1: { name: 'gold' } }],
  ]);
  expect(referenceFaults(referencesIn([parse('tea.ts', types)], tables), tables)).toEqual([
    'tea.json, row 2: there is no tea 8',
    'tea.json, row 2: there is no view 34',
    'tea.json, row 3: there is no item 8',
    'tea.json, row 3: there is no currency gems',
  ]);
});

it('tells of a fault in a table by its row', () => {
  const module = tableCheck(new Map([['tea', '{\n  "7": { "prise": 1 }\n}\n']]));
  // The compiler counts lines from 1, findIndex from 0.
  const line = module.split('\n').findIndex(text => text.includes('prise')) + 1;
  // The row is read from the start of the faulty line, the table from the last export above it.
  // The second fault lies in another module and has to stay as it is.
  const said = `content/made/tableCheck.ts(${line},10): error TS2353: no 'prise'.\nsrc/a.ts(1,2): error TS1: b`;
  expect(namedByRow(said, module)).toBe("tea.json, row 7: no 'prise'.\nsrc/a.ts(1,2): error TS1: b");
});

it('writes the imports that a module lacks in place of what follows from that', () => {
  const files = modules({
    'server/game/city/pot.ts': 'export interface Pot {}',
    'src/engine/index.ts': 'export { Node, Label } from "./nodes";',
    'src/view/tea/cup.ts': 'export class Cup {}',
    'src/view/tea/tea.ts': 'const [cup, table]: [Cup, Node] = lay();',
  });
  // The second fault never mentions a missing name: Node is also a type of the browser. It is
  // found because tea.ts has another unknown name and uses Node without declaring it.
  const said = [
    "src/view/tea/tea.ts(1,21): error TS2304: Cannot find name 'Cup'.",
    "src/view/tea/tea.ts(1,34): error TS2339: Property 'x' does not exist on type 'Node'.",
    "server/tea/tea.test.ts(1,1): error TS2593: Cannot find name 'test'. Do you need to install type definitions?",
    "src/view/tea/pot.ts(1,1): error TS2304: Cannot find name 'Pot'.",
  ];
  // Pot is exported only under server/game, which src/view may not import, so the compiler's own
  // words remain.
  expect(namedByImport(said, files)).toEqual([
    "src/view/tea/tea.ts lacks\nimport { Cup } from './cup';\nimport { Node } from '../../engine';",
    "server/tea/tea.test.ts lacks\nimport { test } from 'vitest';",
    said[3],
  ]);
});

it('tells of a fault in a recipe by its line in the README, and of nothing that it only shows', () => {
  // The empty last entry gives the text its closing line break and must not get a path. The unused
  // name of the second fault is dropped, as recipes may show things that they don't use.
  const said = ["src/view/9/tea.ts(30,2): error TS1: 'a'.", "server/game/recipes.tsx(7,1): error TS6133: 'b'.", ''];
  expect(namedByReadme(said.map(line => line && `.cache/recipes/${line}`).join('\n'))).toBe(
    "src/view/README.md:30: 'a'.\n",
  );
});

it('misses texts that the code names, and names them in one way', () => {
  // COUNT is grouped like SPLIT, but only SPLIT matches a text once the underscores are gone. A
  // hexadecimal number is not taken for a text either.
  const files = modules({
    'a.ts': 'const [KNOWN, LOST, SPLIT, COLOR, COUNT] = [1001001, 1009999, 1_001_001, 0x1234567, 1_000_000];',
  });
  expect([...textFaults(files, { 1001001: {} })]).toEqual([
    'a.ts: there is no text 1009999',
    'a.ts: the text 1_001_001 is written 1001001',
  ]);
});

it('names gifts that no feature speaks of, what nobody gives, and what nobody has a use for', () => {
  // The ids are taken from the real names because the modules below speak of ITEM.lantern and the
  // like; what the things are called has no bearing on their part here.
  const { martialNotes: LEAF, darkIron: CUP, jadeSand: SUGAR, lantern: BOX, drumstick: SPOON, clover: STONE } = ITEM;
  const thing = (id: number) => [{ type: 'item', value: `${id}:1` }];
  const tables = new Map<string, Record<string, Record<string, unknown>>>([
    ['item', Object.fromEntries([LEAF, CUP, SUGAR, SPOON, STONE].map(id => [id, { name: `其${id}` }]))],
    ['reward', { 7: { rewardDefs: thing(SUGAR) } }],
  ]);
  tables.set('buttonsort', { [BUTTON.hall]: { type: 3 }, [BUTTON.salary]: { name: '俸' } });
  // The box leads on to reward 7, which holds SUGAR. As LEAVES gives the box, SUGAR counts as
  // given, and its price in tea.json is no fault.
  tables.get('item')![BOX] = { name: '匣', reward: 7 };
  const inTea = (form: string, column: string, id: number) => ({
    form,
    table: 'tea',
    column,
    row: '1',
    value: thing(id),
  });
  // LEAF is given and asked for, CUP only asked for. The column lost holds rewards that no gives
  // mentions, while cost is a price and so can't be named as a gift.
  const economy = {
    tables,
    references: [
      inTea('Rewards', 'gift', LEAF),
      inTea('Rewards', 'lost', LEAF),
      ...[LEAF, CUP, SUGAR].map(id => inTea('Price', 'cost', id)),
    ],
    modules: modules({
      'content/rules/tea.ts': 'export const LEAVES = [[ITEM.lantern, 60]];',
      'server/game/city/tea.ts': `
        import { LEAVES } from '../../../content/rules/tea';
        gives(BUTTON.hall, LEAVES, 'tea.gift', 'tea.cost');
        gives(BUTTON.salary);
        const THANKS = [{ id: ITEM.drumstick, count: 1 }];
        trade(player, { take: [{ id: ITEM.martialNotes, count: 1 }], give: THANKS });`,
    }),
  };
  // SPOON appears twice: trade hands it out without a gives that says so, and nothing asks for it.
  expect([...sourceFaults(economy)]).toEqual([
    "no feature says gives(BUTTON.…, 'tea.lost')",
    'server/game/city/tea.ts: tea.cost holds no rewards',
    `server/game/city/tea.ts: ${BUTTON.salary} 俸 opens no view, and is no way to what it gives`,
    `server/game/city/tea.ts gives ${SPOON} 其${SPOON}, and does not say so by gives(BUTTON.…, …)`,
    `tea.json asks for ${CUP} 其${CUP}, which nobody gives`,
    ...[STONE, SPOON].map(id => `item.json: nobody has a use for ${id} 其${id}`),
  ]);
});

it('holds the names of numbers against the tables, and to one meaning each', () => {
  // Two names clash over one number, as pot and tea do over 1, and one name clashes over two
  // numbers, as tea does with 1 and 2. VIEW.tea is free to share its name because it is of another
  // kind. springPages and gone clash although their numbers differ.
  const systems = new Map<string, Record<string, Record<string, number>>>([
    ['city', { BUTTON: { tea: 1, inn: 9 }, BATTLE: { brawl: 5 } }],
    ['war', { BUTTON: { tea: 2, pot: 1 }, VIEW: { tea: 8, springPages: 9000, gone: 9005 } }],
  ]);
  expect([...nameFaults(systems, new Map([['buttonsort', { 1: {}, 2: {} }]]))]).toEqual([
    'content/names/city.ts: BUTTON.inn is 9, which has no row',
    'content/names/war.ts: BUTTON.tea clashes with city.ts: BUTTON.tea; 3 is free',
    'content/names/war.ts: BUTTON.pot clashes with city.ts: BUTTON.tea; 3 is free',
    'content/names/war.ts: VIEW.springPages is 9000, which has no row',
    'content/names/war.ts: VIEW.gone is 9005, which has no row',
    'content/names/war.ts: VIEW.gone clashes with war.ts: VIEW.springPages; 9006 is free',
  ]);
});

// 1019 is both an item and a button, so the place where it stands decides its name. An id counts
// as a thing's beside a count or within setItem. In the last case play is no known place, and 7
// stays below the 1000 from which numbers are taken for things, although token has that number.
it.each([
  ['const TEA = 1019; bag.getItemCount(TEA);', '1019 is written ITEM.tea'],
  ['const [POT, TEA] = [1020, 1019]; const prize = { id: TEA, count: POT };', '1019 is written ITEM.tea'],
  ['const button = <TextButton btnId={1019} />;', '1019 is written BUTTON.house'],
  ['openFunction(ITEM.tea);', 'ITEM.tea stands where BUTTON belongs'],
  ['const badges = { [ITEM.tea]: { events } };', 'ITEM.tea stands where BUTTON belongs'],
  ['cell.setItem({ id: 1019 });', '1019 is written ITEM.tea'],
  ['const [TUNE, counter] = [1019, { id: 7, count: 1 }]; play(TUNE, BUTTON.house);'],
])('tells numbers that have a name, and names of another kind: %s', (text, ...faults) => {
  // The empty lists are needed: a number in the place of a thing is looked up in all five kinds,
  // and a missing one would throw.
  const lists = {
    ITEM: { tea: 1019, token: 7 },
    GEAR: {},
    HERO: {},
    CURRENCY: {},
    COUNTER: {},
    BUTTON: { house: 1019 },
  };
  expect([...bareFaults(modules({ 'src/tea.tsx': text }), lists)]).toEqual(
    faults.map(fault => `src/tea.tsx: ${fault}`),
  );
});
