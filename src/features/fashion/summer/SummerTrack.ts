import type { ModelId } from '../../../contracts/rows';
import { Mathf } from '../../../core/tools/Mathf';
import { MODEL_DB_ID } from '../../../data/constants/resourceIds';
import type { Sprite3D } from '../../../platform';
import { Model } from '../../../render/models/Model';
import { TrackScenery } from '../track/TrackScenery';
import { TrackThing } from '../track/TrackThing';
import { SummerGate } from './SummerGate';

const SEGMENTS = 4;
/** Where the first model stands. The doll walks towards smaller values of z. */
const FIRST_Z = -3;
const SKY_Y = -10;

const { map_summer_stage_end, map_summer_stage_start, map_summer_sky_box } = MODEL_DB_ID;

/** Draws the segments of a run. None is repeated before all have been used. */
export function drawSegments(numbers: readonly number[]): ModelId[] {
  let pool: number[] = [];
  return Array.from({ length: numbers.length ? SEGMENTS : 0 }, () => {
    if (!pool.length) pool = [...numbers];
    const [number = 0] = pool.splice(Mathf.random(pool.length) - 1, 1);
    return `map_summer_stage${String(number).padStart(3, '0')}` as ModelId;
  });
}

export const summerModels = (segments: readonly ModelId[]): ModelId[] => [
  map_summer_stage_start,
  ...segments,
  map_summer_stage_end,
  map_summer_sky_box,
];

/** The way through the summer: models in a row, with everything on them. */
export class SummerTrack {
  readonly gates: readonly SummerGate[];
  readonly coins: readonly TrackThing[];
  readonly butterflies: readonly TrackThing[];
  readonly obstacles: readonly TrackThing[];
  /** Where the doll starts, where the course ends, and where she stops. */
  readonly marks: Readonly<Record<'start' | 'end' | 'stop', number>>;

  private readonly sky: Model;
  private readonly models: readonly Model[];
  private readonly sceneries: readonly TrackScenery[];

  constructor(scene: Sprite3D, segments: readonly ModelId[]) {
    const all = summerModels(segments).map((id) => new Model(id).addTo(scene));
    this.sky = all.pop()!;
    this.models = all;
    this.marks = this.lineUp();
    this.gates = this.childrenOf('men').map((node) => new SummerGate(node));
    this.coins = this.thingsOf('jinbi');
    this.butterflies = this.thingsOf('hudie');
    this.obstacles = this.thingsOf('luzhang');
    this.sceneries = this.models.map(({ node }) => new TrackScenery(node));
    this.follow(this.marks.start);
  }
  private lineUp() {
    let z = FIRST_Z;
    const ends = this.models.map((model) => {
      model.setPosition(0, 0, z);
      z += model.getChild('endPos')?.transform.localPositionZ ?? 0;
      return z;
    });
    return { start: ends[0]! / 2, end: ends.at(-2)!, stop: ends.at(-1)! };
  }
  private childrenOf(group: string): readonly Sprite3D[] {
    return this.models.flatMap((model) => model.getChild(group)?.children ?? []);
  }
  private thingsOf(group: string): readonly TrackThing[] {
    return this.childrenOf(group).map((node) => new TrackThing(node));
  }

  /** Moves the sky with the doll, and draws only what she can see. */
  follow(z: number) {
    for (const scenery of this.sceneries) scenery.follow(z);
    this.sky.setPosition(0, SKY_Y, z);
  }

  dispose() {
    for (const gate of this.gates) gate.dispose();
    for (const model of [...this.models, this.sky]) model.dispose();
  }
}
