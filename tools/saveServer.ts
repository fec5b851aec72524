/**
 * The save server: writes what developers save in the game's editors. The files are replaced in `public`, where the
 * game finds them at its next start, and the changes are kept in `content/saves` for all later builds.
 */
import { readdirSync, realpathSync } from 'node:fs';
import { join } from 'node:path';
import { type VerifyClientCallbackSync, WebSocketServer } from 'ws';
import { FOR_READING, housesWithEvents, Saves } from '../content/pipeline/saves';
import { writeWhole } from '../content/pipeline/writeWhole';
import type { FileToKeep, SaveRequest } from '../src/debug/editors/link/GameRemoteRouter';
import { fromUtf8, unzip } from '../src/platform/codecs';

const PORT = 8082;
/** Matches what the editors save. No such path leads out of the folder. */
const SETTINGS_FILE = /^res\/cfg\/(\w[\w.-]*)$/;
/** The length of the body comes before it. */
const HEADER = /^\{"dataLength":(\d+)\}/;

/**
 * Only the page at this port of this machine may write: any page that the developer visits could reach the server, and
 * so could the game of another copy of the project.
 */
const onlyFrom =
  (pagePort: number): VerifyClientCallbackSync =>
  ({ origin }) => {
    const isOwn = ['localhost', '127.0.0.1', '[::1]'].some(
      (host) => origin === new URL(`http://${host}:${pagePort}`).origin,
    );
    if (!isOwn) console.error(`Save server: refused a page of "${origin}"`);
    return isOwn;
  };

/** Listens on this machine only. Tests use another port, and another `home` than the project's folder. */
export function startSaveServer(pagePort: number, port = PORT, home = '.'): Promise<WebSocketServer> {
  const server = new WebSocketServer({ host: '127.0.0.1', port, verifyClient: onlyFrom(pagePort) });
  server.on('connection', (socket) => {
    socket.on('message', (message) => {
      try {
        answer(readFrame(`${message}`), home);
      } catch (error) {
        console.error(`Save server: ${error instanceof Error ? error.message : error}`);
      }
    });
  });
  return new Promise((started, failed) => {
    server.once('listening', () => started(server));
    server.once('error', failed);
  });
}

function readFrame(text: string): SaveRequest {
  const [header = '', length] = text.match(HEADER) ?? [];
  const body = text.slice(header.length);
  if (body.length !== Number(length)) throw new Error('refused a message of another form');
  return JSON.parse(body);
}

function answer({ route, data }: SaveRequest, home: string) {
  const folder = settingsFolder(home);
  if (route === 'keepInFile') keepInFile(data, folder, new Saves(home));
  else if (route === 'updateAllRoleHouseNames') {
    writeWhole(join(folder, 'allRoleHouseNames.json'), JSON.stringify(housesWithEvents(readdirSync(folder))));
  } else throw new Error(`refused the unknown request "${route}"`);
}

/** Nothing is written through a link that leads out of the project. */
function settingsFolder(home: string): string {
  const folder = join(realpathSync(home), 'public/res/cfg');
  if (realpathSync(folder) !== folder) throw new Error(`refused to write to ${folder}, which is a link`);
  return folder;
}

function keepInFile({ filePath, data, bBase64, bText }: FileToKeep, folder: string, saves: Saves) {
  const name = `${filePath}`.match(SETTINGS_FILE)?.[1];
  if (!name) throw new Error(`refused to write to "${filePath}"`);
  const bytes = bBase64 ? Buffer.from(`${data}`, 'base64') : Buffer.from(bText ? `${data}` : JSON.stringify(data));
  // This comes first, because it fails if the content is broken.
  if (!FOR_READING.includes(name)) saves.keep(name, JSON.parse(fromUtf8(unzip(bytes) ?? bytes)));
  writeWhole(join(folder, name), bytes);
  console.log(`Saved ${filePath}`);
}
