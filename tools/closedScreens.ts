/** A screen that nothing opens must say so above its class, so that no screen becomes unreachable by accident. */
import { isTest, lineAt, type Source } from './sources';

const NO_DOOR = 'No way leads here';

const SCREEN = /((?:\/\*\*(?:(?!\*\/).)*\*\/\n)?)export class ((?:Panel|Pane)\w+) extends/s;
/** Where a name of a screen does not open it: comments, imports and types. */
const IDLE = /\/\*.*?\*\/|\/\/[^\n]*|^import [^;]*;|(?:PanelContexts\[|ContextOf<)'\w+'/gms;
/** Tests, samples and the developers' tools open everything. */
const OPENS_ALL = /^src\/(?:debug|start\/(?:samples|playtest|Shortcuts)|contracts\/panels|ui\/base\/requireModule)/;

/**
 * Returns one line for each screen whose comment is wrong about this. Ways from screens that nothing opens do not
 * count.
 */
export function checkDoors(sources: readonly Source[], tables: readonly Source[]): string[] {
  const screens = sources.flatMap(({ path, text }) => {
    const [found, comment = '', name = ''] = SCREEN.exec(text) ?? [];
    if (!found || !path.endsWith(`/${name}.ts`) || OPENS_ALL.test(path)) return [];
    return [{ name, path, line: lineAt(text, text.indexOf(`class ${name}`)), saysClosed: comment.includes(NO_DOOR) }];
  });
  const screenOf = new Map(screens.map((screen) => [screen.path, screen]));
  const opened = [...sources, ...tables]
    .filter(({ path }) => !isTest(path) && !OPENS_ALL.test(path))
    .map(({ path, text }) => ({
      from: screenOf.get(path),
      names: new Set(text.replace(IDLE, '').match(/\bPane\w+/g)),
    }));

  let open = new Set<string>();
  for (let before = -1; before < open.size; ) {
    before = open.size;
    const ways = opened.filter(({ from }) => !from || open.has(from.name));
    open = new Set(
      screens
        .filter((screen) => ways.some(({ from, names }) => from !== screen && names.has(screen.name)))
        .map(({ name }) => name),
    );
  }
  return screens.flatMap(({ name, path, line, saysClosed }) => {
    if (open.has(name) !== saysClosed) return [];
    return `${path}:${line}: ${saysClosed ? `a way leads to ${name}` : `nothing opens ${name}; it may have become unreachable`}`;
  });
}
