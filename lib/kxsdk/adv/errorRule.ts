import type { KXLog } from '../log';

export enum KXErrorRuleLogic {
  /** A single atom. */
  ordinary = 0,
  /** Any sub-rule. */
  or = 1,
  /** Every sub-rule. */
  with = 2,
  /** Never matches. */
  error = 3,
}

const COMPARISON = /^this\.(\w+)(==|!=|>=|<=|>|<)(.+)$/;
const LITERAL = /^(?:([+-]?\d+(?:\.\d+)?)|'([^']*)'|"([^"]*)"|(true|false|null))$/;

/** The value that a literal writes; undefined for anything else. */
function readLiteral(text: string): unknown {
  const match = LITERAL.exec(text);
  if (!match) return undefined;
  const [, number, single, double, word] = match;
  return number !== undefined ? Number(number) : word ? JSON.parse(word) : (single ?? double);
}

/** A number, or a text that reads as one; NaN for anything else. */
function readNumber(value: unknown): number {
  if (typeof value === 'number') return value;
  return typeof value === 'string' && value.trim() !== '' ? Number(value) : Number.NaN;
}

function compare(left: unknown, operator: string, right: unknown): boolean {
  const numbers = [readNumber(left), readNumber(right)];
  const areNumbers = !numbers.some(Number.isNaN);
  if (operator === '==' || operator === '!=') {
    const mixed = typeof left !== typeof right && areNumbers;
    const equal = mixed ? numbers[0] === numbers[1] : (left ?? null) === right;
    return equal === (operator === '==');
  }
  if (left === undefined || left === null) return false;
  const [a, b] = areNumbers ? numbers : [String(left), String(right)];
  if (operator === '>') return a > b;
  if (operator === '<') return a < b;
  return operator === '>=' ? a >= b : a <= b;
}

/** How many parentheses deep the text is after this character. */
const depthAfter = (character: string, depth: number) =>
  character === '(' ? depth + 1 : character === ')' ? depth - 1 : depth;

/** Takes off the parentheses that enclose the whole text. */
function unwrap(text: string): string {
  let inner = text;
  while (inner.startsWith('(') && inner.endsWith(')')) {
    let depth = 0;
    const close = [...inner].findIndex((character) => {
      depth = depthAfter(character, depth);
      return depth === 0;
    });
    if (close < inner.length - 1) break;
    inner = inner.slice(1, -1);
  }
  return inner;
}

/**
 * One rule of the tree that turns an advert platform's errors into messages, such as
 * "(this.code==1001 || this.code==1004) && suCode". "||" and "&&" mix only with parentheses.
 */
export class KXErrorRuleItem {
  logic = KXErrorRuleLogic.ordinary;
  rule?: string;
  rules: KXErrorRuleItem[] = [];

  constructor(
    readonly ruleString: string | undefined,
    private readonly log: Pick<KXLog, 'warn'>,
  ) {
    if (ruleString) this.initWithRule(ruleString);
    else this.initWithErrRule();
  }

  get isWildcard() {
    return this.rule === '*';
  }

  initWithErrRule() {
    this.logic = KXErrorRuleLogic.error;
    this.rule = undefined;
    this.rules = [];
  }

  initWithRule(text: string) {
    const rule = unwrap(text.replace(/\s+/g, ''));
    const operands: string[] = [];
    let logic = KXErrorRuleLogic.ordinary;
    let operand = '';
    let depth = 0;
    for (let at = 0; at < rule.length; at++) {
      const character = rule[at];
      depth = depthAfter(character, depth);
      if (depth > 0 || (character !== '|' && character !== '&')) {
        operand += character;
        continue;
      }
      // A single sign means nothing.
      if (rule[at + 1] !== character) continue;
      const next = character === '|' ? KXErrorRuleLogic.or : KXErrorRuleLogic.with;
      if (logic !== KXErrorRuleLogic.ordinary && logic !== next) return this.initWithErrRule();
      logic = next;
      operands.push(operand);
      operand = '';
      at++;
    }

    if (logic === KXErrorRuleLogic.ordinary && !operand) return this.initWithErrRule();
    this.logic = logic;
    this.rule = logic === KXErrorRuleLogic.ordinary ? operand : undefined;
    this.rules =
      logic === KXErrorRuleLogic.ordinary
        ? []
        : [...operands, operand].map((one) => new KXErrorRuleItem(one, this.log));
  }

  complianceTheRules(key: unknown, data: unknown): boolean {
    switch (this.logic) {
      case KXErrorRuleLogic.ordinary:
        return this.judgmentStandard(key, data);
      case KXErrorRuleLogic.or:
        return this.rules.some((rule) => rule.complianceTheRules(key, data));
      case KXErrorRuleLogic.with:
        return this.rules.every((rule) => rule.complianceTheRules(key, data));
      default:
        return false;
    }
  }

  /** Whether the single atom fits the key, or compares a member of the data as it says. */
  judgmentStandard(key: unknown, data: unknown): boolean {
    const { rule } = this;
    if (!rule) return false;
    if (this.isWildcard || rule === key || (typeof key === 'number' && Number(rule) === key)) return true;
    if (
      rule.length > 2 &&
      rule.startsWith('/') &&
      rule.endsWith('/') &&
      new RegExp(rule.slice(1, -1)).test(String(key))
    )
      return true;
    return Boolean(data) && /[=<>]/.test(rule) && this.compareMember(rule, data);
  }

  private compareMember(rule: string, data: unknown): boolean {
    const [, member, operator, text] = COMPARISON.exec(rule) ?? [];
    const literal = text && readLiteral(text);
    if (!member || literal === undefined) {
      this.log.warn('KXErrorRuleItem: not a comparison:', rule);
      return false;
    }
    return compare((data as Record<string, unknown>)[member], operator, literal);
  }
}
