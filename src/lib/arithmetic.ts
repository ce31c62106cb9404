const TOKEN = /\s*(?:(\d+\.?\d*|\.\d+)|\$(\d+)|([-+*/()]))/y;

type Token = number | string;

/** What a formula of tables comes to: numbers, + - * / and brackets, `$0` for the first of some values. 0 for any other text. */
export function disEval(formula: string, values: readonly number[] = []): number {
  const tokens = read(formula, values);
  if (!tokens) return 0;
  const result = sum(tokens);
  return tokens.length || !Number.isFinite(result) ? 0 : result;
}

function read(formula: string, values: readonly number[]): Token[] | undefined {
  const tokens: Token[] = [];
  const text = formula.trimEnd();
  TOKEN.lastIndex = 0;
  while (TOKEN.lastIndex < text.length) {
    const found = TOKEN.exec(text);
    if (!found) return undefined;
    const [, number, place, sign] = found;
    tokens.push(sign ?? (place ? (values[Number(place)] ?? Number.NaN) : Number(number)));
  }
  return tokens;
}

function sum(tokens: Token[]): number {
  let result = product(tokens);
  while (tokens[0] === '+' || tokens[0] === '-') {
    result += tokens.shift() === '+' ? product(tokens) : -product(tokens);
  }
  return result;
}

function product(tokens: Token[]): number {
  let result = single(tokens);
  while (tokens[0] === '*' || tokens[0] === '/') {
    result = tokens.shift() === '*' ? result * single(tokens) : result / single(tokens);
  }
  return result;
}

function single(tokens: Token[]): number {
  const token = tokens.shift();
  if (typeof token === 'number') return token;
  if (token === '-') return -single(tokens);
  if (token !== '(') return Number.NaN;
  const result = sum(tokens);
  return tokens.shift() === ')' ? result : Number.NaN;
}
