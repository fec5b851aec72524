/** Prints nested values on the console, for developers. */
import { Logger } from '../Logger';
import { deepCopy } from './lists';

/** Writes a value with one line for each entry, and indents the nested ones. */
export function _dump(value: unknown, depth = 0): string {
  if (typeof value !== 'object' || value === null) return `===>${value}<===(${typeof value})`;
  const indent = '    '.repeat(depth + 1);
  const lines = Object.entries(value).map(([key, item]) => {
    const name = Array.isArray(value) ? key : `'${key}'`;
    if (item === null) return `${indent}${name} ...`;
    if (typeof item === 'object') return `${indent}${name} ...\n${_dump(item, depth + 1)}`;
    return `${indent}${name} => ${typeof item === 'number' ? item : `"${item}"`}`;
  });
  return lines.join('\n');
}

export function dump(value: unknown, title = '') {
  Logger.log(`dump-begin ${title}\n${_dump(value)}\ndump-end`);
}

/** @public For developers who want to know the caller. */
export function printTrace() {
  if (Logger.isDebugLevel) Logger.log(new Error('trace').stack);
}

/** Prints what `deepCopy` makes of four kinds of values. @public For developers who want to know what a copy loses. */
export function testDeepCopy() {
  for (const sample of [1, 'text', [1, [2, 3]], { name: 'Mei', parts: [{ id: 1 }] }]) {
    dump(deepCopy(sample), 'deepCopy');
  }
}
