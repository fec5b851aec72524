/** The resolution of each kind of picture, and how it is stored. These rules keep the game light as it grows. */
import { screen } from '../kit/theme/metrics';
import type { Picture } from './picture';
import type { Format } from './webp';

/** Pixels for each design pixel, by the start of the path. All others are for 3D materials and have one. */
export const folderDensity: Readonly<Record<string, number>> = {
  'res/ui/': 2,
  'res/icon': 2,
  'res/mpart/': 2,
  'res/bg/': 2,
  'res/house/': 1.5,
  'res/room/': 1.5,
  'res/games/': 2,
  'res/_cvsdk_ui/': 2,
  'res/atlas/': 2,
};
export const densityOfFolder = (path: string) =>
  Object.entries(folderDensity).find(([start]) => path.startsWith(start))?.[1] ?? 1;

/** A phone shows about 1.4 pixels for each design pixel; more is needed only for pictures that may be enlarged. */
const LARGE_DENSITY = 1.5;
/** A picture with at least this height in design pixels is large. */
const LARGE = 480;
const SOFT_DENSITY = 1;
const ENLARGED_DENSITY = 2;

/** A backdrop fills the screen. Unless it is also shown small, it needs no mipmaps. */
export const isBackdrop = ({ path, width, isSeenSmall }: Picture) =>
  path.endsWith('.jpg') && width >= screen.width && !isSeenSmall;

/** Pixels for each design pixel in the picture's file. */
export function densityOf(picture: Picture): number {
  if (picture.isEnlarged) return ENLARGED_DENSITY;
  if (picture.isSoft) return SOFT_DENSITY;
  const usual = densityOfFolder(picture.path);
  return isBackdrop(picture) || picture.height >= LARGE ? Math.min(usual, LARGE_DENSITY) : usual;
}

/** Single pictures that are never stretched, such as the hub's buttons and its fairy. The hub must be light. */
const SINGLE = /^res\/ui\/(icon\/|pnl_loading\/logo|pnl_guide\/fairy|kit\/hero)/;

export function formatOf({ path, in3D, paste }: Picture): Format {
  if (path.endsWith('.jpg') || paste || SINGLE.test(path)) return 'photo';
  return in3D || densityOfFolder(path) === 1 ? 'exact' : 'drawing';
}
