/**
 * What the game's materials do with their pictures: each case fills the stage again and lists the expected colours of
 * pixels.
 */
import { toHexColor } from '../../src/core/tools/texts';
import {
  Camera,
  DirectionLight,
  type Material,
  MeshSprite3D,
  PrimitiveMesh,
  RenderTexture,
  Scene3D,
  Sprite,
  stage,
  Texture2D,
  Vector4,
} from '../../src/platform';
import { loop } from '../../src/platform/loop';
import { CartoonMaterial } from '../../src/render/materials/CartoonMaterial';
import { LightMapMaterial } from '../../src/render/materials/LightMapMaterial';
import { MergeMaterial } from '../../src/render/materials/MergeMaterial';
import { mgrMaterial } from '../../src/render/materials/mgrMaterial';
import { NormalMaterial } from '../../src/render/materials/NormalMaterial';
import { PaintMaterial } from '../../src/render/materials/PaintMaterial';
import { PaintMaterialTest } from '../../src/render/materials/PaintMaterialTest';
import { OffScreenRender } from '../../src/render/paint/OffScreenRender';
import { type Look, PIXELS_A_UNIT, placeInScene, show, startStage, whatDiffers } from './canvas';

const PURPLE = '#804060';
/** The picture on all materials: (0.4, 0.6, 0.2). */
const GREEN = '#669933';

/** Rows of pixels, each given by its bytes. */
function picture(...pixels: (readonly [red: number, green: number, blue: number, alpha?: number])[]) {
  const texture = new Texture2D(1, pixels.length);
  texture.filterMode = 'point';
  texture.setPixels(Uint8Array.from(pixels.flatMap(([red, green, blue, alpha = 255]) => [red, green, blue, alpha])));
  return texture;
}
const green = picture([0x66, 0x99, 0x33]);
/** A noise picture with the middle value everywhere. */
const noise = picture([128, 128, 128]);

/**
 * A separate scene in front of a purple wall. The light shines along the view, or is turned by this many degrees from
 * there.
 */
function addScene(lightAngle = 0) {
  if (!stage.children.length) stage.addChild(new Sprite()).graphics.drawRect(0, 0, 576, 1024, PURPLE);
  const { root } = stage.addChild(new Scene3D());
  const camera = root.addChild(new Camera());
  camera.orthographic = true;
  camera.transform.localPositionZ = 1000;
  root.addChild(new DirectionLight()).transform.localRotationEulerY = lightAngle;
  camera.farPlane = 2000;
  return root;
}
/** An upright square of 100 x 100 around a stage point, or larger. */
function square(root: Scene3D['root'], x: number, y: number, material: Material, size = 1) {
  const side = (100 * size) / PIXELS_A_UNIT;
  const node = root.addChild(new MeshSprite3D(PrimitiveMesh.createQuad(side, side)));
  node.transform.localPosition = placeInScene(x, y);
  node.renderer.sharedMaterial = material;
  return node;
}

/** A flat toon material, as the settings create it for an unlisted model. */
function cartoon(values: Partial<CartoonMaterial> = {}) {
  const info = mgrMaterial.getMaterial('', '', 0);
  const like = Object.assign(new PaintMaterialTest(), { albedoTexture: green });
  return Object.assign(mgrMaterial.createCartoonShader(info, like), values);
}
function painted(state: number, values: Partial<PaintMaterialTest> = {}) {
  const material = Object.assign(new PaintMaterialTest(), { albedoTexture: green, noiseTexture: noise }, values);
  material.setState(state);
  return material;
}
const black = () => new Vector4(0, 0, 0, 1);

