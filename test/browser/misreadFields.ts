import { type ESTree, parseSync, Visitor } from 'vite';

/**
 * Finds fields of classes that Safari 15 cannot set. If their value contains an expression in brackets, it loses the
 * names before it: with `middle = round((left + right) / 2)`, it does not find "round". Functions have no such fault.
 */
export function findMisreadFields(code: string): string[] {
  const misread = new Set<ESTree.PropertyDefinition>();
  /** The field whose value is being read; null in a function. */
  const places: (ESTree.PropertyDefinition | null)[] = [];
  const enter = () => {
    places.push(null);
  };
  const leave = () => {
    places.pop();
  };
  const visitor = new Visitor({
    ArrowFunctionExpression: enter,
    'ArrowFunctionExpression:exit': leave,
    FunctionExpression: enter,
    'FunctionExpression:exit': leave,
    PropertyDefinition(field) {
      places.push(field);
    },
    'PropertyDefinition:exit': leave,
    ParenthesizedExpression({ start }) {
      const field = places.at(-1);
      if (field?.value && start > field.value.start) misread.add(field);
    },
  });
  visitor.visit(parseSync('script.js', code).program);
  return [...misread].map(({ start, end }) => code.slice(start, end));
}
