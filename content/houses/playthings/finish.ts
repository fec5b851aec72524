/** What all playthings have in common: a plum outline, a light on the top left edge and a soft shadow. */
import { each, effect, group } from '../../art/svg';

/**
 * A flood fills the whole filter region, so the composite cuts it down to the shape named by
 * within and keeps it under result for later steps.
 */
const flood = (color: string, opacity: number, within: string, result: string) =>
  `<feFlood flood-color="${color}" flood-opacity="${opacity}"/>` +
  `<feComposite in2="${within}" operator="in" result="${result}"/>`;

/**
 * The outline is the silhouette grown by 1.6. The light is what remains of the silhouette after
 * taking away a copy moved right and down, which is the top left rim. The shadow is the grown
 * shape, blurred and lowered by 4. The merge lists them from bottom to top, and the enlarged
 * region keeps outline and shadow from being cut off.
 */
const outline = () =>
  effect(
    'plaything',
    (id) =>
      `<filter id="${id}" x="-20%" y="-20%" width="140%" height="140%" color-interpolation-filters="sRGB">` +
      '<feMorphology in="SourceAlpha" operator="dilate" radius="1.6" result="wide"/>' +
      flood('#8e3f78', 1, 'wide', 'line') +
      '<feOffset in="SourceAlpha" dx="2" dy="2.6" result="moved"/>' +
      '<feComposite in="SourceAlpha" in2="moved" operator="out" result="edge"/>' +
      flood('#ffffff', 0.6, 'edge', 'light') +
      '<feGaussianBlur in="wide" stdDeviation="2.4"/><feOffset dy="4" result="fallen"/>' +
      flood('#6a4ab0', 0.36, 'fallen', 'shadow') +
      `<feMerge>${each(['shadow', 'line', 'SourceGraphic', 'light'], (name) => `<feMergeNode in="${name}"/>`)}</feMerge></filter>`,
  );

/**
 * The filter works on the whole group, so the outline follows the joint silhouette and not every
 * single part.
 */
export const finished = (drawing: string) => group({ filter: outline() }, drawing);
