import { dirname, join } from 'node:path';
import { CURRENCY, GEAR, HERO, ITEM } from '../../content/names';
import { childrenOf, isSyntax, memberOf, nameOf, type Syntax, within } from '../check/syntax';

type Modules = ReadonlyMap<string, Syntax>;

type Side = 'given' | 'taken';
/** Whatever stands under these names is given, or taken. */
const SIDES: Record<Side, string[]> = {
  given: ['give', 'reward', 'rewards', 'rules', 'attach'],
  taken: ['take', 'price'],
};
/** Which argument of these is given. */
const GIVERS: Record<string, number> = { showGains: 1, turnBack: 2 };
/** Says what something does that is used up. */
const EFFECT = 'effect';
/** Tells what a sum buys: all arguments but the first are things. */
const WORTH = 'worth';
/** What stands there belongs to the other side, or is no thing at all. */
const OTHERS: Record<Side, string[]> = {
  given: ['take', 'count', 'cond', 'owned'],
  taken: ['give', 'count', 'player', 'role', 'realm'],
};
/** What can be the id of a thing, beside a count. */
const IDS = ['Literal', 'Identifier', 'MemberExpression'];
/** Lists of things by their names. */
const NAMES: Record<string, Record<string, number>> = { CURRENCY, GEAR, HERO, ITEM };
/** Smaller numbers are counts more often than things. */
const FIRST_ITEM = 1000;
const RULES = 'content/rules';
/** What everything is worth, how strong enemies are, and what comes back of what was paid. */
const NO_GIFTS = ['values.ts', 'walls.ts', 'refunds.ts'].map(file => `${RULES}/${file}`);

/** The ids of what a module gives to players, or takes from them: all that it trades is followed back to numbers. */
export function tradedBy(file: string, modules: Modules, side: Side): Set<number> {
  const things = new Set<number>();
  const others = OTHERS[side];
  const seen = new Set<string>();
  /** How many names lead from the trade to what is looked at. */
  let depth = 0;

  const follow = (node: unknown, at: string, isThing = false): void => {
    if (Array.isArray(node)) for (const each of node) follow(each, at, isThing);
    else if (isSyntax(node)) followNode(node, at, isThing && IDS.includes(node.type));
  };

  const followName = (name: string, at: string, isThing: boolean): void => {
    const step = `${at} ${name} ${isThing}`;
    if (others.includes(name) || seen.has(step)) return;
    seen.add(step);
    depth++;
    const { named, imports } = namesOf(at, modules);
    follow(named.get(name), at, isThing);
    const source = imports.get(name);
    // what all features share has nothing to give but the names of things
    const isNear = source && [dirname(at), RULES].includes(dirname(source));
    if (source && (isThing || isNear) && !NO_GIFTS.includes(source)) followName(name, source, isThing);
    depth--;
  };

  const followNode = (node: Syntax, at: string, isThing: boolean): void => {
    switch (node.type) {
      case 'Literal':
        if (isThing || Number(node.value) > FIRST_ITEM) things.add(Number(node.value));
        break;
      case 'Identifier':
        followName(nameOf(node), at, isThing);
        break;
      case 'MemberExpression': {
        const thing = NAMES[nameOf(node.object)]?.[anyMember(node)];
        if (thing) {
          things.add(thing);
          break;
        }
        follow(node.object, at, isThing);
        followName(anyMember(node), at, isThing);
        break;
      }
      case 'Property':
        if (!others.includes(nameOf(node.key))) follow(node.value, at, nameOf(node.key) === 'id');
        if (!nameOf(node.key)) follow(node.key, at);
        break;
      case 'ArrayExpression': {
        const [first, ...rest] = node.elements as Syntax[];
        // pairs of plain numbers that are found far from the trade may be anything
        if (rest.length === 1 && IDS.includes(first.type)) follow(first, at, !depth || first.type !== 'Literal');
        else follow(node.elements, at);
        break;
      }
      case 'CallExpression': {
        const [first, ...rest] = node.arguments as Syntax[];
        follow(rest, at, nameOf(node.callee) === WORTH);
        if (![WORTH, ...others].includes(nameOf(node.callee))) follow([node.callee, first], at);
        break;
      }
      default:
        follow(childrenOf(node), at);
    }
  };

  follow(namesOf(file, modules)[side], file);
  return things;
}

interface Names extends Record<Side, Syntax[]> {
  /** What each name may stand for, whatever its scope is. */
  named: Map<string, Syntax[]>;
  /** Files by what comes from them. */
  imports: Map<string, string>;
}

const known = new WeakMap<Syntax, Names>();

function namesOf(file: string, modules: Modules): Names {
  const module = modules.get(file);
  if (!module) return { given: [], taken: [], named: new Map(), imports: new Map() };
  if (!known.has(module)) known.set(module, readNames(file, module));
  return known.get(module)!;
}

function readNames(file: string, module: Syntax): Names {
  const names: Names = { given: [], taken: [], named: new Map(), imports: new Map() };

  const bind = (pattern: unknown, value: unknown): void => {
    if (!isSyntax(pattern) || !isSyntax(value)) return;
    if (pattern.type === 'ArrayPattern') {
      const values = value.type === 'ArrayExpression' ? (value.elements as Syntax[]) : [];
      for (const [place, part] of (pattern.elements as Syntax[]).entries()) bind(part, values[place] ?? value);
    } else if (pattern.type === 'ObjectPattern') {
      for (const part of pattern.properties as Syntax[]) bind(part.value ?? part.argument, value);
    } else if (pattern.type === 'AssignmentPattern') bind(pattern.left, value);
    else {
      const name = nameOf(pattern) || anyMember(pattern);
      names.named.set(name, [...(names.named.get(name) ?? []), value]);
    }
  };

  for (const node of within(module)) {
    switch (node.type) {
      case 'ImportDeclaration': {
        const source = `${join(dirname(file), String((node.source as Syntax).value))}.ts`;
        for (const { local } of node.specifiers as Syntax[]) names.imports.set(nameOf(local), source);
        break;
      }
      case 'VariableDeclarator':
        bind(node.id, node.init);
        break;
      case 'FunctionDeclaration':
        bind(node.id, node.body);
        break;
      case 'ForOfStatement':
        for (const { id } of ((node.left as Syntax).declarations ?? []) as Syntax[]) bind(id, node.right);
        break;
      case 'AssignmentExpression':
        bind(node.left, node.right);
        break;
      case 'Property':
        for (const side of ['given', 'taken'] as const) {
          if (SIDES[side].includes(nameOf(node.key))) names[side].push(node.value as Syntax);
        }
        if (nameOf(node.key) !== 'id') bind(node.key, node.value);
        break;
      case 'CallExpression': {
        const { callee, arguments: values } = node as unknown as { callee: Syntax; arguments: Syntax[] };
        const given = values[GIVERS[nameOf(callee)]];
        if (given) names.given.push(given);
        if (nameOf(callee) === EFFECT) names.taken.push(values[0]);
        if (anyMember(callee) === 'push') for (const value of values) bind(callee.object, value);
        break;
      }
    }
  }
  return names;
}

/** What a member expression names of whatever it stands for. */
const anyMember = (node: Syntax) => memberOf(node, () => true);
