/** The picture after the graphics context was lost and restored. */
import {
  Camera,
  Label,
  LitMaterial,
  loader,
  MeshSprite3D,
  PrimitiveMesh,
  RenderTexture,
  Scene3D,
  Sprite,
  stage,
  UnlitMaterial,
  Vector3,
} from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { countCalls, drawn, isLike, show, startWithPictures, takePicture } from './canvas';
import { called, wait } from './time';

const POINTS = [
  [50, 50],
  [288, 512],
  [288, 700],
  [10, 900],
  [100, 300],
  // In a text.
  [420, 640],
  // In drawings, flat and in the scene.
  [232, 50],
  [440, 512],
  // In pictures from files, flat and in the scene.
  [100, 130],
  [130, 160],
  [111, 490],
  [130, 530],
  // In a node that is drawn only once.
  [350, 50],
] as const;

/** Half transparent pictures: one for 2D only, one for materials. */
const FLAT = 'res/ui/kit/rays.png';
const IN_SCENE = 'res/texture/mirror.png';

/** Gathers the bitmaps that are decoded from now on. Closed ones have no width. */
function watchBitmaps(): readonly ImageBitmap[] {
  const bitmaps: ImageBitmap[] = [];
  const decode = globalThis.createImageBitmap as (...values: unknown[]) => Promise<ImageBitmap>;
  Object.assign(globalThis, {
    async createImageBitmap(...values: unknown[]) {
      const bitmap = await decode(...values);
      bitmaps.push(bitmap);
      return bitmap;
    },
  });
  return bitmaps;
}

const orange = () =>
  drawn(64, (pen) => {
    pen.fillStyle = '#ff8000';
    pen.fillRect(0, 0, 64, 64);
  });

const LONG_BEFORE = 1500;
const PAGE_COLOR = '#fbe3ec';

/** Drawn in the same way as makeup and painted garments. Canvases of a single colour are kept in another way. */
function paint(color: string, corner = color): RenderTexture {
  const target = new RenderTexture(64, 64);
  const brush = new Sprite();
  brush.graphics.drawRect(0, 0, 64, 64, color);
  brush.graphics.drawRect(0, 0, 8, 8, corner);
  target.drawNode(brush, 0, 0);
  return target;
}

function build() {
  stage.graphics.drawRect(0, 0, 576, 1024, '#336699');
  const picture = show(stage, orange());
  const words = { text: '■', fontSize: 80, color: '#ffffff', x: 380, y: 590 };
  stage.addChild(Object.assign(new Label(), words));
  const scene = stage.addChild(new Scene3D());
  const camera = scene.root.addChild(new Camera());
  camera.transform.localPositionZ = 5;
  const painted = show(stage, paint('#ff00ff'));
  painted.pos(200, 20);
  const still = stage.addChild(new Sprite());
  still.graphics.drawRect(320, 20, 64, 64, '#ffff00');
  still.isStill = true;
  const flat = show(stage, loader.getRes(FLAT, 'image')!);
  Object.assign(flat, { y: 100, scaleX: 0.3, scaleY: 0.3 });
  for (const [x, y, texture, material] of [
    [0, 0, picture.texture, new UnlitMaterial()],
    [0, -1, picture.texture, new LitMaterial()],
    [1, 0, paint('#ff00ff', '#000000'), new UnlitMaterial()],
    [-1, 0, loader.getRes(IN_SCENE, 'texture2D'), new UnlitMaterial()],
  ] as const) {
    material.albedoTexture = texture;
    const node = scene.root.addChild(new MeshSprite3D(PrimitiveMesh.createQuad(1, 1)));
    node.transform.localPosition = new Vector3(x, y, 0);
    node.renderer.sharedMaterial = material;
  }
  return scene;
}

/** How often a frame may switch to another texture unit: more than it needs for what it shows. */
const MOST_TURNS = 20;

export default async () => {
  document.body.style.background = PAGE_COLOR;
  await startWithPictures();
  const bitmaps = watchBitmaps();
  await called((done) => loader.loadAll([FLAT, { url: IN_SCENE, type: 'texture2D' }], done));
  const scene = build();
  const look = () => {
    const colorAt = takePicture();
    return POINTS.map(([x, y]) => colorAt(x, y));
  };
  const before = look();
  const context = gl.pixi!.gl;
  const loss = context.getExtension('WEBGL_lose_context')!;
  const restored = new Promise<void>((done, fail) => {
    gl.onRestored(done);
    setTimeout(() => fail(new Error('The context has not come back')), LONG_BEFORE + 5000);
  });
  await wait(LONG_BEFORE);
  const decoded = bitmaps.filter(({ width }) => width > 0).length;
  loss.loseContext();
  await wait(100);
  // Changes made while the context is lost do no harm and are visible afterwards.
  stage.draw();
  scene.root.addChild(new MeshSprite3D(PrimitiveMesh.createPlane(1, 1)));
  new RenderTexture(64, 64).getPixels();
  loss.restoreContext();
  await restored;

  // Pictures can be drawn again.
  show(stage, paint('#00ff00')).pos(0, 800);
  const faults = look().flatMap((color, index) =>
    isLike(color, before[index]!, 1) ? [] : [`${color} at ${POINTS[index]}, not ${before[index]}`],
  );
  if (!bitmaps.length || decoded) faults.push(`${decoded} of ${bitmaps.length} pictures stay decoded`);
  if (takePicture()(10, 810) !== '#00ff00') faults.push('What was drawn into a target after that is missing');
  const countTurns = countCalls('activeTexture');
  stage.draw();
  const turns = countTurns();
  if (turns > MOST_TURNS) faults.push(`A frame switches texture units ${turns} times`);
  stage.graphics.clear();
  if (takePicture()(10, 1000) !== PAGE_COLOR) faults.push('The empty canvas does not look like the page');
  if (context.getError()) faults.push('The graphics context reports an error');
  return faults;
};
