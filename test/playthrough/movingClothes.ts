/** The doll or a partner in motion: where the skin and the cloth are during walks and dances, and on the ice. */
import { BufferAttribute, BufferGeometry, Ray, type Side, Triangle, Vector3 } from 'three';
import { MeshBVH } from 'three-mesh-bvh';
import { figureFile } from '../../content/models/figures/figure';
import { allFigures } from '../../content/models/figures/figures';
import { hasLine } from '../../content/models/file/hasLine';
import type { SurfaceName } from '../../content/models/file/surfaces';
import { type DesignName, designFile, designs } from '../../content/models/wardrobe/designs';
import { dynamicBoneInfos } from '../../content/models/wardrobe/wardrobe';
import {
  type AnimationClip,
  Animator,
  AnimatorState,
  loader,
  type Prefab3D,
  Scene3D,
  SkinnedMeshRenderer,
  type Sprite3D,
  stage,
} from '../../src/platform';
import { step } from '../../src/platform/testing';
import { BoneBinder } from '../../src/render/bones/BoneBinder';
import { mgrMaterial } from '../../src/render/materials/mgrMaterial';
import { calcSkinnedMeshVerts } from '../../src/render/paint/meshCorners';

const MOMENTS = 8;

export const FRONT = new Vector3(0, 0, 1);
const BACK = new Vector3(0, 0, -1);
interface Scene {
  readonly clip: string;
  /** How fast the game moves her meanwhile, in metres per second. */
  readonly speed?: number;
  readonly seenFrom: Vector3;
}
const SCENES: readonly Scene[] = [
  { clip: 'zouxiu_move-zouxiu_move', speed: 1, seenFrom: FRONT },
  { clip: 'solo_dance-petals', seenFrom: FRONT },
  { clip: 'solo_dance-butterfly', seenFrom: FRONT },
  { clip: 'solo_dance-stars', seenFrom: FRONT },
  { clip: 'together_doll-whirl', seenFrom: FRONT },
  { clip: 'jiesuan-shengli', seenFrom: FRONT },
  { clip: 'huabing-move01', speed: 4, seenFrom: BACK },
  { clip: 'huabing-ending02', seenFrom: FRONT },
];

/** The triangles of a mesh, where her bones have moved them. */
export class Surface {
  private readonly places: BufferAttribute;
  private readonly corners: readonly number[];
  private readonly tree: MeshBVH;
  private readonly ray = new Ray();

  constructor(
    private readonly renderer: SkinnedMeshRenderer,
    private readonly slots: readonly number[],
  ) {
    const mesh = renderer.mesh!;
    this.corners = slots.flatMap((slot) => [...mesh.getIndices(slot)]);
    this.places = new BufferAttribute(mesh.getPositions().slice(), 3);
    const geometry = new BufferGeometry().setAttribute('position', this.places).setIndex([...this.corners]);
    this.tree = new MeshBVH(geometry);
    this.follow();
  }
  follow() {
    this.places.copyArray(calcSkinnedMeshVerts(this.renderer, this.slots, true));
    this.tree.refit();
  }
  get triangles(): number[] {
    return Array.from({ length: this.corners.length / 3 }, (_, i) => i * 3);
  }
  /** The place of a corner. The triangle `at` has the corners `at`, `at + 1` and `at + 2`. */
  corner(at: number): Vector3 {
    return new Vector3().fromBufferAttribute(this.places, this.corners[at]!);
  }
  triangle(at: number): Triangle {
    return new Triangle(this.corner(at), this.corner(at + 1), this.corner(at + 2));
  }
  isHit(from: Vector3, way: Vector3, reach: number, side: Side): boolean {
    this.ray.set(from, way);
    return this.tree.raycastFirst(this.ray, side, 0.001, reach) !== null;
  }
}

async function load<Found>(url: string, type: 'hierarchy' | 'animationClip'): Promise<Found> {
  let found: unknown;
  loader.load(url, type, (file) => {
    found = file;
  });
  while (found === undefined) {
    await new Promise(setImmediate);
    step(0);
  }
  return found as Found;
}

const create = async (url: string) => (await load<Prefab3D>(url, 'hierarchy')).create();
const rendererOf = (model: Sprite3D, name: string) => model.getChildByName(name)!.getComponent(SkinnedMeshRenderer)!;

/** The doll in nothing but this garment, as the game dresses her. */
export async function wear(design: DesignName) {
  const body = await create('res/model/doll/body.lh');
  const garment = body.addChild(await create(designFile(design)));
  const renderer = rendererOf(garment, 'part');
  new BoneBinder().rebindBone(body.getChildByName('Bip001')!, garment.getChildByName('Bip001')!, [renderer]);
  const { color, surfaces } = designs[design];
  Object.assign(mgrMaterial, { dynamicBoneInfos });
  mgrMaterial.useDynamicBone(body, `${design}_${color}`);
  return inMotion(body, renderer, surfaces);
}
/** One partner in each of the clothes that only partners wear. Girls among them wear the same as the doll. */
export const partners = Object.entries(await allFigures()).filter(
  (
    [
      ,
      {
        clothes: [own],
      },
    ],
    i,
    all,
  ) => /^clothes/.test(String(own)) && all.findIndex(([, { clothes }]) => clothes[0] === own) === i,
);
/** A partner, whose clothes belong to the body. */
export async function meet(partner: string) {
  const body = await create(figureFile(partner, 'body'));
  return inMotion(body, rendererOf(body, 'part'), ['cloth']);
}

/** The first parts of the clothes have these surfaces; the others are the dark lines around them. */
async function inMotion(body: Sprite3D, clothes: SkinnedMeshRenderer, surfaces: readonly SurfaceName[]) {
  const scene = stage.addChild(new Scene3D());
  scene.root.addChild(body);
  const play = async (clip: string) => {
    const animator = body.getComponent(Animator)!;
    const file = await load<AnimationClip>(`res/animation/${clip}.lani`, 'animationClip');
    if (!animator.layers[0]!.getState(clip)) animator.layers[0]!.addState(new AnimatorState(clip, file));
    animator.play(clip, 0, 0);
    return file.duration;
  };
  await play('zjm-idle_01');
  step(1);
  const dense = surfaces.flatMap((surface, slot) => (surface === 'canvas' || hasLine(surface) ? [slot] : []));
  const count = clothes.mesh!.subMeshCount - surfaces.length;
  const skin = new Surface(rendererOf(body, 'ty_shenti'), [0]);
  const cloth = new Surface(clothes, dense);
  const lines = new Surface(
    clothes,
    Array.from({ length: count }, (_, i) => surfaces.length + i),
  );

  /** She plays all scenes. Returns those in which `measure` finds more than `most` at some moment, and how much. */
  const findScenes = async (most: number, measure: (viewer: Vector3) => number) => {
    const found: Record<string, number> = {};
    for (const { clip, speed = 0, seenFrom } of SCENES) {
      const seconds = await play(clip);
      let worst = 0;
      for (let moment = 0; moment < MOMENTS; moment++) {
        for (let frame = 0; frame < (seconds * 60) / MOMENTS; frame++) {
          body.transform.localPositionZ += speed / 60;
          step(0);
        }
        for (const surface of [skin, cloth, lines]) surface.follow();
        worst = Math.max(worst, measure(seenFrom));
      }
      if (worst > most) found[clip] = Math.round(worst);
    }
    scene.destroy();
    return found;
  };
  return { skin, cloth, lines, findScenes };
}
