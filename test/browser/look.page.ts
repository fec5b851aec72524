import { Camera, loader, ParticleSystem, type Prefab3D, Scene3D, type Sprite3D, Sprite, stage, startPlatform, Vector3 } from '../../src/platform';

const query = new URLSearchParams(location.hash.slice(1));
const systems = (node: Sprite3D): ParticleSystem[] => [
  ...[node.getComponent(ParticleSystem)!].filter(Boolean),
  ...node.children.flatMap(systems),
];
export default () =>
  new Promise((done) =>
    startPlatform(900, 1200, () => {
      loader.basePath = '/';
      loader.loadAtlasTable('fileconfig.json', () => {
        const w = (globalThis as unknown as { wanted: { ids: string[]; times: number[]; cell: number; bg?: string; fov?: number } }).wanted;
        const urls = w.ids.map((id) => `res/effect/${id}.lh`);
        loader.loadAll(urls, () => {
          const { cell } = w;
          const scene = new Scene3D();
          w.ids.forEach((_, row) => {
            w.times.forEach((_t, col) => {
              const box = stage.addChild(new Sprite());
              const bg = (row + col) % 2 ? '#6a4ab8' : '#fbe9f6';
              box.graphics.drawRect(col * cell, row * cell, cell, cell, bg);
              box.graphics.drawRect(col * cell + cell / 2 - 2, row * cell + cell / 2 - 2, 4, 4, '#ff0000');
            });
          });
          stage.addChild(scene);
          const camera = scene.root.addChild(new Camera(0, 0.1, 100));
          camera.orthographic = true;
          camera.orthographicVerticalSize = 1200 / 102.4;
          camera.transform.localPositionZ = 10;
          w.ids.forEach((id, row) => {
            w.times.forEach((time, col) => {
              const node = (loader.getRes(`res/effect/${id}.lh`) as Prefab3D).create();
              scene.root.addChild(node);
              node.transform.localPosition = new Vector3(((col + 0.5) * cell - 450) / 102.4, (600 - (row + 0.5) * cell) / 102.4, 0);
              for (const s of systems(node)) {
                s.simulate(time, true);
                s.advance = () => {};
              }
            });
          });
          stage.draw();
          done(urls.length);
        });
      });
    }),
  );
void query;
