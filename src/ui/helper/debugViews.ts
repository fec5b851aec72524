/** For developers: pictures and lines that show for a moment what code has produced. */
import { _G } from '../../core/_G';
import { scaleTo, tween } from '../../core/motion/tween';
import { mgrPanel } from '../../core/panel/mgrPanel';
import { PANEL_LAYER } from '../../core/panel/PANEL_LAYER';
import {
  createSphere,
  LineSprite3D,
  MeshSprite3D,
  Sprite,
  type Sprite3D,
  type Texture,
  Vector4,
  type XYZ,
} from '../../platform';
import { pivotOnMiddle } from './places';

const RED = new Vector4(1, 0, 0, 1);

function showInMiddle(texture: Texture) {
  const sprite = mgrPanel.getLayerNode(PANEL_LAYER.TOP).addChild(new Sprite());
  sprite.texture = texture;
  pivotOnMiddle(sprite);
  sprite.pos(_G.centerX, _G.centerY);
  return sprite;
}

/** Shows a texture for two seconds. With `destroy` the texture is destroyed afterwards. */
export function debug_sprite(texture: Texture, destroy = false) {
  const sprite = showInMiddle(texture);
  const end = () => {
    sprite.destroy();
    if (destroy) texture.destroy();
  };
  tween(sprite).to(2, scaleTo(1.5)).call(end).start();
}
/** @public For developers who are looking for a bug. */
export function testPlayPhoto(texture: Texture) {
  const sprite = showInMiddle(texture);
  tween(sprite).delay(2).to(0.5, { scaleX: 0.3, scaleY: 0.3, alpha: 0 }).removeSelf().start();
}
/** @public For developers who are looking for a bug. */
export function debug_line(parent: Sprite3D, from: XYZ, to: XYZ) {
  const line = parent.addChild(new LineSprite3D());
  line.addLine(from, to, RED);
}
/** @public For developers who are looking for a bug. */
export function debug_point(parent: Sprite3D, point: XYZ, radius = 0.1) {
  const sphere = parent.addChild(new MeshSprite3D(createSphere(radius, 10, 10)));
  sphere.transform.localPosition = point;
}
