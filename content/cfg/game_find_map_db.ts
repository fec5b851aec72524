/*
 * Builds a row for each clue scene, with ids counting from 0. The lists of pictures, positions and
 * scales run parallel, so one index means the same thing in all of them. A thing without a size
 * gets the scale 1.
 */
import type { TableContent } from '../../src/tables/registry';
import { clueScenes, middleOf, objectPath, scenePath } from '../clues/scenes';
import { byId } from '../pipeline/byId';

export default byId(
  clueScenes.map((scene, id) => ({
    id,
    bgUrl: scenePath(scene),
    itemUrls: scene.things.map(objectPath),
    itemPosXs: scene.things.map((thing) => middleOf(thing).x),
    itemPosYs: scene.things.map((thing) => middleOf(thing).y),
    scales: scene.things.map(([, , , size = 1]) => size),
    colorFilter: scene.shadow,
  })),
) satisfies TableContent<'game_find_map_db'>;
