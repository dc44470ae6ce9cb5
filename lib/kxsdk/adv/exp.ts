/** What a token of an expression stands for: a count, a literal's text, or the outcome of a comparison. */
export type ExpValue = number | string | boolean;

interface Operator {
  /** The higher one binds tighter; equal ones group from the left. */
  order: number;
  apply(left: number, right: number): ExpValue;
}

const isSet = (value: number) => value !== 0 && !Number.isNaN(value);

export const SYMBOL: ReadonlyMap<string, Operator> = new Map<string, Operator>([
  ['*', { order: 3, apply: (left, right) => left * right }],
  ['/', { order: 3, apply: (left, right) => left / right }],
  ['+', { order: 2, apply: (left, right) => left + right }],
  ['-', { order: 2, apply: (left, right) => left - right }],
  ['>=', { order: 1, apply: (left, right) => left >= right }],
  ['>', { order: 1, apply: (left, right) => left > right }],
  ['<=', { order: 1, apply: (left, right) => left <= right }],
  ['<', { order: 1, apply: (left, right) => left < right }],
  ['==', { order: 0, apply: (left, right) => left === right }],
  ['!=', { order: 0, apply: (left, right) => left !== right }],
  ['&&', { order: -1, apply: (left, right) => (isSet(left) ? right : left) }],
  ['||', { order: -1, apply: (left, right) => (isSet(left) ? left : right) }],
]);

/** Stands where an operator has nothing to work on: no comparison with it holds, except "!=". */
const MISSING = 'NaN';

type Piece = { operator: string } | { operand: string[] };

/**
 * Cuts a text without blanks into operators and operands; a group in parentheses is one operand.
 * Reads from the end, so that a sign at the very start belongs to the first operand.
 */
function cut(text: string): Piece[] {
  const pieces: Piece[] = [];
  let end = text.length;
  const takeOperand = (start: number) => {
    if (start < end) pieces.push({ operand: [text.slice(start, end)] });
  };

  let at = text.length - 1;
  while (at >= 0) {
    if (text[at] === ')') {
      takeOperand(at + 1);
      const open = findOpening(text, at);
      const operand = parseExp(text.slice(open + 1, at));
      if (operand.length > 0) pieces.push({ operand });
      end = Math.max(open, 0);
      at = open - 1;
      continue;
    }
    const operator = [text.slice(Math.max(at - 1, 0), at + 1), text[at]].find(
      (sign) => SYMBOL.has(sign) && at - sign.length >= 0,
    );
    if (operator) {
      takeOperand(at + 1);
      pieces.push({ operator });
      end = at - operator.length + 1;
    }
    at -= operator?.length ?? 1;
  }
  takeOperand(0);
  return pieces.reverse();
}

/** Where the group that closes at `close` begins; a group that was never opened begins before the text. */
function findOpening(text: string, close: number): number {
  let depth = 0;
  for (let at = close; at >= 0; at--) {
    if (text[at] === ')') depth++;
    else if (text[at] === '(' && --depth === 0) return at;
  }
  return -1;
}

/** The tokens of an expression in the order in which they are worked off: operands first, then their operator. */
export function parseExp(exp: string): string[] {
  const tokens: string[] = [];
  const waiting: string[] = [];
  const orderOf = (operator: string) => SYMBOL.get(operator)!.order;

  const pieces = cut(exp.replace(/\s+/g, ''));
  let wantsOperand = true;
  for (const piece of pieces) {
    if ('operand' in piece) {
      tokens.push(...piece.operand);
      wantsOperand = false;
      continue;
    }
    if (wantsOperand) tokens.push(MISSING);
    while (waiting.length > 0 && orderOf(waiting.at(-1)!) >= orderOf(piece.operator)) tokens.push(waiting.pop()!);
    waiting.push(piece.operator);
    wantsOperand = true;
  }
  if (wantsOperand && pieces.length > 0) tokens.push(MISSING);
  return tokens.concat(waiting.reverse());
}

/** Works off the tokens of `parseExp`. An expression without tokens sets no condition, so it holds. */
export function evaluateExp(tokens: readonly string[], read: (token: string) => ExpValue): ExpValue {
  if (tokens.length === 0) return true;
  const values: ExpValue[] = [];
  for (const token of tokens) {
    const operator = SYMBOL.get(token);
    if (!operator) {
      values.push(read(token));
      continue;
    }
    const right = Number(values.pop() ?? MISSING);
    const left = Number(values.pop() ?? MISSING);
    values.push(operator.apply(left, right));
  }
  return values[0];
}
