/**
 * Finds the sounds, models, effects, clips, 2D figures and files that code uses. The compiler says where an id is
 * expected, as in `playSound(id: SoundId)`, so no list of functions is needed.
 */
import { resolve } from 'node:path';
import * as ts from 'typescript/ast';
import { type Checker, isIntersectionType, isSubstitutionType, isUnionType, type Type } from 'typescript/sync';
import { askCompiler } from '../../tools/askCompiler';
import { lineAt } from '../../tools/sources';
import { ANY_TEXT, literalsOf, trace } from './values';

export type Kind = 'sound' | 'model' | 'effect' | 'clip' | '2D figure' | 'story scene' | 'file';

export interface Use {
  readonly kind: Kind;
  /** The id or the path, which may contain `ANY_TEXT`. Null if a parameter of the type `string` hides it. */
  readonly id: string | null;
  /** The file and the line. */
  readonly place: string;
}

/** The kinds, by what their ids link to; see `Link` in src/tables/types.ts. */
const LINKED_KINDS: Readonly<Record<string, Kind>> = {
  'file:sound': 'sound',
  'file:cinema': 'story scene',
  model_db: 'model',
  effect_db: 'effect',
  animation_db: 'clip',
  spine_db: '2D figure',
};
/** These constants list ids for code that may not exist yet. An id counts as used if code reads it there. */
const LISTED_KINDS: Readonly<Record<string, Kind>> = {
  MODEL_DB_ID: 'model',
  EFFECT_DB_ID: 'effect',
  ANIMATION_DB_ID: 'clip',
  MODEL_ANIM: 'clip',
  SPINE_DB_ID: '2D figure',
};
const FILE_PATH = /^res\/\S+\.\w+$/;

/** `files` must belong to the project that `configFile` describes. */
export function findUses(configFile: string, files: readonly string[]): Use[] {
  return askCompiler({ openProjects: [resolve(configFile)] }, ({ checker, program }, compiler) => {
    // The compiler answers many questions at once much faster.
    const found = compiler.batch(...files.map((file) => program.getSourceFile.gen(resolve(file))));
    const sources = files.map((file, i) => {
      const source = found[i];
      if (!source) throw new Error(`${file} is not part of ${configFile}`);
      return { file, source };
    });
    const mentions = countWords(sources.map(({ source }) => source.text));
    const nodes = sources.flatMap(({ file, source }) =>
      source.statements
        .filter((statement) => !isAheadOfItsUsers(statement, mentions))
        .flatMap(withAllBelow)
        .map((node) => ({ node, placeOf: () => `${file}:${lineAt(source.text, node.getStart())}` })),
    );
    const values = nodes.map(({ node }) => node).filter(isHandedOver);
    const types = compiler.batch(
      ...values.map((value) => {
        const { parent } = value;
        // The compiler takes a spread list apart, and then does not know it any more.
        return ts.isSpreadElement(value) && ts.isCallExpression(parent)
          ? checker.getContextualTypeForArgumentAtIndex.gen(parent, parent.arguments.indexOf(value))
          : checker.getContextualType.gen(value);
      }),
    );
    const finder = new UseFinder(checker, new Map(values.map((value, i) => [value, types[i]])));
    return nodes.flatMap(({ node, placeOf }) => finder.usesIn(node).map((use) => ({ ...use, place: placeOf() })));
  });
}

function countWords(texts: readonly string[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const text of texts) {
    for (const [word] of text.matchAll(/\w+/g)) counts.set(word, (counts.get(word) ?? 0) + 1);
  }
  return counts;
}

/** An exported constant or function that no other line mentions is waiting for its feature, and so is its content. */
function isAheadOfItsUsers(statement: ts.Node, mentions: ReadonlyMap<string, number>): boolean {
  const name = /^export (?:const|function) (\w+)/.exec(statement.getText())?.[1];
  return name !== undefined && mentions.get(name) === 1;
}

/** Types and imports contain no values. */
function withAllBelow(node: ts.Node): ts.Node[] {
  if (ts.isImportDeclaration(node) || ts.isTypeNode(node)) return [];
  const nodes = [node];
  node.forEachChild((child) => {
    nodes.push(...withAllBelow(child));
  });
  return nodes;
}

class UseFinder {
  private readonly kindsOfTypes = new Map<Type['id'], Kind | undefined>();

