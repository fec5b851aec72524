/** Follows an expression of the game's code back to the texts that it may contain. */
import * as ts from 'typescript/ast';
import { type Checker, isStringLiteralType, isUnionType, SymbolFlags, type Type } from 'typescript/sync';

/** In a text, this replaces what a template inserts at run time. */
export const ANY_TEXT = '*';

interface Trace {
  readonly texts: string[];
  /** The search ends at these parameters, which accept any text. */
  readonly looseParameters: ts.ParameterDeclaration[];
}

/** Returns the texts of a type that allows only certain ones. */
export function literalsOf(type: Type): string[] {
  const members = isUnionType(type) ? type.getTypes() : [type];
  return members.flatMap((member) => (isStringLiteralType(member) ? member.value : []));
}

export function trace(checker: Checker, start: ts.Node): Trace {
  const found: Trace = { texts: [], looseParameters: [] };
  const pending = new Set([start]);
  for (const node of pending) {
    const texts = ownTexts(checker, node);
    found.texts.push(...texts);
    if (texts.length > 0) continue;
    if (ts.isParameterDeclaration(node) && node.type?.kind === ts.SyntaxKind.StringKeyword) {
      found.looseParameters.push(node);
    }
    for (const origin of originsOf(checker, node)) if (origin) pending.add(origin);
  }
  return found;
}

const isName = (node: ts.Node) => ts.isIdentifier(node) || ts.isPropertyAccessExpression(node);

function ownTexts(checker: Checker, node: ts.Node): string[] {
  if (ts.isStringLiteral(node) || ts.isNoSubstitutionTemplateLiteral(node) || ts.isNumericLiteral(node)) {
    return [node.text];
  }
  if (ts.isTemplateExpression(node)) {
    const pieces = [node.head.text, ...node.templateSpans.map(({ literal }) => literal.text)];
    return pieces.some(Boolean) ? [pieces.join(ANY_TEXT)] : [];
  }
  if (ts.isSpreadElement(node)) {
    const [index] = checker.getIndexInfosOfType(checker.getTypeAtLocation(node.expression));
    return index ? literalsOf(index.valueType) : [];
  }
  return isName(node) || ts.isElementAccessExpression(node) ? literalsOf(checker.getTypeAtLocation(node)) : [];
}

/** Returns the nodes from which a node gets its value. A list or a record stands for everything in it. */
function originsOf(checker: Checker, node: ts.Node): readonly (ts.Node | undefined)[] {
  if (isName(node)) return declarationsOf(checker, node);
  if (ts.isConditionalExpression(node)) return [node.whenTrue, node.whenFalse];
  if (ts.isBinaryExpression(node)) return operandsOf(node);
  if (ts.isTemplateExpression(node)) return node.templateSpans.map(({ expression }) => expression);
  if (ts.isArrayLiteralExpression(node)) return node.elements;
  if (ts.isObjectLiteralExpression(node)) return node.properties;
  if (ts.isPropertyAssignment(node) || ts.isPropertyDeclaration(node)) return [node.initializer];
  if (ts.isShorthandPropertyAssignment(node)) {
    return [checker.getShorthandAssignmentValueSymbol(node)?.valueDeclaration?.resolve()];
  }
  if (ts.isVariableDeclaration(node)) {
    const statement = node.parent.parent;
    return [ts.isForOfStatement(statement) ? statement.expression : node.initializer];
  }
  if (ts.isBindingElement(node)) return [originOfBinding(node)];
  if (ts.isCallExpression(node)) return originsOfCall(checker, node);
  const isWrapper =
    ts.isParenthesizedExpression(node) ||
    ts.isAsExpression(node) ||
    ts.isSatisfiesExpression(node) ||
    ts.isNonNullExpression(node) ||
    ts.isSpreadElement(node) ||
    ts.isElementAccessExpression(node);
  return isWrapper ? [node.expression] : [];
}

function declarationsOf(checker: Checker, name: ts.Node) {
  const symbol = checker.getSymbolAtLocation(name);
  const original = symbol && symbol.flags & SymbolFlags.Alias ? checker.getAliasedSymbol(symbol) : symbol;
  return original?.declarations.map((declaration) => declaration.resolve()) ?? [];
}

/** `names.map((name) => …)` makes a list, and a call such as `randomOne(SOUNDS)` chooses from one. */
function originsOfCall(checker: Checker, { expression, arguments: values }: ts.CallExpression) {
  const [first] = values;
  const isMapping = ts.isPropertyAccessExpression(expression) && expression.name.text === 'map';
  if (isMapping && first && ts.isArrowFunction(first)) return [first.body];
  return values.filter((value) => checker.isArrayLikeType(checker.getTypeAtLocation(value)));
}

function operandsOf({ left, operatorToken, right }: ts.BinaryExpression) {
  switch (operatorToken.kind) {
    case ts.SyntaxKind.QuestionQuestionToken:
    case ts.SyntaxKind.BarBarToken:
      return [left, right];
    case ts.SyntaxKind.AmpersandAmpersandToken:
      return [right];
    default:
      return [];
  }
}

/** In `const [one, two] = names`, each name may get any element. */
function originOfBinding(element: ts.BindingElement) {
  const pattern = element.parent;
  const list = ts.isVariableDeclaration(pattern.parent) ? pattern.parent.initializer : undefined;
  return ts.isArrayBindingPattern(pattern) ? list : undefined;
}
