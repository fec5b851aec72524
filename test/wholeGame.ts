/**
 * The whole game as one function, for playthroughs: each call is another start of the page, and takes a third of the
 * time that its two thousand modules would need. The script is a separate file, because Vitest would take ten seconds
 * to translate it while all tests wait.
 */
import { resolve } from 'node:path';
import { build, type Plugin, type Rolldown } from 'vite';
import { writeWhole } from '../content/pipeline/writeWhole.ts';

const NAME = 'virtual:game';
const SCRIPT = resolve('.cache/game.js');

/** The names of classes are shortened, so that code which relies on one fails here as it does on the published page. */
const SHORT_CLASS_NAMES = {
  mangle: { keepNames: { function: true, class: false } },
  compress: false,
  codegen: { removeWhitespace: false },
};

/** Tests change the settings of the build while they run, so these remain variables. */
const openSettings: Plugin = {
  name: 'open-settings',
  enforce: 'pre',
  transform: {
    filter: { code: 'import.meta.env' },
    handler: (code) => ({ code: code.replaceAll('import.meta.env', 'settingsOfBuild'), map: null }),
  },
};

/** Rewrites the names of an import or export as those of an object. */
const asObject = (names: string, pair: string) => names.replace(/(\S+) as ([^\s,]+)/g, pair);

/** Turns a module into a function. Its lines keep their numbers, so that errors show the right places. */
function asFunction(code: string): string {
  const body = code
    .replace(/^import \* as (\S+) from (".+");$/gm, 'const $1 = await load($2);')
    .replace(/^import \{(.+)\} from (".+");$/gm, (_, names, library) => {
      return `const {${asObject(names, '$1: $2')}} = await load(${library});`;
    })
    .replace(/^import (\S+) from (".+");$/gm, 'const { default: $1 } = await load($2);')
    .replace(/^import (".+");$/gm, 'await load($1);')
    .replace(/^export \{(.+)\};$/m, (_, names) => `return {${asObject(names, '$2: $1')}};`);
  return `(async (load, settingsOfBuild) => { ${body}\n});\n//# sourceMappingURL=game.js.map\n`;
}

async function bundleGame() {
  const { output } = (await build({
    configFile: false,
    logLevel: 'warn',
    mode: 'test',
    publicDir: false,
    plugins: [openSettings],
    ssr: { external: true },
    build: {
      ssr: 'test/playthrough/inside.ts',
      write: false,
      minify: 'oxc',
      sourcemap: 'hidden',
      target: 'es2022',
      rolldownOptions: { output: { codeSplitting: false, minify: SHORT_CLASS_NAMES } },
    },
  })) as Rolldown.RolldownOutput;
  const { code, map } = output[0];
  const sources = map!.sources.map((path) => resolve('dist', path!));
  writeWhole(`${SCRIPT}.map`, JSON.stringify({ ...map!, sources, sourcesContent: undefined }));
  writeWhole(SCRIPT, asFunction(code));
  return `export default ${JSON.stringify(SCRIPT)};`;
}

let bundle: ReturnType<typeof bundleGame> | undefined;

export const wholeGame: Plugin = {
  name: 'whole-game',
  resolveId: (id) => (id === NAME ? id : null),
  load(id) {
    if (id !== NAME) return null;
    bundle ??= bundleGame();
    return bundle;
  },
};