  /** `wanted` returns which type is expected where a value is passed. */
  constructor(
    private readonly checker: Checker,
    private readonly wanted: ReadonlyMap<ts.Node, Type | undefined>,
  ) {}

  usesIn(node: ts.Node): Omit<Use, 'place'>[] {
    return [...this.pathsIn(node), ...this.listedIn(node), ...this.handedOverIn(node)].filter(({ id }) => id !== '');
  }

  private pathsIn(node: ts.Node): Omit<Use, 'place'>[] {
    const isText =
      ts.isStringLiteral(node) || ts.isNoSubstitutionTemplateLiteral(node) || ts.isTemplateExpression(node);
    if (!isText || !node.getText().startsWith('res/', 1)) return [];
    const paths = trace(this.checker, node).texts.filter((text) => FILE_PATH.test(text));
    // A path of which only the ending is fixed, such as that of a sound, says nothing.
    return paths.filter((path) => !path.includes(`/${ANY_TEXT}.`)).map((id) => ({ kind: 'file', id }));
  }

  private listedIn(node: ts.Node): Omit<Use, 'place'>[] {
    const isFixedKey = ts.isElementAccessExpression(node) && ts.isStringLiteral(node.argumentExpression);
    if (!isFixedKey && !ts.isPropertyAccessExpression(node)) return [];
    const list = ts.isPropertyAccessExpression(node.expression) ? node.expression.name : node.expression;
    const kind = ts.isIdentifier(list) && Object.hasOwn(LISTED_KINDS, list.text) && LISTED_KINDS[list.text];
    return kind ? literalsOf(this.checker.getTypeAtLocation(node)).map((id) => ({ kind, id })) : [];
  }

  private handedOverIn(node: ts.Node): Omit<Use, 'place'>[] {
    const wanted = this.wanted.get(node);
    const kind = wanted && this.kindOf(wanted);
    if (!kind) return [];
    const { texts, looseParameters } = trace(
      this.checker,
      ts.isShorthandPropertyAssignment(node.parent) ? node.parent : node,
    );
    return [...texts, ...looseParameters.map(() => null)].map((id) => ({ kind, id }));
  }

  private kindOf(type: Type): Kind | undefined {
    if (!this.kindsOfTypes.has(type.id)) {
      // A type may contain itself, so it counts as known while it is being examined.
      this.kindsOfTypes.set(type.id, undefined);
      this.kindsOfTypes.set(type.id, this.findKind(type));
    }
    return this.kindsOfTypes.get(type.id);
  }
  /** A list of ids has the kind of its ids. */
  private findKind(type: Type): Kind | undefined {
    const { checker } = this;
    // This is how the compiler stores `NoInfer<Key>`, which pools use.
    if (isSubstitutionType(type)) return this.kindOf(type.getBaseType());
    const link = isIntersectionType(type) && checker.getTypeOfPropertyOfType(type, '_to');
    if (link) return LINKED_KINDS[literalsOf(link)[0] ?? ''];
    if (isUnionType(type)) {
      const kinds = type.getTypes().map((member) => this.kindOf(member));
      return kinds.find(Boolean);
    }
    const [index] = checker.isArrayType(type) ? checker.getIndexInfosOfType(type) : [];
    return index && this.kindOf(index.valueType);
  }
}

/**
 * Whether a node is a value that is passed to a place where a type is expected: a call, a field, a list or a result.
 */
function isHandedOver(node: ts.Node): node is ts.Expression {
  if (!ts.isExpression(node)) return false;
  // The content of these is passed piece by piece.
  if (ts.isObjectLiteralExpression(node) || ts.isArrayLiteralExpression(node) || ts.isArrowFunction(node)) return false;
  const { parent } = node;
  if (ts.isCallExpression(parent) || ts.isNewExpression(parent)) return parent.expression !== node;
  if (ts.isPropertyAssignment(parent) || ts.isPropertyDeclaration(parent)) return parent.initializer === node;
  if (ts.isVariableDeclaration(parent) || ts.isParameterDeclaration(parent)) {
    return parent.initializer === node && parent.type !== undefined;
  }
  if (ts.isBinaryExpression(parent)) {
    return parent.operatorToken.kind === ts.SyntaxKind.EqualsToken && parent.right === node;
  }
  if (ts.isArrowFunction(parent)) return parent.body === node;
  return (
    ts.isShorthandPropertyAssignment(parent) || ts.isArrayLiteralExpression(parent) || ts.isReturnStatement(parent)
  );
}
