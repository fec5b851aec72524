import { Logger } from '../../core/Logger';
import type { NativeShell, ZipFile } from '../../platform';
import { readFileTable } from './fileTable';

const FOLDER = 'update/';
const TABLE = `${FOLDER}filetable.bin`;

/**
 * Puts the files of a patch in place of the packaged ones. The table that activates them is saved last, so an
 * interrupted patch leaves the game as it was.
 */
export function installPatch(shell: NativeShell, path: string): boolean {
  const zip = shell.openZip(path);
  if (!zip) {
    Logger.log('downloadBigFile set zip src error!');
    return false;
  }
  const isInstalled = install(shell, zip);
  zip.close();
  return isInstalled;
}

function install({ appCache }: NativeShell, zip: ZipFile): boolean {
  const bytes = zip.read(zip.entries.findIndex(({ name }) => name.includes(TABLE)));
  if (!bytes) {
    Logger.log('unZipPatchFile: 找不到update/filetable.bin');
    return false;
  }
  const table = readFileTable(bytes);
  if (!table) return false;
  for (const [index, { name, isFolder }] of zip.entries.entries()) {
    if (isFolder || name.startsWith(FOLDER)) continue;
    const file = zip.read(index);
    if (!file || !appCache.write(appCache.keyOf(`/${name}`), file)) {
      Logger.log('downloadBigFile: updateError:', name);
      return false;
    }
    Logger.log('downloadBigFile: updating:', name);
  }
  const isSaved = appCache.saveTable(table);
  Logger.log(isSaved ? '---> 更新dccbin完成.' : '---> 更新dccbin失败.');
  return isSaved;
}
