/** The same picture drawn by our layer and by the bare libraries, alternating frame by frame. */
import * as pixi from 'pixi.js';
import * as three from 'three';
import {
  Camera,
  Label,
  MeshSprite3D,
  PrimitiveMesh,
  Scene3D,
  Sprite,
  stage,
  Texture,
  UnlitMaterial,
} from '../../src/platform';
import { gl } from '../../src/platform/gl';
import { FRAME_MS, loop } from '../../src/platform/loop';
import { startStage } from './canvas';
import { median, wait } from './time';

const WIDTH = 576;
const HEIGHT = 1024;
/** The canvases are small, because the cost of the pixels themselves is the same for both. */
const SCALE = 1 / 8;
/**
 * The first 200 pictures move and the first 50 labels change in each frame. The rest stay as they
 * were built, so both sides also have to deal with nodes that don't change.
 */
const PICTURES = 700;
const MOVING = 200;
const LABELS = 300;
const CHANGING = 50;
const TILES = 100;

/**
 * Frames 0 to 40 are drawn but not timed, since the test is `count > WARM_UP`. That leaves 119 of
 * the 160 frames for each median.
 */
const WARM_UP = 40;
const FRAMES = 160;

/** One way to draw the picture. */
interface Rival {
  /** Changes the moving parts of the picture, and draws it. */
  frame(count: number): void;
  /**
   * `compare` calls `finish` on it after each frame, so it must be the context that `frame` draws
   * with.
   */
  readonly context: WebGL2RenderingContext;
}

/**
 * Spreads the nodes over the stage without chance, so both rivals get the same places: index 20
 * lies at 740 % 576 = 164 and 1060 % 1024 = 36.
 */
const placeOf = (index: number) => ({ x: (index * 37) % WIDTH, y: (index * 53) % HEIGHT });
/**
 * Starts from the same x as `placeOf` and swings up to 20 pixels to either side, with a phase that
 * differs by index.
 */
const swing = (index: number, count: number) => ((index * 37) % WIDTH) + Math.sin(count / 10 + index) * 20;
/**
 * Gives another text for each count, so no changing label can keep its old one: index 2 goes from
 * 2474 to 3711.
 */
const score = (index: number, count: number) => `${(count + index) * 1237}`;
/**
 * In degrees. Our layer takes them as they are, and `bareTiles` converts them to radians.
 */
const turn = (index: number, count: number) => count * 3 + index * 10;
/** What changes in each frame, besides the tiles. */
function change(pictures: readonly { x: number }[], labels: readonly { text: string }[], count: number) {
  for (const [index, picture] of pictures.slice(0, MOVING).entries()) picture.x = swing(index, count);
  for (const [index, label] of labels.slice(0, CHANGING).entries()) label.text = score(index, count);
}
/** The place of a tile, in a view of 10 x 10 units. */
const tilePlace = (index: number) => ({ x: (index % 10) - 4.5, y: Math.floor(index / 10) - 4.5 });

function drawDisc(): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), { width: 32, height: 32 });
  const pen = canvas.getContext('2d')!;
  pen.fillStyle = '#f06090';
  // An end angle of 7 is more than a full turn of about 6.28, so the disc is closed.
  pen.arc(16, 16, 16, 0, 7);
  pen.fill();
  return canvas;
}

/**
 * The order of adding is the order of layers: pictures, then the scene, then the labels. `bare`
 * draws in the same order.
 */
function ours(has3D: boolean): Rival {
  const texture = new Texture(drawDisc());
  const pictures = Array.from({ length: PICTURES }, (_, index) => {
    const node = stage.addChild(Object.assign(new Sprite(), placeOf(index)));
    node.texture = texture;
    return node;
  });
  const tiles = has3D ? addTiles() : [];
  const labels = Array.from({ length: LABELS }, (_, index) =>
    stage.addChild(Object.assign(new Label(), placeOf(index), { fontSize: 20, text: score(index, 0) })),
  );
  return {
    context: gl.pixi!.gl,
    frame(count) {
      change(pictures, labels, count);
      for (const [index, tile] of tiles.entries()) tile.transform.localRotationEulerY = turn(index, count);
      loop.run(FRAME_MS);
    },
  };
}
function addTiles(): MeshSprite3D[] {
  const { root } = stage.addChild(new Scene3D());
  const camera = root.addChild(new Camera(1));
  // The scene lies over pictures that are already drawn, so its camera must not clear them.
  Object.assign(camera, { orthographic: true, clearFlag: 'nothing' });
  camera.transform.localPositionZ = 10;
  // All tiles share one mesh and one material, as they do in `bareTiles`.
  const mesh = PrimitiveMesh.createQuad(0.8, 0.8);
  const material = new UnlitMaterial();
  return Array.from({ length: TILES }, (_, index) => {
    const tile = root.addChild(new MeshSprite3D(mesh));
    tile.renderer.sharedMaterial = material;
    tile.transform.localPositionX = tilePlace(index).x;
    tile.transform.localPositionY = tilePlace(index).y;
    return tile;
  });
}