const cases: Record<string, () => Look> = {
  'without settings a model shows its picture flat, and the tint multiplies it'() {
    const root = addScene();
    square(root, 100, 100, cartoon());
    square(root, 250, 100, cartoon({ albedoColor: new Vector4(1, 0.5, 0, 1) }));
    // The value is kept at 0, which halves everything.
    square(root, 400, 100, cartoon({ albedoIdentity: -3 }));
    square(root, 100, 250, cartoon({ baseAlbedoIntensity: 0.5, albedoIntensity: 0.2 }));
    return { '100,100': GREEN, '250,100': '#664d00', '400,100': '#334d1a', '100,250': '#3d5c1f' };
  },
  'the shadow has an edge, half dark in its middle'() {
    const shadow = { shadowRange: 0.5, shadowIntensity: 1, shadowColor: black() };
    const root = addScene(60);
    square(root, 100, 100, cartoon(shadow));
    square(root, 250, 100, cartoon({ ...shadow, shadowRange: 0.49 }));
    square(root, 400, 100, cartoon({ ...shadow, shadowRange: 0.51 }));
    square(root, 100, 250, cartoon({ ...shadow, shadowIntensity: 0.5 }));
    return { '100,100': '#334d1a', '250,100': GREEN, '400,100': '#000000', '100,250': '#4d7326' };
  },
  'shine, light from behind and light at the edge are added'() {
    const root = addScene(180);
    square(root, 100, 100, cartoon({ secondShadowRange: 0.5, secondShadowColor: new Vector4(0, 0.5, 1, 1) }));
    // Shine with range 0 is the same everywhere.
    square(root, 250, 100, cartoon({ specularIntensity: 0.5, secondShadowIntensity: 0 }));
    const lit = addScene();
    // Turned by 60 degrees, the square is half towards the light and half at the edge: a quarter, where the ramp is at
    // its middle.
    const edge = { EdgeHightRange: 0.75, EdgeHightBoundary: 0.39, EdgeHightIntensity: 0.5 };
    square(lit, 400, 100, cartoon(edge)).transform.localRotationEulerY = 60;
    return { '400,100': '#99e64d', '100,100': '#66e666', '250,100': '#99e64d' };
  },
  'states: hidden, a burning sign, rims of fire and water, a feature of the face'() {
    const root = addScene();
    const at = (x: number, y: number, state: number, values: Partial<CartoonMaterial> = {}) => {
      const material = cartoon(values);
      material.setState(state);
      square(root, x, y, material);
      return material;
    };
    at(100, 100, 2);
    const sign = { maskTexture: picture([0, 0, 0], [255, 0, 0]), fireTexture: picture([255, 0, 0]) };
    at(250, 100, 256, { ...sign, noiseTexture: noise });
    // Near the bottom of the screen the picture of a burning model has faded.
    at(100, 250, 512);
    at(100, 950, 512);
    at(250, 950, 1024);
    at(400, 100, 256).setState(32);
    at(400, 250, 32, { isFacePart: true, albedoIdentity: 0 });
    return {
      '100,100': '#000000',
      '250,70': GREEN,
      '250,130': '#ff0000',
      '100,250': GREEN,
      '100,950': PURPLE,
      '250,950': GREEN,
      '400,100': GREEN,
      '400,250': GREEN,
    };
  },
  'rims glow where a model turns away, and a burning feature of the face shows only its fire'() {
    const root = addScene();
    // Turned by 60 degrees, the square adds half of the rim's colour to the picture.
    for (const [y, state] of [
      [400, 512],
      [624, 1024],
    ] as const) {
      const material = cartoon();
      material.setState(state);
      material.alphaLimitOffset = 2;
      square(root, 288, y, material).transform.localRotationEulerY = 60;
    }
    const sign = { maskTexture: picture([0, 0, 0], [255, 0, 0]), fireTexture: picture([255, 0, 0]) };
    const feature = cartoon({ ...sign, noiseTexture: noise, isFacePart: true });
    feature.setState(256);
    square(root, 100, 100, feature);
    return { '288,400': '#e6c83e', '288,624': '#a6d980', '100,70': PURPLE, '100,130': '#ff0000' };
  },
  'paint layers replace the picture, each over the one before'() {
    const root = addScene();
    const half = picture([0, 0, 128, 128]);
    const flag = picture([255, 0, 0], [0, 0, 255]);
    flag.wrapModeV = 'repeat';
    square(root, 100, 100, cartoon({ paintLayer1Texture: flag }));
    square(root, 250, 100, cartoon({ paintLayer1Texture: flag, paintLayer2Texture: half }));
    // Half the height of the picture, from its top edge; then moved by half of it.
    square(root, 400, 100, cartoon({ paintLayer1Texture: flag, paintLayer1TilingOffset: new Vector4(1, 2, 0, 0) }));
    square(root, 100, 250, cartoon({ paintLayer1Texture: flag, paintLayer1TilingOffset: new Vector4(1, 1, 0, 0.5) }));
    return {
      '100,70': '#ff0000',
      '100,130': '#0000ff',
      '250,70': '#7f0080',
      '250,130': '#0000ff',
      '400,60': '#ff0000',
      '400,85': '#0000ff',
      '400,110': '#ff0000',
      '400,140': '#0000ff',
      '100,220': '#0000ff',
      '100,280': '#ff0000',
    };
  },
  'what is cut out is gone, what can be cut glows, and the whole may be transparent'() {
    const root = addScene();
    square(root, 100, 100, cartoon({ renderMode: 4, cutTexture: picture([255, 255, 0], [0, 255, 255]) }));
    square(root, 250, 100, cartoon({ renderMode: 2, cutTexture: picture([255, 255, 0], [0, 0, 0]) }));
    square(root, 400, 100, cartoon({ renderMode: 4, alpha: 0.5 }));
    square(root, 100, 250, cartoon({ cutTexture: picture([255, 0, 255]) }));
    // The glow is in the middle of its pulse.
    loop.time = (Math.PI / 4) * 1000;
    return {
      '100,70': PURPLE,
      '100,130': GREEN,
      '250,70': PURPLE,
      '250,130': GREEN,
      '400,100': '#736d4a',
      '100,250': '#7eac86',
    };
  },
  'models dissolve from below, or into a colour'() {
    const root = addScene();
    const eaten = cartoon({ disNoiseTexture: noise });
    // With this noise the edge is 0.05 of half the screen below the middle.
    eaten.setClipPos(0);
    square(root, 100, 512, eaten, 2);
    const white = { disColor: new Vector4(1, 1, 1, 1), disNoiseTexture: picture([51, 0, 0], [204, 0, 0]) };
    const covered = cartoon(white);
    covered.setDisToWhiteState(true);
    covered.setClipPos(0.5);
    square(root, 400, 100, covered);
    return { '100,530': GREEN, '100,545': PURPLE, '400,70': '#ffffff', '400,130': GREEN };
  },

  'painted models change into another picture and fade'() {
    const root = addScene();
    const mask = { maskTexture: picture([0, 0, 0], [255, 0, 0]), newTexture: picture([255, 0, 255]) };
    const half = { ...mask, transition: 0.5 };
    square(root, 100, 100, painted(1));
    square(root, 250, 100, painted(2));
    square(root, 400, 100, painted(5));
    square(root, 100, 250, painted(4, mask));
    square(root, 250, 250, painted(8, half));
    square(root, 400, 250, painted(16, { ...half, renderMode: 2 }));
    square(root, 100, 400, painted(32, { renderMode: 2, alpha: 0.5 }));
    return {
      '75,125': '#ff40bf',
      '250,100': '#000000',
      '400,100': GREEN,
      '100,220': GREEN,
      '100,280': '#ff00ff',
      '250,220': '#b34d99',
      '250,280': '#ff00ff',
      '400,220': '#736d4a',
      '400,280': '#c020b0',
      '100,400': '#736d4a',
    };
  },
  'painted models dissolve along the noise, from the middle, and from below'() {
    const root = addScene();
    const steps = picture([128, 0, 0], [140, 0, 0], [200, 0, 0]);
    // Of 0.549 and 0.784 that is 0.93 and 0.65.
    square(root, 100, 100, painted(64, { noiseTexture: steps, transition: 0.51 }), 1.5);
    // Noise reduces the distance by 1/12; at the sides of the screen the distance is 0.707.
    square(root, 288, 512, painted(128, { transition: 0.25 }), 5);
    const eaten = painted(32, { disNoiseTexture: noise });
    eaten.setClipPos(-0.5);
    square(root, 500, 768, eaten);
    return {
      '100,50': PURPLE,
      '100,100': '#475cf5',
      '100,150': GREEN,
      '288,512': PURPLE,
      '410,512': PURPLE,
      '440,512': '#ece7b8',
      '455,512': '#80a446',
      '500,512': GREEN,
      '500,785': GREEN,
      '500,800': PURPLE,
    };
  },

  'paint is laid over a page through a mask, in the chosen channels'() {
    const target = new RenderTexture(4, 4);
    const root = addScene();
    const camera = root.addChild(Object.assign(new Camera(1), { orthographic: true, renderTarget: target }));
    camera.transform.localPositionZ = 1;
    const material = Object.assign(new PaintMaterial(), { bBlendR: true, bBlendA: true });
    square(root, 288, 512, material, 30);
    const read = () => {
      camera.render();
      return [...target.getPixels(1, 1, 1, 1)];
    };
    const results = [read()];
    material.pageBase = picture([200, 100, 50, 255]);
    material.paintTexture = picture([255, 255, 255, 128]);
    material.paintMask = picture([0, 0, 0, 128]);
    results.push(read());
    material.alpha = 0;
    results.push(read());
    const wanted = [
      [0, 0, 0, 0],
      [164, 100, 50, 191],
      [164, 100, 50, 0],
    ];
    for (const [index, result] of results.entries()) {
      const isRight = result.every((value, channel) => Math.abs(value - wanted[index]![channel]!) <= 1);
      const color = isRight ? '#00ff00' : toHexColor({ r: 255, g: result[0]!, b: result[1]! });
      stage.addChild(new Sprite()).graphics.drawRect(index * 50, 0, 50, 50, color);
    }
    return { '25,25': '#00ff00', '75,25': '#00ff00', '125,25': '#00ff00' };
  },
  'pictures and canvases are copied as they are, or fill what is still free'() {
    const canvas = new RenderTexture(4, 4);
    const root = addScene();
    const camera = root.addChild(Object.assign(new Camera(1), { orthographic: true, renderTarget: canvas }));
    camera.transform.localPositionZ = 1;
    const draw = (renderMode: number, albedoTexture: Texture2D) => {
      square(root, 288, 512, Object.assign(new NormalMaterial(), { renderMode, albedoTexture }), 30);
      camera.render();
      root.children.at(-1)!.destroy();
    };
    draw(4, picture([255, 0, 0, 128]));
    draw(6, picture([0, 0, 255, 255]));
    const translucent = new RenderTexture(4, 4);
    camera.renderTarget = translucent;
    draw(4, picture([0, 255, 0, 51]));
    camera.renderTarget = new RenderTexture(4, 4);
    draw(4, translucent);
    const look = (x: number, texture: Texture2D) => {
      Object.assign(show(stage, texture), { x, scaleX: 25, scaleY: 25 });
    };
    look(0, canvas);
    look(100, translucent);
    look(200, camera.renderTarget);
    return { '50,50': '#80007f', '150,50': '#66664d', '250,50': '#66664d' };
  },
  'two paint layers are merged into one that looks like both'() {
    const root = addScene();
    const layers = {
      paintLayer1Texture: picture([255, 0, 0], [0, 0, 0, 0]),
      paintLayer2Texture: picture([0, 0, 0, 0], [0, 0, 128, 128]),
      // Only its bottom half, stretched over everything.
      paintLayer2TilingOffset: new Vector4(1, 0.5, 0, 0),
    };
    const merged = new RenderTexture(8, 8);
    const brush = new OffScreenRender();
    brush.draw(merged, Object.assign(new MergeMaterial(), layers), [{ x: 4, y: 4, width: 8, height: 8 }]);
    brush.destroy();
    square(root, 100, 100, cartoon(layers));
    square(root, 250, 100, cartoon({ paintLayer1Texture: merged }));
    const { RENDERMODE_TRANSPARENT, RENDERMODE_CUTOUT } = MergeMaterial;
    square(root, 400, 100, Object.assign(new MergeMaterial(), layers, { renderMode: RENDERMODE_TRANSPARENT }));
    const first = { ...layers, paintLayer2Texture: null };
    square(root, 100, 250, Object.assign(new MergeMaterial(), first, { renderMode: RENDERMODE_CUTOUT }));
    return {
      '100,70': '#7f0080',
      '100,130': '#7f7fff',
      '250,70': '#7f0080',
      '250,130': '#7f7fff',
      '400,70': '#7f0080',
      '400,130': '#4020b0',
      '100,220': '#ff0000',
      '100,280': PURPLE,
    };
  },
  'rooms grow dark and a little violet at night'() {
    const root = addScene();
    const room = (values: Partial<LightMapMaterial>) =>
      Object.assign(new LightMapMaterial(), { albedoTexture: green }, values);
    square(root, 100, 100, room({ renderMode: 1 }));
    square(root, 250, 100, room({ renderMode: 1, albedoIntensity: 0.2 }));
    square(root, 400, 100, room({ renderMode: 2, albedoTexture: picture([255, 255, 255, 0], [0x66, 0x99, 0x33]) }));
    square(root, 100, 250, room({ renderMode: 4, alpha: 0.5 }));
    return { '100,250': '#736d4a', '100,100': GREEN, '250,100': '#161c13', '400,70': PURPLE, '400,130': GREEN };
  },
};

export default async () => {
  await startStage();
  const kinds = [CartoonMaterial, PaintMaterialTest, LightMapMaterial, PaintMaterial, NormalMaterial, MergeMaterial];
  for (const material of kinds) material.initShader();
  return whatDiffers(cases);
};
