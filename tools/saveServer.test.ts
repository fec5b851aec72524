import { spawnSync } from 'node:child_process';
import {
  copyFileSync,
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  realpathSync,
  statSync,
  symlinkSync,
} from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { afterAll, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { partly } from '../src/core/partly';
import { registry } from '../src/core/registry';
import { GameRemoteRouter } from '../src/debug/editors/link/GameRemoteRouter';
import { fromUtf8, unzip } from '../src/platform/codecs';
import { mgrMaterial } from '../src/render/materials/mgrMaterial';
import { startSaveServer } from './saveServer';

/** The server uses a real clock, and the machine may be busy. */
const PATIENTLY = { timeout: 60_000 };

/** A separate project, made of links to the real one and built in the same way, with nothing saved in it. */
function copyProject(): string {
  const home = realpathSync(mkdtempSync(join(tmpdir(), 'saves-')));
  // On Windows only an administrator may make other links than junctions, which lead to folders.
  const link = (path: string) => {
    if (statSync(path).isDirectory()) symlinkSync(resolve(path), join(home, path), 'junction');
    else copyFileSync(path, join(home, path));
  };
  mkdirSync(join(home, 'content'));
  mkdirSync(join(home, 'public/res/cfg'), { recursive: true });
  for (const path of ['node_modules', 'src', 'tools', 'package.json', 'tsconfig.json']) link(path);
  cpSync('.cache/made', join(home, '.cache/made'), { recursive: true });
  for (const name of readdirSync('content')) if (name !== 'saves') link(`content/${name}`);
  return home;
}
const home = copyProject();
const server = await startSaveServer(5173, 0, home);
const { port } = server.address() as AddressInfo;
afterAll(() => server.close());

/** Connects the game to this server, as if from a page with that address. */
function openPageAt(origin: string) {
  vi.stubGlobal(
    'WebSocket',
    class extends WebSocket {
      constructor(address: string) {
        super(address.replace('8082', `${port}`), { origin });
      }
    },
  );
}
async function link() {
  GameRemoteRouter.create();
  await vi.waitFor(() => expect(GameRemoteRouter.instance).not.toBeNull(), PATIENTLY);
  return GameRemoteRouter.instance!;
}
const read = (name: string) => {
  const bytes = readFileSync(join(home, 'public/res/cfg', name));
  return JSON.parse(fromUtf8(unzip(bytes) ?? bytes));
};

test('what an editor saves is there at the next start, and after the next build', async () => {
  Object.assign(mgrMaterial, JSON.parse(readFileSync('.cache/made/3dConfig.txt.json', 'utf8')));
  mgrMaterial.getMaterial('body', 'ty_shenti', 0).shadowRange = 0.12;
  mgrMaterial.getMaterial('body', 'only looked at', 0);
  mgrMaterial.getDynamicBone('body', 'a/b').df = 0.7;
  mgrMaterial.editorConfig.camera.body = [0, 0.5, -3, 20];

  openPageAt('http://localhost:5173');
  const sendMsgToServer = vi.spyOn(await link(), 'sendMsgToServer');
  registry.mgrAlert = partly({ alertText() {} });
  mgrMaterial.saveToLocal();
  expect(sendMsgToServer).toHaveBeenCalledTimes(3);
  await vi.waitFor(() => expect(read('editorConfig.json').camera).toEqual({ body: [0, 0.5, -3, 20] }), PATIENTLY);
  const saved = read('3dConfig.txt');
  expect(saved.materialInfos.body.ty_shenti[0].shadowRange).toBe(0.12);

  const { status } = spawnSync(process.execPath, ['--import', 'tsx', 'content/builders/tables.ts'], { cwd: home });
  expect(status).toBe(0);
  expect(read('3dConfig.txt')).toEqual(saved);
  expect(read('editorConfig.json').camera).toEqual({ body: [0, 0.5, -3, 20] });
  // Only the changes are stored, so that everything else follows its sources.
  const changes = JSON.parse(readFileSync(join(home, 'content/saves/3dConfig.txt.json'), 'utf8'));
  expect(changes.materialInfos).toEqual({ body: { ty_shenti: { 0: { shadowRange: 0.12 } } } });
});

test('a house gets its first events', async () => {
  openPageAt('http://127.0.0.1:5173');
  const router = await link();
  const data = { houseEvents: {}, global: { vars: {}, switchs: {} } };
  router.sendMsgToServer({ route: 'keepInFile', data: { filePath: 'res/cfg/houseEvent_Stage_12.txt', data } });
  router.sendMsgToServer({ route: 'updateAllRoleHouseNames', data: {} });
  await vi.waitFor(() => expect(read('allRoleHouseNames.json')).toContain('Stage_12'), PATIENTLY);
});

test('the server writes nothing outside the settings, and nothing for other pages', async () => {
  const refusals = vi.spyOn(console, 'error').mockImplementation(() => {});
  openPageAt('http://localhost:5173');
  const router = await link();
  const paths = ['../x.txt', 'res/cfg/../../x.txt', `${home}/x.txt`, 'res/cfg/..\\x.txt', 'index.html'];
  for (const filePath of paths) router.sendMsgToServer({ route: 'keepInFile', data: { filePath, data: {} } });
  await vi.waitFor(() => expect(refusals).toHaveBeenCalledTimes(paths.length), PATIENTLY);
  expect(existsSync(join(home, 'x.txt')) || existsSync(join(home, 'public/index.html'))).toBe(false);

  for (const client of server.clients) client.close();
  await vi.waitFor(() => expect(GameRemoteRouter.instance).toBeNull(), PATIENTLY);
  // The second one is the game of another copy of the project.
  for (const origin of ['http://example.com', 'http://localhost:5174']) {
    openPageAt(origin);
    await vi.waitFor(() => {
      GameRemoteRouter.create();
      expect(refusals).toHaveBeenLastCalledWith(expect.stringContaining(origin));
    }, PATIENTLY);
    expect(GameRemoteRouter.instance).toBeNull();
  }
});
