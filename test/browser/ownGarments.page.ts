/**
 * Lists show the player's own garment in the colour in which she has painted it last, or its plain icon if the colour
 * is lost.
 */
import { db } from '../../src/data/tables/db';
import { mgrDIY } from '../../src/features/craft/garments/mgrDIY';
import { loader } from '../../src/platform';
import type { PaintCommand } from '../../src/render/paint/PaintRecorder';
import { startGame } from './doll.page';
import { frames } from './time';

const GARMENT = 3;
const COLORS = { blue: 4003, red: 4006 };
const LOST = 4010;
const SIZE = 1500;
/** On the skirt, in pixels of the garment's photo. */
const PLACE = [80, 110] as const;
/** How much the shadows of the cloth may change its colour. */
const SHADE = 70;
const PATIENCE = 300;

/** The steps of a garment that is painted all at once. */
const paintedIn = (color: number): PaintCommand[] => [
  ...['P_COLOR', 'P0_COLOR', 'PaintMask'].flatMap((canvas): PaintCommand[] => [
    ['CC', canvas, SIZE, SIZE],
    ['RW', canvas],
  ]),
  ['DG', 1, 'PaintMask', 0, 0, 1, 'P_COLOR', 'P0_COLOR', color, 'paintLayer1Texture', true, true, true, false],
];

export default async () => {
  await startGame();
  const { itemId } = db.get_make_clothes_model_db(GARMENT)!;
  const { icon } = db.get_item_db(itemId)!;
  const problems: string[] = [];
  for (const [name, id] of Object.entries(COLORS)) {
    const { color } = db.get_paint_color_db(id)!;
    mgrDIY.cacheDiy(itemId, paintedIn(id), undefined, GARMENT);
    mgrDIY.saveDiy(itemId);
    // A list that is already open keeps this picture.
    const picture = loader.getRes(icon, 'image');
    const seen = () => [...(picture?.getPixels(...PLACE, 1, 1) ?? [])];
    const isRight = () => color.every((part, channel) => Math.abs(part - (seen()[channel] ?? -SHADE)) < SHADE);
    for (let frame = 0; frame < PATIENCE && !isRight(); frame++) await frames(1);
    if (!isRight()) problems.push(`a ${name} dress has the colour ${seen()} in lists`);
  }

  const { paint } = db.get_paint_color_db(LOST)!;
  const load = loader.load.bind(loader);
  loader.load = (url, type, complete, progress) =>
    url === paint ? complete?.(null) : load(url, type, complete, progress);
  mgrDIY.cacheDiy(itemId, paintedIn(LOST), undefined, GARMENT);
  mgrDIY.saveDiy(itemId);
  const isPlain = () => loader.getRes(icon, 'image')?.url !== '';
  for (let frame = 0; frame < PATIENCE && !isPlain(); frame++) await frames(1);
  if (!isPlain()) problems.push('a dress whose colour is lost has a photo without it');
  return problems;
};
