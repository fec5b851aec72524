/** Draws the contents of a 3D scene as one camera sees it. */
import {
  BackSide,
  type BlendingDstFactor,
  type BufferGeometry,
  CustomBlending,
  DoubleSide,
  FrontSide,
  LessDepth,
  LessEqualDepth,
  LineSegments,
  type Matrix4,
  NoBlending,
  OneFactor,
  OneMinusDstAlphaFactor,
  OneMinusSrcAlphaFactor,
  type RawShaderMaterial,
  SrcAlphaFactor,
  Camera as ThreeCamera,
  Mesh as ThreeMesh,
  type WebGLRenderer as ThreeRenderer,
  Scene as ThreeScene,
  ZeroFactor,
} from 'three';
import { IDENTITY, Vector3 } from '../../math';
import { type BlendFactor, Material } from '../material';
import { Part3D } from '../Part3D';
import { type BonePlace, boneSheet } from './boneSheet';
import type { CameraView } from './CameraView';
import { drawing, Program, type Variant } from './program';

const FACTORS: Record<BlendFactor, BlendingDstFactor> = {
  zero: ZeroFactor,
  one: OneFactor,
  sourceAlpha: SrcAlphaFactor,
  oneMinusSourceAlpha: OneMinusSrcAlphaFactor,
  oneMinusDestinationAlpha: OneMinusDstAlphaFactor,
};
const SIDES = { none: DoubleSide, back: FrontSide, front: BackSide } as const;
const FLIPPED_SIDES = { none: DoubleSide, back: BackSide, front: FrontSide };

/** Vertices that are drawn with one material. Its owner keeps the fields up to date. */
export class Surface {
  readonly three: ThreeMesh<BufferGeometry, RawShaderMaterial> | LineSegments<BufferGeometry, RawShaderMaterial>;
  material: Material | null = null;
  /** Where the matrices of its bones are, if it has any; they lead to the world. */
  bones: BonePlace | null = null;
  /** The drawing order: the queue of its material, and its place within that queue. */
  queue = 0;
  turn = 0;

  constructor(
    geometry: BufferGeometry,
    readonly world = IDENTITY,
    isLines = false,
  ) {
    this.three = new (isLines ? LineSegments : ThreeMesh)(geometry);
    // The matrix is shared, so three.js always finds the current one.
    this.three.matrixWorld.elements = world.elements as unknown as Matrix4['elements'];
    this.three.onBeforeRender = () => painter.prepare(this);
  }
}

/** A component that shows something. */
export abstract class Drawn extends Part3D {
  /** What should be drawn right now. This runs before `getCenter`. */
  abstract surfaces(): readonly Surface[];
  /** The point by which transparent things are sorted. */
  getCenter(out: Vector3): Vector3 {
    return this.owner.transform.getPosition(out);
  }
}

const isLater = (a: Surface, b: Surface) => (a.queue - b.queue || a.turn - b.turn) > 0;

/** Inserts a surface at its place. For the few dozen in a scene this is faster than sorting afterwards. */
function insertInOrder(list: Surface[], surface: Surface) {
  let place = list.length;
  for (; place > 0 && isLater(list[place - 1]!, surface); place--) list[place] = list[place - 1]!;
  list[place] = surface;
}

const center = new Vector3();

/** What a camera sees, in the order of drawing. */
export class DrawList {
  readonly surfaces: readonly Surface[];

  /** `layers` has one bit for each visible layer. */
  constructor(
    readonly view: CameraView,
    parts: readonly Drawn[],
    layers: number,
  ) {
    const surfaces: Surface[] = [];
    for (const part of parts) {
      if (!part.enabled || (layers & (1 << part.owner.layer)) === 0) continue;
      const shown = part.surfaces();
      if (!shown.length) continue;
      const distance = part.getCenter(center).sub(view.position, center).dot(view.forward);
      for (const surface of shown) {
        const { material } = surface;
        if (!material || material.destroyed || material.isClear) continue;
        const { shading, renderQueue } = material;
        shading.prepare();
        surface.queue = renderQueue;
        // Solid things from near to far, transparent ones from far to near.
        surface.turn = renderQueue < Material.RENDERQUEUE_TRANSPARENT ? distance : -distance;
        const variant = shading.variant(!!surface.bones);
        Program.onDraw?.(variant);
        surface.three.material = variant.three;
        insertInOrder(surfaces, surface);
      }
    }
    this.surfaces = surfaces;
  }
}

class Painter {
  private readonly scene = new ThreeScene();
  private readonly camera = new ThreeCamera();
  private view: CameraView | null = null;
  private isFlipped = false;
  private lastVariant: Variant | null = null;
  private hasNewPrograms = false;

  constructor() {
    this.scene.matrixWorldAutoUpdate = false;
    this.camera.matrixWorldAutoUpdate = false;
    Program.onCompile = () => {
      this.hasNewPrograms = true;
    };
  }

  /** `isFlipped` is for targets whose top row comes first. */
  draw(three: ThreeRenderer, { view, surfaces }: DrawList, isFlipped: boolean) {
    this.view = view;
    this.isFlipped = isFlipped;
    this.lastVariant = null;
    drawing.layer_flip.value = isFlipped ? -1 : 1;
    drawing.layer_right.value = view.right;
    drawing.layer_up.value = view.up;
    drawing.u_CameraPos.value = view.position;
    this.camera.projectionMatrix.fromArray(view.viewProjection.elements);
    this.scene.children = surfaces.map((surface) => surface.three);
    // Programs that are started together compile in parallel. Drawing would wait for each one before starting the next.
    if (this.hasNewPrograms) three.compile(this.scene, this.camera);
    this.hasNewPrograms = false;
    three.render(this.scene, this.camera);
    this.scene.children = [];
  }

  /** Runs just before three.js draws the surface. */
  prepare({ material, world, bones }: Surface) {
    if (!material || !this.view) return;
    const place = bones ? IDENTITY : world;
    drawing.u_WorldMat.value = place;
    this.view.viewProjection.mul(place, drawing.u_MvpMatrix.value);
    drawing.layer_bones.value = boneSheet.texture;
    drawing.layer_firstBone.value = bones?.first ?? 0;

    const variant = material.shading.variant(!!bones);
    variant.owner = material.shading;
    const { three } = variant;
    three.side = (this.isFlipped ? FLIPPED_SIDES : SIDES)[material.cull];
    three.blending = material.blend ? CustomBlending : NoBlending;
    three.blendSrc = FACTORS[material.blendSrc];
    three.blendDst = FACTORS[material.blendDst];
    three.depthTest = material.depthTest !== 'off';
    three.depthFunc = material.depthTest === 'less' ? LessDepth : LessEqualDepth;
    three.depthWrite = material.depthWrite;
    // three.js sends the values again only if the program changes.
    three.uniformsNeedUpdate = variant === this.lastVariant;
    this.lastVariant = variant;
  }
}
export const painter = new Painter();
