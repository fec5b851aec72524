import { AlphaMask, Container, Matrix, Sprite as Picture, StencilMask } from '../pixi';
import { solidDrawings } from './Graphics';
import type { Sprite } from './Sprite';

const matrix = new Matrix();
const above = new Matrix();

/**
 * Shows a node only where its mask has drawn something.
 *
 * PixiJS does not draw a mask that is hidden, or below a hidden node, and also applies its alpha. So the mask's drawing
 * is taken out of the tree and put into the masked node, inside a carrier that keeps it at its place on the screen.
 */
export class Masking {
  private readonly carrier = new Container();
  private effect: StencilMask | AlphaMask | null = null;
  /** The mask of the effect: the carrier, or the mask's own picture. */
  private cutter: Container | null = null;

  constructor(
    private readonly node: Sprite,
    private readonly mask: Sprite,
  ) {
    mask.holdIn(new Container());
    mask.pixi.visible = true;
    this.carrier.addChild(mask.pixi);
    // Runs before each drawing in which the node may be visible.
    this.carrier.onRender = () => this.follow();
    node.pixi.setMask({ channel: 'alpha' });
    node.pixi.addChild(this.carrier);
    this.chooseEffect();
    // A node that is drawn only once may be drawn before `onRender` runs.
    this.place();
  }

  end() {
    const { mask, carrier } = this;
    this.removeEffect();
    mask.holdIn(null);
    mask.pixi.visible = mask.visible;
    carrier.removeFromParent();
    carrier.destroy();
  }

  private follow() {
    if (this.mask.destroyed) {
      this.node.mask = null;
      return;
    }
    this.chooseEffect();
    this.place();
    let alpha = 1;
    for (let view: Container | null = this.node.pixi; view && !view.renderGroup; view = view.parent) {
      alpha *= view.alpha;
    }
    this.carrier.alpha = alpha > 0 ? 1 / alpha : 1;
  }

  /**
   * Shapes are cut with the stencil buffer. A picture, or anything half transparent, needs a separate pass, which fails
   * in a node that is drawn only once: there, the mask must be a plain picture.
   */
  private chooseEffect() {
    const { node, mask, carrier } = this;
    const type = isSolid(mask.pixi) ? StencilMask : AlphaMask;
    const cutter = (type === AlphaMask && isInStill(node.pixi) && plainPicture(mask.pixi)) || carrier;
    if (this.effect instanceof type && this.cutter === cutter) return;
    this.removeEffect();
    this.effect = new type({ mask: cutter });
    this.cutter = cutter;
    node.pixi.addEffect(this.effect);
  }
  private removeEffect() {
    if (this.effect) this.node.pixi.removeEffect(this.effect);
    // PixiJS hides a picture that is used as a mask, and does not show it again.
    if (this.cutter && !this.cutter.destroyed) this.cutter.renderable = true;
    this.effect = null;
  }

  /** Calculates the transform from the space of the mask's parent to that of the masked node. */
  private place() {
    matrix.identity();
    let holder = this.mask.parent;
    for (; holder && holder !== this.node; holder = holder.parent) matrix.prepend(localMatrix(holder));
    const isInside = holder === this.node || !this.mask.parent;
    if (!isInside) {
      above.identity();
      for (let each: Sprite | null = this.node; each; each = each.parent) above.prepend(localMatrix(each));
      // A node without size shows nothing, and there is no way back into its space.
      if (above.a * above.d === above.b * above.c) return;
      matrix.prepend(above.invert());
    }
    this.carrier.setFromMatrix(matrix);
  }
}

function localMatrix({ pixi }: Sprite): Matrix {
  pixi.updateLocalTransform();
  return pixi.localTransform;
}

function isSolid(view: Container): boolean {
  if (view.alpha < 1) return false;
  return view.children.length
    ? view.children.every(isSolid)
    : view.constructor === Container || solidDrawings.has(view);
}

function isInStill(view: Container | null): boolean {
  return !!view && (view.isCachedAsTexture || isInStill(view.parent));
}
/** The picture of a mask that contains nothing else. */
function plainPicture({ children }: Container): Picture | null {
  const [picture, ...others] = children;
  return picture instanceof Picture && others.length === 0 ? picture : null;
}
