import sharp from 'sharp';
import { catalogue } from '../art/catalogue';

/** The things in the houses, except the halves of a curtain, which meet at their edges; portraits, and plants. */
const THING =
  /^res\/(house\/[^-]*|icon_baby\/parent_\d+|icon_head\/[^/]*|ui\/(icon\/way_|pnl_dream_test\/lotus|zhenzhen_life\/tree_)[^/]*)\.png$/;
/** A shadow may fade out at the edge. */
const SOLID = 200;

/** Finds things and people who are larger than their picture, and are therefore cut off in a straight line. */
export async function findCutThings(): Promise<string[]> {
  const paths = [...catalogue.keys()].filter((path) => THING.test(path));
  const faults = await Promise.all(
    paths.map(async (path) => ((await isCut(path)) ? [`${path} is cut off at its edge`] : [])),
  );
  return faults.flat();
}

async function isCut(path: string) {
  const alpha = sharp(`public/${path}`).ensureAlpha().extractChannel('alpha').raw();
  const { data, info } = await alpha.toBuffer({ resolveWithObject: true });
  const { width, height } = info;
  return data.some((value, place) => {
    const x = place % width;
    const isEdge = x === 0 || x === width - 1 || place < width || place >= width * (height - 1);
    return isEdge && value > SOLID;
  });
}
