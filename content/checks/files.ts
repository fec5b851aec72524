/** Every file that the code names by its path is there. */
import { lineAt, readSources } from '../../tools/sources';

/** Views are compared with their classes, see `nodes`. */
const VIEW = /^res\/(ui|prefab)\/\w+\.json$/;

export function checkFiles(hasFile: (path: string) => boolean): string[] {
  const code = readSources('src').filter(({ path }) => !/^src\/(tables|contracts)\/|\.test\.ts$/.test(path));
  return code.flatMap(({ path, text }) =>
    [...text.matchAll(/['"`](res\/[\w/.-]+\.\w+)['"`]/g)]
      .filter(([, file = '']) => !VIEW.test(file) && !hasFile(file))
      .map(({ 1: file, index }) => `${path}:${lineAt(text, index)}: there is no file ${file}`),
  );
}