async function bare(has3D: boolean): Promise<Rival> {
  const canvas = Object.assign(document.createElement('canvas'), { width: WIDTH * SCALE, height: HEIGHT * SCALE });
  // Both libraries draw with this one context, and its attributes can't change after it is
  // created.
  const context = canvas.getContext('webgl2', { alpha: false, antialias: true, stencil: true })!;
  const scene = has3D ? bareTiles(canvas, context) : null;
  const renderer = new pixi.WebGLRenderer();
  await renderer.init({ canvas, context, width: canvas.width, height: canvas.height, antialias: true });
  const texture = pixi.Texture.from(drawDisc());
  const below = new pixi.Container();
  const above = new pixi.Container();
  const pictures = Array.from({ length: PICTURES }, (_, index) =>
    below.addChild(new pixi.Sprite({ texture, ...placeOf(index) })),
  );
  const labels = Array.from({ length: LABELS }, (_, index) =>
    // Texts that change are faster as bitmap texts.
    above.addChild(
      new (index < CHANGING ? pixi.BitmapText : pixi.Text)({
        text: score(index, 0),
        style: { fontSize: 20, fill: 'black' },
        ...placeOf(index),
      }),
    ),
  );
  const whole = new pixi.Container({ children: [below, above] });
  // Nodes are placed in stage units of 576 x 1024, while the canvas has 72 x 128 pixels.
  for (const part of [below, above]) part.scale.set(SCALE);
  return {
    context,
    frame(count) {
      change(pictures, labels, count);
      if (!scene) {
        renderer.render({ container: whole });
        return;
      }
      // The tiles lie between pictures and labels, so PixiJS has to draw twice. The first call
      // clears the canvas, and the last must not, or it would wipe out what is below.
      renderer.render({ container: below });
      scene(count);
      // three.js has changed the state of the shared context, so PixiJS must forget what it
      // remembers of it.
      renderer.resetState();
      renderer.render({ container: above, clear: false });
    },
  };
}
function bareTiles(canvas: HTMLCanvasElement, context: WebGL2RenderingContext): (count: number) => void {
  const renderer = new three.WebGLRenderer({ canvas, context });
  // Otherwise each render would clear the pictures that PixiJS has just drawn.
  renderer.autoClear = false;
  const scene = new three.Scene();
  // Ten units each way, which fits `tilePlace`: its centres run from -4.5 to 4.5.
  const camera = new three.OrthographicCamera(-5, 5, 5, -5, 0.01, 100);
  camera.position.z = 10;
  const geometry = new three.PlaneGeometry(0.8, 0.8);
  const material = new three.MeshBasicMaterial();
  const tiles = Array.from({ length: TILES }, (_, index) => {
    const tile = new three.Mesh(geometry, material);
    tile.position.set(tilePlace(index).x, tilePlace(index).y, 0);
    scene.add(tile);
    return tile;
  });
  return (count) => {
    for (const [index, tile] of tiles.entries()) tile.rotation.y = (turn(index, count) * Math.PI) / 180;
    // PixiJS has used the context since the last frame, so the state that three.js remembers no
    // longer holds. Depth is cleared by hand because `autoClear` is off.
    renderer.resetState();
    renderer.clearDepth();
    renderer.render(scene, camera);
  };
}

/** Our time for a frame divided by theirs. */
async function compare(has3D: boolean): Promise<number> {
  const rivals = [ours(has3D), await bare(has3D)];
  const times: number[][] = [[], []];
  for (let count = 0; count < FRAMES; count++) {
    // Taking turns within each frame lets a slow spell of the machine hit both rivals alike.
    for (const [index, { frame, context }] of rivals.entries()) {
      const start = performance.now();
      frame(count);
      if (count > WARM_UP) times[index]?.push(performance.now() - start);
      // Waits for the graphics commands outside the measured time, so that work left over from one
      // rival does not slow down the other.
      context.finish();
    }
    // Gives the page a moment for itself; otherwise the browser thinks that it hangs.
    if (count % 20 === 0) await wait(0);
  }
  // Both comparisons use the same stage, and the second must not draw the nodes of the first.
  stage.destroyChildren();
  return median(times[0]!) / median(times[1]!);
}

export default async function run() {
  // Must come first, because `ours` uses the stage and its graphics context.
  await startStage();
  return { nodes: await compare(false), nodesWith3D: await compare(true) };
}
