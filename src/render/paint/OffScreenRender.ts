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

  constructor() {
    Object.assign(this.camera, { orthographic: true, clearFlag: 'nothing' });
    this.camera.transform.localPositionZ = 1;
  }

  /** In pixels from the canvas's upper left corner, y down, turned clockwise. */
  draw(target: RenderTexture, material: Material, quads: readonly Quad[]) {
    const upright = quads.map(({ y, rotation = 0, ...quad }) => ({ ...quad, y: -y, rotation: -rotation }));
    this.quads.renderer.mesh = PrimitiveMesh.createQuads(upright);
    this.quads.renderer.sharedMaterial = material;
    this.quads.transform.localPosition = { x: -target.width / 2, y: target.height / 2, z: 0 };
    this.camera.renderTarget = target;
    this.camera.orthographicVerticalSize = target.height;
    this.camera.render();
  }

  destroy() {
    this.scene.destroy();
  }
}
