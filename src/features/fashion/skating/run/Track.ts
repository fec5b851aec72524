import type { EffectId, ModelId } from '../../../../contracts/rows';
import type { Sprite3D } from '../../../../platform';
import { Model } from '../../../../render/models/Model';
import { ParticleNode } from '../../../../render/models/ParticleNode';
import { TrackScenery } from '../../track/TrackScenery';
import { TrackThing } from '../../track/TrackThing';

const GLOW: EffectId = '83_e_loop_glow_01';
/** The prizes, by the start of their names, each with the effect around it. */
const PRIZES = {
  baoshi: GLOW,
  jinbi: GLOW,
  magnet: GLOW,
  fanFan: GLOW,
  quickenNode: '83_e_loop_rushprop_01',
  shieldNode: '83_e_loop_shieldprop_01',
} as const satisfies Record<string, EffectId>;
/** The start of a prize's name. */
export type PrizeKind = keyof typeof PRIZES;

export const GLOWS: readonly EffectId[] = [...new Set(Object.values(PRIZES))];

/** The track is this far ahead of the place that it was made for. */
const PLACE_Z = -3;

/** The track of a run: its marks, and the things on it. The skater runs towards smaller values of z. */
export class Track {
  readonly obstacles: readonly TrackThing[];
  /** The start, the end of the course, the finish line, and where the winner stops. */
  readonly marks: Readonly<Record<'start' | 'end' | 'finish' | 'winner', number>>;
  private readonly prizes = new Map<PrizeKind, TrackThing[]>();
  private readonly model: Model;
  private readonly scenery: TrackScenery;

  constructor(id: ModelId, scene: Sprite3D) {
    this.model = new Model(id).addTo(scene);
    this.model.setPosition(0, 0, PLACE_Z);
    this.obstacles = this.childrenOf('zhangais').map((node) => new TrackThing(node));
    for (const node of this.childrenOf('rewardNodes')) this.addPrize(node);
    this.marks = this.findMarks();
    this.scenery = new TrackScenery(this.model.node);
  }
  private childrenOf(group: string) {
    return this.model.getChild(group)?.children ?? [];
  }
  private addPrize(node: Sprite3D) {
    const kind = (Object.keys(PRIZES) as PrizeKind[]).find((name) => node.name.startsWith(name));
    if (!kind) return;
    node.addChild(new ParticleNode(PRIZES[kind])).play();
    this.prizes.set(kind, [...this.prizesOf(kind), new TrackThing(node)]);
  }

  prizesOf(kind: PrizeKind): readonly TrackThing[] {
    return this.prizes.get(kind) ?? [];
  }
  /** The z of a mark; null if the track has no mark of that name. */
  markAt(name: string): number | null {
    return this.model.getChild(name)?.transform.position.z ?? null;
  }
  private findMarks() {
    const start = this.markAt('originPosNode') ?? 0;
    const end = this.markAt('endPosNode') ?? start;
    const finish = this.markAt('endPosNode2') ?? end;
    return { start, end, finish, winner: this.markAt('endPosNode3') ?? finish };
  }

  /** Shows what the skater can see from this place. */
  showAround(z: number) {
    this.scenery.follow(z);
  }
  hideObstacles() {
    for (const obstacle of this.obstacles) obstacle.vanish();
  }

  dispose() {
    this.model.dispose();
  }
}
