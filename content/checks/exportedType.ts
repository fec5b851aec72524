import { resolve } from 'node:path';
import type { Checker, Type } from 'typescript/sync';

/** The type that a file of the project exports by this name. */
export function exportedType(checker: Checker, file: string, name: string): Type {
  const names = checker.getSymbolOfSourceFile(resolve(file))?.getExports();
  const found = [...(names?.values() ?? [])].find((symbol) => symbol.name === name);
  if (!found) throw new Error(`${file} exports no ${name}`);
  return checker.getDeclaredTypeOfSymbol(found);
}
