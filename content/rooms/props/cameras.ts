/** Cameras that clips move, and the scenery of some of them. */
import { MathUtils } from 'three';
import type { ClipFile, ModelFile } from '../../../src/platform/files3d/write';
import type { Triple } from '../../../src/tables/types';
import { type BackdropName, backdrops } from '../../films/backdrops/backdrops';
import { sceneryOf } from '../../films/backdrops/scenery';
import { SceneTree } from '../../films/making/SceneTree';
import { animator } from '../../models/file/model';
import { smooth } from '../../models/shape/numbers';
import { v } from '../../models/shape/vectors';
import { motion } from './motion';

interface Scenery {
  /** The place that surrounds the stage, under the node "e_sky". */
  readonly backdrop: BackdropName;
  /** Further nodes in the root, which the game switches on by their names. */
  readonly effects?: Readonly<Record<string, ModelFile>>;
}

/** An invisible model that carries the camera which films the doll. */
export function filmCamera(name: string, scenery?: Scenery): ModelFile {
  const tree = new SceneTree(name);
  tree.node('camera', { position: [0, 1, 3.4], camera: { fieldOfView: 40, near: 0.01, far: 30 } });
  if (scenery) {
    tree.model('e_sky', sceneryOf(scenery.backdrop));
    tree.model('e_sky/air', backdrops[scenery.backdrop].air);
    for (const [node, effect] of Object.entries(scenery.effects ?? {})) tree.model(node, effect);
  }
  return { ...tree.file, root: { ...tree.file.root, animator } };
}

/** At a second of the clip: the position of the camera, and the point that it looks at. */
export type Station = readonly [second: number, from: Triple, to: Triple];

/** The camera glides from station to station, from second 0 on. */
export function cameraRide(stations: readonly Station[]): ClipFile {
  const [seconds] = stations.at(-1)!;
  return motion(seconds, (_, now) => {
    const [end, nextPlace, nextAim] = stations.find(([second]) => second >= now) ?? stations.at(-1)!;
    const [start, lastPlace, lastAim] = stations.findLast(([second]) => second < now) ?? stations[0]!;
    const share = end > start ? smooth(start, end, now) : 1;
    const place = v(...lastPlace).lerp(v(...nextPlace), share);
    const way = v(...lastAim)
      .lerp(v(...nextAim), share)
      .sub(place);
    const lean = MathUtils.radToDeg(Math.atan2(way.y, Math.hypot(way.x, way.z)));
    const aside = MathUtils.radToDeg(Math.atan2(-way.x, -way.z));
    return { camera: { place: place.toArray(), turn: [lean, aside, 0] } };
  });
}
