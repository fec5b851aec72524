/**
 * The texts for failed ads are found by rules. A rule is a key, "*" for any, a pattern between slashes, or a comparison
 * such as `this.code>=1000`. Several are joined by "||" or by "&&", but not by both unless there are parentheses.
 */
import { compareTexts } from '../../core/tools/texts';

export type Key = string | number;
/** Whether the rule is true for a key. Comparisons use the fields of `data`. */
type Rule = (key: Key, data: unknown) => boolean;

const parsed = new Map<string, Rule>();

export function ruleOf(text: string): Rule {
  const known = parsed.get(text);
  if (known) return known;
  const rule = parseRule(text.replace(/\s/g, ''));
  parsed.set(text, rule);
  return rule;
}

const never: Rule = () => false;

function parseRule(text: string): Rule {
  const alternatives = splitOutside(text, '||');
  const conditions = splitOutside(text, '&&');
  if (alternatives.length > 1 && conditions.length > 1) return never;
  if (alternatives.length > 1) {
    const rules = alternatives.map(parseRule);
    return (key, data) => rules.some((rule) => rule(key, data));
  }
  if (conditions.length > 1) {
    const rules = conditions.map(parseRule);
    return (key, data) => rules.every((rule) => rule(key, data));
  }
  return text.startsWith('(') && text.endsWith(')') ? parseRule(text.slice(1, -1)) : parseAtom(text);
}

/** Splits a text at the separators that are outside all parentheses. */
function splitOutside(text: string, signs: string): string[] {
  const pieces: string[] = [];
  let depth = 0;
  let start = 0;
  for (let at = 0; at < text.length; at++) {
    if (text[at] === '(') depth += 1;
    if (text[at] === ')') depth -= 1;
    if (depth !== 0 || !text.startsWith(signs, at)) continue;
    pieces.push(text.slice(start, at));
    start = at + signs.length;
    at = start - 1;
  }
  return [...pieces, text.slice(start)];
}

function parseAtom(text: string): Rule {
  if (!text) return never;
  if (text === '*') return () => true;
  const isKey: Rule = (key) => (typeof key === 'number' ? toNumber(text) === key : text === key);
  const other = parsePattern(text) ?? parseComparison(text);
  return other ? (key, data) => isKey(key, data) || other(key, data) : isKey;
}

function parsePattern(text: string): Rule | null {
  const [, source] = /^\/(.+)\/$/.exec(text) ?? [];
  if (!source) return null;
  try {
    const pattern = new RegExp(source);
    return (key) => pattern.test(`${key}`);
  } catch {
    return null;
  }
}

type Operand = (data: unknown) => unknown;

function parseComparison(text: string): Rule | null {
  const [, left = '', sign = '', right = ''] = /^(.+?)(==|!=|>=|<=|>|<)(.+)$/.exec(text) ?? [];
  const one = parseOperand(left);
  const other = parseOperand(right);
  const compare = COMPARISONS[sign];
  if (!one || !other || !compare) return null;
  return (_, data) => Boolean(data) && compare(one(data), other(data));
}

/** An operand is a field of the data, a number or a text in quotes. */
function parseOperand(text: string): Operand | null {
  if (/^this(\.\w+)+$/.test(text)) {
    const fields = text.split('.').slice(1);
    return (data) => fields.reduce<unknown>((value, field) => Object(value)[field], data);
  }
  const [, , quoted] = /^(["'])(.*)\1$/.exec(text) ?? [];
  if (quoted !== undefined) return () => quoted;
  return /^[+-]?\d+(\.\d+)?$/.test(text) ? () => Number(text) : null;
}

const toNumber = (value: unknown) => (value === '' || value === null ? Number.NaN : Number(value));

function isEqual(one: unknown, other: unknown) {
  const areTexts = typeof one === 'string' && typeof other === 'string';
  return areTexts ? one === other : toNumber(one) === toNumber(other);
}

/** Returns a negative number, 0 or a positive number, or NaN if the two cannot be compared. */
function order(one: unknown, other: unknown) {
  if (typeof one === 'string' && typeof other === 'string') return compareTexts(one, other);
  return toNumber(one) - toNumber(other);
}

const COMPARISONS: Readonly<Record<string, (one: unknown, other: unknown) => boolean>> = {
  '==': isEqual,
  '!=': (one, other) => !isEqual(one, other),
  '>=': (one, other) => order(one, other) >= 0,
  '<=': (one, other) => order(one, other) <= 0,
  '>': (one, other) => order(one, other) > 0,
  '<': (one, other) => order(one, other) < 0,
};
