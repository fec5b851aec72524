/** Panels with 3D between their nodes, and pictures taken of both. */
import { mgrPanel } from '../../src/core/panel/mgrPanel';
import { partly } from '../../src/core/partly';
import { registry } from '../../src/core/registry';
import {
  loader,
  MeshSprite3D,
  Prefab,
  PrimitiveMesh,
  Sprite,
  stage,
  type Texture,
  UnlitMaterial,
  Vector4,
  type ViewNode,
} from '../../src/platform';
import { PanelBase3D } from '../../src/ui/base/PanelBase3D';
import { screenShot, spriteScreenShot } from '../../src/ui/helper/pictures';
import { BLUE, GREEN, RED, show, startStage, whatDiffers } from './canvas';

/**
 * Reads the node's size at the moment of the call, so width and height must be set first.
 */
function fill(node: Sprite, color: string) {
  node.graphics.drawRect(0, 0, node.width, node.height, color);
}
/** A small square in the middle of the view. */
function addTile(parent: PanelBase3D['scene3DBack']) {
  // The quad is 0.2 high with its middle at y 0.1, so it reaches from y 0 to 0.2 and lies above
  // the scene's origin. That is why green is expected at 470 and not at 550; an upside-down
  // picture would swap the two.
  const tile = parent.root.addChild(new MeshSprite3D(PrimitiveMesh.createQuad(0.2, 0.2)));
  tile.transform.localPositionY = 0.1;
  const material = new UnlitMaterial();
  material.albedoColor = new Vector4(0, 1, 0, 1);
  tile.renderer.sharedMaterial = material;
}

const box = (name: string, x: number, y: number, size: number): ViewNode => ({
  type: 'Sprite',
  name,
  props: { x, y, width: size, height: size },
});

class PanelStage extends PanelBase3D {
  override resourceName = 'res/ui/PanelStage.json';
  override _exportNodeInfo = { cc_back: 'Sprite', cc_front: 'Sprite' };
  declare readonly back: Sprite;
  declare readonly front: Sprite;

  override buildUi() {
    fill(this.back, BLUE);
    fill(this.front, RED);
    this.createScene3DBack(1, 25);
    this.camera.transform.localPositionZ = 4;
    addTile(this.scene3DBack);
  }
}

function openPanel() {
  const children = [box('cc_back', 88, 312, 400), box('cc_front', 278, 492, 20)];
  // The prefab is stored under the very path that `PanelStage` names as its resource, before the
  // panel is opened.
  loader.putRes('res/ui/PanelStage.json', 'prefab', new Prefab({ type: 'View', children }));
  registry.UIRoot = partly({ instance: partly({ createLayerNode() {}, getLayerNode: () => stage }) });
  mgrPanel.onload();
  // Takes away the panel of an earlier case, so that `findPanel` below returns a new one.
  mgrPanel.disposeAllPanel();
  mgrPanel.openPanel(PanelStage);
  return mgrPanel.findPanel(PanelStage)!;
}
/** Shows the picture that was taken, instead of the panel. */
function showOnly(texture: Texture) {
  mgrPanel.disposeAllPanel();
  show(stage, texture);
}

export default async () => {
  await startStage();
  return whatDiffers({
    'a scene lies between the nodes of its panel': () => {
      openPanel();
      // The tile covers the back node at 288,470, while the front node (278 to 298 across, 492 to
      // 512 down) covers the tile at 288,500.
      return { '100,320': BLUE, '288,470': GREEN, '288,550': BLUE, '288,500': RED };
    },
    'what a camera sees, taken upright': () => {
      const { camera } = openPanel();
      // The picture is taken while the arguments are evaluated, before `showOnly` disposes of the
      // panel.
      showOnly(screenShot(camera, 576, 1024));
      return { '288,470': GREEN, '288,550': '#000000', '100,320': '#000000' };
    },
    'a node from its own corner, wherever it is': () => {
      const node = new Sprite();
      Object.assign(node, { x: 200, y: 300, width: 100, height: 100 });
      fill(node, BLUE);
      node.graphics.drawRect(0, 0, 100, 20, RED);
      showOnly(spriteScreenShot(node)!);
      // The node lies at 200,300, yet its red strip is expected at 50,10: its place does not
      // count. At 150,50 the picture, 100 wide, has ended.
      return { '50,10': RED, '50,90': BLUE, '150,50': '#000000' };
    },
  });
};
