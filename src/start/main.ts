/** The entry of the page. */
import { ResLoader } from '../core/load/ResLoader';
import { debugTools, host, loader, Scene, stage, startPlatform, Text, unzip } from '../platform';
import { isButton } from '../ui/helper/taps';
import { registerClasses } from './classes';
import { registerPools } from './main/pools';
import { restartAfterUpdate } from './main/restartAfterUpdate';

/** Skeletons and animations may be compressed. These are the first bytes of a gzip file without extra fields. */
const PACKED = [31, 139, 8, 0];
loader.unpack = (url, bytes) => {
  const isPacked = /\.(sk|lani)$/.test(url) && PACKED.every((byte, index) => bytes[index] === byte);
  return isPacked ? unzip(bytes) : bytes;
};

/** What the start scene waits for: the stage, and its own files. */
let missing = 2;

registerClasses();
registerPools();
startPlatform(576, 1024, openStartScene);
stage.watch();
stage.isButton = isButton;
// The published page contains neither of these. Tests also use the developers' tools.
if (import.meta.env.VITE_H5_TEST || import.meta.env.MODE === 'test') await import('./debugTools');
if (import.meta.env.MODE !== 'production') (await import('./playtest')).addPlaytest();

if (host.query('debug') === 'true') {
  debugTools.showPanel();
  debugTools.alertErrors();
}

Text.defaultFont = 'GameText';
restartAfterUpdate();
loader.loadVersions(host.fileList, () => {
  loader.load('res/font/GameText.woff2', 'ttf');
  loader.loadAtlasTable('fileconfig.json', loadStartScene);
});

function loadStartScene() {
  // The scene will ask where the other files are.
  loader.load('url_path.json', 'json');
  const scene = new ResLoader('MainScene');
  scene.addPrefab2D('MainScene.json');
  scene.setLoadingCallback(openStartScene);
  scene.loadAll();
}
/** Opens the start scene on the second call: when the stage is ready and all pictures of the scene have loaded. */
function openStartScene() {
  missing -= 1;
  if (missing > 0) return;
  Scene.open('MainScene.scene', (opened) => {
    if (!opened) host.showStartFailure();
  });
}
