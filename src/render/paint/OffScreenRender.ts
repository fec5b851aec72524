import {
  Camera,
  type Material,
  MeshSprite3D,
  PrimitiveMesh,
  type Quad,
  type RenderTexture,
  Scene3D,
} from '../../platform';

/** Draws flat pictures into canvases, with materials as on models. Its scene is never on the stage. */
export class OffScreenRender {
  private readonly scene = new Scene3D();
  private readonly camera = this.scene.root.addChild(new Camera());
  private readonly quads = this.scene.root.addChild(new MeshSprite3D());
  private readonly square = PrimitiveMesh.createQuad(1, 1);

  constructor() {
    Object.assign(this.camera, { orthographic: true, clearFlag: 'nothing' });
  }

  /** Draws quads into a canvas. They are given in pixels from its top left corner, y down, rotated clockwise. */
  draw(target: RenderTexture, material: Material, quads: readonly Quad[]) {
    this.place(quads);
    this.quads.renderer.sharedMaterial = material;
    this.camera.transform.localPosition = { x: target.width / 2, y: -target.height / 2, z: 1 };
    this.camera.renderTarget = target;
    this.camera.orthographicVerticalSize = target.height;
    this.camera.render();
  }
  /** Shapes the mesh for the quads. For a single quad, the usual case, the GPU needs no new mesh. */
  private place(quads: readonly Quad[]) {
    const upright = quads.map(({ x, y, width, height, rotation = 0 }) => ({
      x,
      y: -y,
      width,
      height,
      rotation: -rotation,
    }));
    const single = upright.length === 1 ? upright[0] : undefined;
    const { x = 0, y = 0, width = 1, height = 1, rotation = 0 } = single ?? {};
    const { renderer, transform } = this.quads;
    renderer.mesh = single ? this.square : PrimitiveMesh.createQuads(upright);
    transform.localPosition = { x, y, z: 0 };
    transform.localScale = { x: width, y: height, z: 1 };
    transform.localRotationEulerZ = rotation;
  }

  destroy() {
    this.scene.destroy();
  }
}
