/** The entry of the page. */

// First: the real classes take the places of those that stand in for them.
import './standIns';
import { ResLoader } from '../core/load/ResLoader';
import { debugTools, host, loader, Scene, startPlatform, Text, unzip } from '../platform';
import { registerClasses } from './classes';
import { registerPools } from './main/pools';

/** Skeletons and animations may be packed; the fourth byte tells that nothing but the content is. */
const PACKED = [31, 139, 8, 0];
loader.unpack = (url, bytes) => {
  const isPacked = /\.(sk|lani)$/.test(url) && PACKED.every((byte, index) => bytes[index] === byte);
  return isPacked ? unzip(bytes) : bytes;
};

registerClasses();
registerPools();
startPlatform(576, 1024, async () => {
  if (import.meta.env.MODE !== 'production') (await import('./playtest')).addPlaytest();
});
if (host.query('debug') === 'true') {
  debugTools.showPanel(true);
  debugTools.alertErrors(true);
}

Text.defaultFont = 'GameText';
loader.loadVersions('version.json', () => {
  loader.load('res/font/GameText.woff2', 'ttf');
  loader.loadAtlasTable('fileconfig.json', openStartScene);
});

/** All of its pictures come with it. */
function openStartScene() {
  const scene = new ResLoader('MainScene');
  scene.addPrefab2D('MainScene.json');
  scene.setLoadingCallback(() =>
    Scene.open('MainScene.scene', (opened) => {
      if (!opened) host.showStartFailure();
    }),
  );
  scene.loadAll();
}
