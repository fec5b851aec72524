/**
 * The player finds the garments that she has made by their look. Each is photographed once, and the photo is saved
 * beside the design. It takes the place of the garment's plain icon, so every list shows it.
 */
import { mgrPart } from '../../../avatar/parts/mgrPart';
import { isPartLoaded } from '../../../avatar/parts/partFiles';
import type { PartId } from '../../../contracts/rows';
import { RES_TYPE } from '../../../core/load/RES_TYPE';
import { ResLoader } from '../../../core/load/ResLoader';
import { registry } from '../../../core/registry';
import { FileRecord } from '../../../core/save/FileRecord';
import { db } from '../../../data/tables/db';
import { iconOf } from '../../../data/tables/items';
import {
  Camera,
  fromBase64,
  loader,
  RenderTexture,
  Scene3D,
  Sprite,
  type Texture,
  Texture2D,
  toBase64,
  unzip,
  Vector4,
  zlib,
} from '../../../platform';
import { createPart } from '../../../render/models/createPart';
import { mainClothOf } from '../../../render/paint/paintedCloth';
import { spriteScreenShot } from '../../../ui/helper/pictures';
import { hangOrnament } from './garmentModels';
import { photoFile, speckledPhotoFile } from './saved';

/** The width and the height of a photo, in pixels. */
const SIZE = 160;
const BYTES = SIZE * SIZE * 4;
/** What the camera sees at first, in metres: more than the longest and the widest dress. */
const ALL = { x: 0, y: 0.8, height: 2 };
/** The photo is this much higher than the garment. */
const ROOM = 1.08;
/** The line around the garment, because white cloth lies on white cards. */
const LINE = [178, 146, 204, 255];

const photos = new Map<PartId, Texture2D>();

/** What lists show of a garment. Each new photo changes open lists at once. */
function pictureOf(partId: PartId): Texture2D {
  const known = photos.get(partId);
  if (known) return known;
  const picture = new Texture2D(SIZE, SIZE);
  // There may be no list for a while.
  picture.lock = true;
  photos.set(partId, picture);
  loader.putRes(iconOf(partId), RES_TYPE.IMAGE, picture);
  return picture;
}
/** Until there is a photo, lists show the plain icon. */
function showPlain(partId: PartId, icon: Texture) {
  const node = Object.assign(new Sprite(), { texture: icon, width: SIZE, height: SIZE });
  const copy = spriteScreenShot(node);
  if (copy) pictureOf(partId).setPixels(copy.getPixels());
  copy?.destroy();
  node.destroy();
}
/** Lists show the plain icon again. */
function forget(partId: PartId) {
  photos.get(partId)?.destroy();
  photos.delete(partId);
}

/** Shows the saved photo of a garment from now on. Returns whether there is one. */
export function showPhoto(partId: PartId): boolean {
  const packed = fromBase64(FileRecord.getDataFromFile(photoFile(partId)));
  const pixels = packed && unzip(packed);
  if (pixels?.length !== BYTES) return false;
  pictureOf(partId).setPixels(pixels);
  return true;
}

/**
 * Photographs saved garments, one after the other, because painting them needs much memory. One that cannot be
 * photographed, because its files are lost, shows its plain icon until the next start.
 */
export function photograph([partId, ...others]: readonly PartId[]) {
  if (!partId) return;
  for (const file of [photoFile(partId), speckledPhotoFile(partId)]) FileRecord.removeDataFromFile(file);
  loader.load(iconOf(partId), RES_TYPE.IMAGE, (icon) => {
    if (icon && !photos.has(partId)) showPlain(partId, icon);
    const files = new ResLoader('garmentPhotos');
    mgrPart.addPartResList([partId], files);
    files.addModelId(db.get_paint_hangings_db(registry.mgrDIY.getPartDec(partId))?.modelId);
    files.setLoadingCallback((success) => {
      const pixels = success ? takePhoto(partId) : null;
      if (pixels) keepPhoto(partId, pixels);
      else forget(partId);
      photograph(others);
    });
    files.loadAll();
  });
}
function keepPhoto(partId: PartId, pixels: Uint8Array) {
  pictureOf(partId).setPixels(pixels);
  const file = photoFile(partId);
  // The next start takes another one, so one that does not fit on the device is no loss.
  if (!FileRecord.setDataToFile(file, toBase64(zlib(pixels)))) FileRecord.removeDataFromFile(file);
}

/** Returns null if there is nothing to see, or if a colour is missing: the photo would show that for ever. */
function takePhoto(partId: PartId): Uint8Array | null {
  const { mgrDIY } = registry;
  const { [partId]: paint } = mgrDIY.cacheMaterials;
  const modelId = mgrDIY.getPartModelId(partId);
  if (!modelId || !paint?.isPainted || !paint.isComplete || !isPartLoaded(partId, false)) return null;
  const scene = new Scene3D();
  const garment = createPart(modelId);
  garment.setParent(scene.root);
  hangOrnament(garment, mgrDIY.getPartDec(partId));
  paint.showOn(mainClothOf(garment.sharedMaterials));
  const camera = scene.root.addChild(new Camera());
  Object.assign(camera, { orthographic: true, clearFlag: 'color', clearColor: new Vector4(0, 0, 0, 0) });
  const frame = findGarment(look(camera, ALL));
  const pixels = frame && outlined(look(camera, frame));
  garment.dispose();
  scene.destroy();
  return pixels;
}
/** What the camera sees of the garment from the front. */
function look(camera: Camera, { x, y, height }: typeof ALL): Uint8Array {
  const target = Object.assign(new RenderTexture(SIZE, SIZE), { antialias: true });
  Object.assign(camera, { orthographicVerticalSize: height, renderTarget: target });
  camera.transform.localPosition = { x, y, z: ALL.height };
  camera.render();
  const pixels = target.getPixels();
  target.destroy();
  return pixels;
}
/** Draws the line under the cloth, so that both have smooth edges. */
function outlined(pixels: Uint8Array): Uint8Array {
  const alphas = Array.from({ length: SIZE * SIZE }, (_, index) => pixels[index * 4 + 3]! / 255);
  for (const [index, alpha] of alphas.entries()) {
    const neighbours = [index - 1, index + 1, index - SIZE, index + SIZE].map((each) => alphas[each] ?? 0);
    const share = Math.max(...neighbours) * (1 - alpha);
    for (const [channel, part] of LINE.entries()) {
      const at = index * 4 + channel;
      // The edges of a cut are lighter than their alpha allows.
      pixels[at] = Math.min(pixels[at]! + part * share, 255);
    }
  }
  return pixels;
}
/** Where the garment is on the first picture. */
function findGarment(pixels: Uint8Array): typeof ALL | null {
  const places = Array.from({ length: SIZE * SIZE }, (_, index) => index).filter((index) => pixels[index * 4 + 3]);
  if (places.length === 0) return null;
  const rangeOf = (values: readonly number[]) => {
    const from = values.reduce((one, other) => Math.min(one, other));
    const to = values.reduce((one, other) => Math.max(one, other)) + 1;
    return { middle: (from + to) / 2, length: to - from };
  };
  const across = rangeOf(places.map((index) => index % SIZE));
  const down = rangeOf(places.map((index) => Math.floor(index / SIZE)));
  const metres = ALL.height / SIZE;
  return {
    x: ALL.x + (across.middle - SIZE / 2) * metres,
    y: ALL.y - (down.middle - SIZE / 2) * metres,
    height: Math.max(across.length, down.length) * metres * ROOM,
  };
}
