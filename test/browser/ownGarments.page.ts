/**
 * Lists show the player's own garment in the colour in which she has painted it last. They show its plain icon until
 * there is a photo, and if the colour is lost.
 */
import type { Done } from '../../src/contracts/shared';
import { db } from '../../src/data/tables/db';
import { mgrDIY } from '../../src/features/craft/garments/mgrDIY';
import { loader } from '../../src/platform';
import type { PaintCommand } from '../../src/render/paint/PaintRecorder';
import { startGame } from './doll.page';
import { frames } from './time';

const GARMENT = 3;
const COLORS = { blue: 4003, red: 4006 };
const CREAM = 4008;
const LOST = 4010;
const SIZE = 1500;
/** On the skirt, in pixels of the garment's photo. */
const PLACE = [80, 110] as const;
/** How much the shadows of the cloth may change its colour. */
const SHADE = 70;
/** No cream cloth is as dark as this, and neither is the line around it. */
const DARK = 90;
const PATIENCE = 300;

/** The steps of a garment that is painted all at once. */
const paintedIn = (color: number): PaintCommand[] => [
  ...['P_COLOR', 'P0_COLOR', 'PaintMask'].flatMap((canvas): PaintCommand[] => [
    ['CC', canvas, SIZE, SIZE],
    ['RW', canvas],
  ]),
  ['DG', 1, 'PaintMask', 0, 0, 1, 'P_COLOR', 'P0_COLOR', color, 'paintLayer1Texture', true, true, true, false],
];
/** The steps that cut it wherever scissors can. */
const cutOut = (pattern: string): PaintCommand[] => [
  ['CC', 'P_CUT', SIZE, SIZE],
  ['RST', 'P_CUT', pattern],
  ['FTP', 'P_CUT', 'PaintMask', [0, 1, 0, 0]],
  ['SET', 'cutTexture', 'P_CUT'],
];

export default async () => {
  await startGame();
  const { itemId, cutTextures } = db.get_make_clothes_model_db(GARMENT)!;
  const { icon } = db.get_item_db(itemId)!;
  const problems: string[] = [];
  const make = (steps: PaintCommand[]) => {
    mgrDIY.cacheDiy(itemId, steps, undefined, GARMENT);
    mgrDIY.saveDiy(itemId);
  };
  const expectSoon = async (isTrue: () => boolean, problem: () => string) => {
    for (let frame = 0; frame < PATIENCE && !isTrue(); frame++) await frames(1);
    if (!isTrue()) problems.push(problem());
  };
  const pictureInLists = () => loader.getRes(icon, 'image');

  const { loadAll } = loader;
  const late: Done[] = [];
  loader.loadAll = (...request) => late.push(() => loadAll.apply(loader, request));
  make(paintedIn(COLORS.blue));
  const isVisible = () => (pictureInLists()?.getPixels(...PLACE, 1, 1)[3] ?? 0) > 0;
  await expectSoon(isVisible, () => 'a dress whose files are late has an empty card');
  loader.loadAll = loadAll;
  for (const start of late) start();

  // A list that is already open keeps this picture.
  const picture = pictureInLists();
  const seen = () => [...(picture?.getPixels(...PLACE, 1, 1) ?? [])];
  const expectColor = async (name: keyof typeof COLORS) => {
    const { color } = db.get_paint_color_db(COLORS[name])!;
    const isRight = () => color.every((part, channel) => Math.abs(part - (seen()[channel] ?? -SHADE)) < SHADE);
    await expectSoon(isRight, () => `a ${name} dress has the colour ${seen()} in lists`);
  };
  await expectColor('blue');
  make(paintedIn(COLORS.red));
  await expectColor('red');

  make([...paintedIn(CREAM), ...cutOut(cutTextures![0]!)]);
  await expectSoon(
    () => Math.min(...seen()) > DARK,
    () => 'a cream dress is dark in lists',
  );
  const pixels = picture!.getPixels();
  const specks = pixels.filter((part, i) => i % 4 < 3 && part < DARK && pixels[i - (i % 4) + 3] === 255);
  if (specks.length > 0) problems.push(`the photo of a cut dress has ${specks.length} specks`);

  const { paint } = db.get_paint_color_db(LOST)!;
  const load = loader.load.bind(loader);
  loader.load = (url, type, complete, progress) =>
    url === paint ? complete?.(null) : load(url, type, complete, progress);
  make(paintedIn(LOST));
  const isPlain = () => pictureInLists()?.url !== '';
  await expectSoon(isPlain, () => 'a dress whose colour is lost has a photo without it');
  return problems;
};
