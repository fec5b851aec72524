/** The doll moves, and her clothes come along: what a garment covers while she stands must never come through. */
import { BufferAttribute, BufferGeometry, DoubleSide, FrontSide, Ray, type Side, Triangle, Vector3 } from 'three';
import { MeshBVH } from 'three-mesh-bvh';
import { expect, test } from 'vitest';
import { hasLine } from '../../content/models/file/hasLine';
import { type DesignName, designFile, designNames, designs } from '../../content/models/wardrobe/designs';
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

/** How much skin may come through, in square centimetres. */
const MOST_SKIN = 20;
/** These are narrow down to the ankles. When she crosses her legs, a shin still comes through. */
const NARROW: Partial<Record<DesignName, number>> = { mermaid: 100, hanfu: 60 };
const MOMENTS = 8;

const FRONT = new Vector3(0, 0, 1);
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
  { clip: 'together_doll-whirl', seenFrom: FRONT },
  { clip: 'jiesuan-shengli', seenFrom: FRONT },
  { clip: 'huabing-move01', speed: 4, seenFrom: BACK },
  { clip: 'huabing-ending02', seenFrom: FRONT },
];
/** From where somebody could look at her while she stands. */
const AROUND = Array.from({ length: 16 }, (_, i) =>
  FRONT.clone().applyAxisAngle(new Vector3(0, 1, 0), (i * Math.PI) / 8),
);

/** The triangles of a mesh, where her bones have moved them. */
class Surface {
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
  triangle(at: number): Triangle {
    const [a, b, c] = this.corners.slice(at, at + 3) as [number, number, number];
    const triangle = new Triangle();
    triangle.setFromAttributeAndIndices(this.places, a, b, c);
    return triangle;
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

/** The doll in nothing but this garment, as the game dresses her. */
async function wear(design: DesignName) {
  const scene = stage.addChild(new Scene3D());
  const create = async (url: string) => (await load<Prefab3D>(url, 'hierarchy')).create();
  const body = scene.root.addChild(await create('res/model/doll/body.lh'));
  const garment = body.addChild(await create(designFile(design)));
  const rendererOf = (model: Sprite3D) =>
    model.children.flatMap((node) => node.getComponent(SkinnedMeshRenderer) ?? [])[0]!;
  new BoneBinder().rebindBone(body.getChildByName('Bip001')!, garment.getChildByName('Bip001')!, [rendererOf(garment)]);
  const { color, surfaces } = designs[design];
  Object.assign(mgrMaterial, { dynamicBoneInfos });
  mgrMaterial.useDynamicBone(body, `${design}_${color}`);
  const dense = surfaces.flatMap((surface, slot) => (surface === 'canvas' || hasLine(surface) ? [slot] : []));
  const play = async (clip: string) => {
    const animator = body.getComponent(Animator)!;
    const file = await load<AnimationClip>(`res/animation/${clip}.lani`, 'animationClip');
    if (!animator.layers[0]!.getState(clip)) animator.layers[0]!.addState(new AnimatorState(clip, file));
    animator.play(clip, 0, 0);
    return file.duration;
  };
  await play('zjm-idle_01');
  step(1);
  return {
    scene,
    body,
    play,
    skin: new Surface(rendererOf(body), [0]),
    cloth: new Surface(rendererOf(garment), dense),
  };
}

/** The triangles of her skin that are hidden from all sides. */
const hiddenSkin = (skin: Surface, cloth: Surface) =>
  skin.triangles.filter((at) => {
    const triangle = skin.triangle(at);
    const middle = triangle.getMidpoint(new Vector3());
    const normal = triangle.getNormal(new Vector3());
    const sides = AROUND.filter((way) => normal.dot(way) > 0.1);
    return (
      sides.length > 0 &&
      sides.every((way) => cloth.isHit(middle, way, 1, DoubleSide) || skin.isHit(middle, way, 1, FrontSide))
    );
  });

/** How much of this skin is in front of the cloth that should cover it, in square centimetres. */
function bareSkin(hidden: readonly number[], skin: Surface, cloth: Surface, viewer: Vector3): number {
  const away = viewer.clone().negate();
  const areas = hidden.map((at) => {
    const triangle = skin.triangle(at);
    const facing = triangle.getNormal(new Vector3()).dot(viewer);
    const middle = triangle.getMidpoint(new Vector3());
    const isBare =
      facing > 0.1 && cloth.isHit(middle, away, 0.045, FrontSide) && !cloth.isHit(middle, viewer, 1, DoubleSide);
    return isBare ? triangle.getArea() * facing * 1e4 : 0;
  });
  return areas.reduce((sum, area) => sum + area, 0);
}

const KINDS = ['dresses', 'garments', 'shoes', 'gloves'];
test.each(designNames.filter((name) => KINDS.includes(designs[name].folder)))('%s', async (design) => {
  const { scene, body, play, skin, cloth } = await wear(design);
  const hidden = hiddenSkin(skin, cloth);
  const faults: string[] = [];
  for (const { clip, speed = 0, seenFrom } of SCENES) {
    const seconds = await play(clip);
    let most = 0;
    for (let moment = 0; moment < MOMENTS; moment++) {
      for (let frame = 0; frame < (seconds * 60) / MOMENTS; frame++) {
        body.transform.localPositionZ += speed / 60;
        step(0);
      }
      skin.follow();
      cloth.follow();
      most = Math.max(most, bareSkin(hidden, skin, cloth, seenFrom));
    }
    if (most > (NARROW[design] ?? MOST_SKIN)) faults.push(`${clip}: ${most.toFixed()} cm² of skin come through`);
  }
  scene.destroy();
  expect(faults).toEqual([]);
});
