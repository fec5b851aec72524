import { Texture2D } from '../../platform';
import * as presets from '../effects/presets';
import * as debugViews from './debugViews';
import * as icons from './icons';
import * as nodes from './nodes';
import * as pictures from './pictures';
import * as places from './places';
import * as taps from './taps';

/** Small helpers for nodes. Each file beside this one holds those of a topic; `presets` are the animations. */
export const UiHelper = {
  ...taps,
  ...places,
  ...nodes,
  ...pictures,
  ...icons,
  ...debugViews,
  ...presets,

  // These textures have one pixel each.
  WHITE_TEXTURE: Texture2D.white,
  WHITE_TEXTURE2D: Texture2D.white,
  BLACK_TEXTURE: Texture2D.black,
};
