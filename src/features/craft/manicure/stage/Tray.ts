import type { Image, Sprite, XY } from '../../../../platform';
import type { ManicurePartRow } from '../../../../tables/manicure';
import { ABOVE_FINGER, followMouse, getSelfGlobalPos, placeIn } from '../../../../ui/helper/places';

/** Where the wet tip of a brush is, relative to the finger that holds it. */
const TIP = { x: -32, y: -35 };

interface Nodes {
  readonly nodeIcon: Sprite;
  readonly imageIcon: Image;
  readonly imageIconBody: Sprite;
  readonly imageIconHead: Sprite;
  readonly imageIconColor: Image;
  readonly imageIconLight: Sprite;
  readonly imageBrush: Sprite;
  readonly imageBrushBody: Sprite;
  readonly imageBrushHead: Sprite;
  readonly imageBrushColor: Image;
  readonly imageBrushLight: Sprite;
  readonly nodeBrushCheckPoint: Sprite;
}

/** The chosen part lies on a tray, where the finger takes it: a brush with varnish, or the thing itself. */
export class Tray {
  /** Where the carried thing is, relative to the finger. A brush is held by its handle. */
  private held: XY = ABOVE_FINGER;

  constructor(private readonly nodes: Nodes) {
    this.hide();
  }

  lay({ icon, brushIcon }: Readonly<ManicurePartRow>) {
    const { nodes } = this;
    const isBrush = !!brushIcon;
    const brushLayers = [
      nodes.imageIconBody,
      nodes.imageIconHead,
      nodes.imageIconColor,
      nodes.imageIconLight,
      nodes.imageBrushBody,
      nodes.imageBrushHead,
      nodes.imageBrushLight,
    ];
    for (const layer of brushLayers) layer.visible = isBrush;
    nodes.imageIcon.skin = isBrush ? '' : icon;
    nodes.imageIconColor.skin = brushIcon ?? '';
    nodes.imageBrushColor.skin = brushIcon ?? icon;
    this.held = isBrush ? { x: 0, y: 0 } : ABOVE_FINGER;
    const touching = isBrush ? TIP : { x: 0, y: 0 };
    nodes.imageBrushColor.pos(touching.x, touching.y);
    nodes.nodeBrushCheckPoint.pos(touching.x, touching.y);
    nodes.nodeIcon.visible = true;
    this.putBack();
  }
  hide() {
    this.nodes.nodeIcon.visible = false;
    this.nodes.imageBrush.visible = false;
  }

  takeUp() {
    this.nodes.imageIcon.visible = false;
    this.nodes.imageBrush.visible = true;
    this.carry();
  }
  carry() {
    followMouse(this.nodes.imageBrush, this.held.x, this.held.y);
  }
  putBack() {
    this.nodes.imageIcon.visible = true;
    this.nodes.imageBrush.visible = false;
  }

  /** The point of the carried thing that touches the hand, on the stage. */
  get touch(): XY {
    return getSelfGlobalPos(this.nodes.nodeBrushCheckPoint);
  }
  /** The place of the tray, in the coordinates of the carried thing. */
  get home(): XY {
    return placeIn(this.nodes.imageBrush.parent!, this.nodes.nodeIcon);
  }
}
