import type { ManicurePartId, ManicurePartTypeId } from '../../../../contracts/rows';
import { Logger } from '../../../../core/Logger';
import { mgrRes } from '../../../../core/load/mgrRes';
import { RES_TYPE } from '../../../../core/load/RES_TYPE';
import { ResLoader } from '../../../../core/load/ResLoader';
import { clearTween, OPTION, PROP, tween } from '../../../../core/motion/tween';
import { db } from '../../../../data/tables/db';
import { type Image, Sprite, type Texture, type XY } from '../../../../platform';
import { MPartType } from '../../../../tables/manicure';
import { ViewBase } from '../../../../ui/base/ViewBase';
import { loadManicureLayout, nailLayoutsOf, slotsOf } from '../layouts';
import { mgrManicure } from '../mgrManicure';
import { MaskClipper } from './MaskClipper';
import { type Nearest, nearestSlot } from './nearestSlot';
import { type Container, createPartPictures } from './partPictures';
import type { ReplaceOrder, SlotOrder, sManicureAvatar } from './sManicureAvatar';
import { sparkleAt } from './sparkleAt';

interface ViewCommands {
  /** The new pictures fly in from `worldPosition`. With `bUndo`, they land without an effect. */
  CMD_AVATAR_PART_REPLACE: ReplaceOrder & { readonly worldPosition?: XY; readonly bUndo?: boolean };
  CMD_AVATAR_PART_REMOVE: SlotOrder & { readonly bSkipMoveAction?: boolean };
  /** A pale picture shows where the part can go. */
  CMD_AVATAR_PART_HINT_SHOW: ReplaceOrder;
  CMD_AVATAR_PART_HINT_HIDE: SlotOrder;
  /** The new part is only visible where `drawDot` and `drawLine` have drawn, until it is submitted. */
  CMD_AVATAR_DRAW_MODE_BEGIN: SlotOrder & { readonly dstPartId: ManicurePartId };
  CMD_AVATAR_DRAW_MODE_CANCEL: SlotOrder;
  CMD_AVATAR_DRAW_MODE_SUBMIT: SlotOrder;
}

/** The pictures of a slot. */
interface Shown {
  nodes: Image[];
  partId: ManicurePartId | null;
  hintNodes: Image[];
  /** The part that is being painted in draw mode. */
  dstNodes: Image[];
  dstPartId: ManicurePartId | null;
}

const FINGERS = [1, 2, 3, 4, 5];
/** These types are cut to the shape of the nails, so they are rebuilt together with them. */
const CLIPPED_TYPES = [MPartType.VARNISH, MPartType.DECAL_FRONT, MPartType.DECAL_BOTTOM];

const MOVE = 0.3;
const FADE = 0.3;
const FALL = 50;
const HINT = { bright: 200 / 255, dim: 50 / 255, seconds: 1 };
/** A painted line is a row of dots. */
const DOT = { radius: 10, step: 4 };

function discard(nodes: readonly Image[]) {
  for (const node of nodes) {
    clearTween(node);
    mgrManicure.removeResNode(node);
  }
}

/** Draws a hand. A screen sends every change to the model first, and then to this view. */
export class ManicureAvatar extends ViewBase<{ structAvatar: sManicureAvatar }> {
  private readonly allParts: Record<number, Record<number, Shown>> = {};
  private nodeRootContainer: Container = { node: new Sprite(), normalizeScale: 1 };
  private readonly nodeShapeContainers = new Map<number, Container>();
  private readonly shapeClippers = new Map<number, Sprite>();
  private drawClipper: MaskClipper | null = null;
  private readonly drawShapeClippers = new Map<number, Sprite>();
  private readonly cusomtPartParents: Record<number, Sprite> = {};
  /** The number of the last request for a shape. It shows whether a mask that loads late is still wanted. */
  private shapeRequest = 0;

  private readonly commands: { [Name in keyof ViewCommands]: (order: ViewCommands[Name]) => void } = {
    CMD_AVATAR_PART_REPLACE: (order) => this.replace(order),
    CMD_AVATAR_PART_REMOVE: (order) => this.remove(order),
    CMD_AVATAR_PART_HINT_SHOW: (order) => this.showHint(order),
    CMD_AVATAR_PART_HINT_HIDE: ({ partType, index }) => this.hideHint(this.getPart(partType, index)),
    CMD_AVATAR_DRAW_MODE_BEGIN: (order) => this.beginDrawing(order),
    CMD_AVATAR_DRAW_MODE_CANCEL: ({ partType, index }) => this.cancelDrawing(this.getPart(partType, index)),
    CMD_AVATAR_DRAW_MODE_SUBMIT: (order) => this.submitDrawing(order),
  };

  /** Nothing can be placed before the layout files are loaded. */
  override create(created?: (success: boolean) => void) {
    loadManicureLayout(() => {
      if (!this.isDisposed) super.create(created);
    });
  }

  onCmd<Name extends keyof ViewCommands>(command: Name, order: ViewCommands[Name]) {
    const run = this.commands[command];
    if (run) this.callIfLoaded(() => run(order));
    else Logger.warn(`ManicureAvatar: unknown command ${command}`);
  }

  getPart(partType: ManicurePartTypeId, index: number): Shown {
    this.allParts[partType] ??= {};
    this.allParts[partType][index] ??= { nodes: [], partId: null, hintNodes: [], dstNodes: [], dstPartId: null };
    return this.allParts[partType][index];
  }
  /** Puts the pictures of this type into the given node. @public For a hand whose nails are in a node of their own. */
  registerCustomPartParent(partType: ManicurePartTypeId, parent: Sprite): this {
    this.cusomtPartParents[partType] = parent;
    return this;
  }

  // Building.

  refreshAll(hasEffect = false) {
    this.callIfLoaded(() => {
      this.refreshContainer();
      this.refreshBody();
      this.refreshShape(hasEffect);
      this.refreshRing();
      this.refreshHandDecoration();
      this.refreshWristDecoration();
      this.refreshPartType(MPartType.PET_DECORATION);
      this.refreshBackground();
    });
  }

  /** Boxes that only mark places. They contain no pictures. */
  refreshContainer() {
    const { resNode: root, context } = this;
    this.nodeRootContainer.node.destroy();
    for (const { node } of this.nodeShapeContainers.values()) node.destroy();
    this.nodeShapeContainers.clear();
    this.nodeRootContainer = { node: root.addChild(new Sprite()), normalizeScale: 1 };
    const nails = nailLayoutsOf(context.structAvatar.getPartId(MPartType.SHAPE) ?? 0);
    for (const [slot, { x, y, width, height, apx, apy, rotate, normalizeScale }] of Object.entries(nails)) {
      const node = root.addChild(new Sprite());
      const pivot = { pivotX: apx * width, pivotY: Math.abs(apy - 1) * height };
      Object.assign(node, { x, y: -y, width, height, rotation: rotate, ...pivot });
      this.nodeShapeContainers.set(Number(slot), { node, normalizeScale });
    }
  }

  private refreshBody() {
    const partId = this.context.structAvatar.getPartId(MPartType.BODY);
    const body = this.getPart(MPartType.BODY, 1);
    if (body.nodes.length > 0 || partId === null) return;
    body.nodes = this.buildPart(partId, 1);
    body.partId = partId;
  }

  /** Rebuilds the nails, and everything that is cut to their shape, as soon as their masks are loaded. */
  refreshShape(hasEffect: boolean) {
    const shape = this.context.structAvatar.getPartId(MPartType.SHAPE);
    if (shape === null) return;
    this.shapeRequest += 1;
    const request = this.shapeRequest;
    const loader = new ResLoader('ManicureAvatar');
    for (const finger of FINGERS) loader.add(maskOf(shape, finger), RES_TYPE.IMAGE);
    loader.setLoadingCallback(() => {
      if (this.isDisposed || request !== this.shapeRequest) return;
      this.clearNails();
      for (const finger of FINGERS) this.buildNail(shape, finger, hasEffect);
      this.refreshVarnish();
      this.refreshDecal();
      this.refreshNailDecoration();
    });
    loader.loadAll();
  }
  private clearNails() {
    for (const type of CLIPPED_TYPES) for (const finger of FINGERS) this.clearSlot(this.getPart(type, finger));
    this.drawClipper?.destroy();
    this.drawClipper = null;
    this.drawShapeClippers.clear();
    for (const clipper of this.shapeClippers.values()) clipper.parent?.destroy();
    this.shapeClippers.clear();
  }
  private buildNail(shape: ManicurePartId, finger: number, hasEffect: boolean) {
    const nail = this.getPart(MPartType.SHAPE, finger);
    discard(nail.nodes);
    nail.nodes = this.buildPart(shape, finger);
    nail.partId = shape;
    const [first] = nail.nodes;
    if (!first) return;
    const box = this.addMaskBox(this.resNode, first, maskOf(shape, finger));
    box.zOrder = first.zOrder;
    this.shapeClippers.set(finger, box.children[1]!);
    if (hasEffect) sparkleAt(first);
  }
  /**
   * Adds a box that is cut to the shape of the nail. Its first child is the mask, and its second one has the
   * coordinates of the view.
   */
  private addMaskBox(parent: Sprite, nail: Image, url: string): Sprite {
    const texture = mgrRes.tryLoadRes(url, RES_TYPE.IMAGE);
    const { width, height } = texture ?? nail;
    const box = parent.addChild(new Sprite());
    Object.assign(box, { width, height, x: nail.x - width / 2, y: nail.y - height / 2 });
    const mask = box.addChild(new Sprite());
    mask.texture = texture;
    box.mask = mask;
    const inner = box.addChild(new Sprite());
    inner.pos(Math.round(-box.x), Math.round(-box.y));
    return box;
  }

  private buildPart(partId: ManicurePartId, slot: number): Image[] {
    const type = db.get_manicure_part_type_db(db.get_manicure_part_db(partId)?.type);
    const usualParent = type?.bUseClipperParent ? this.shapeClippers.get(slot) : this.resNode;
    const parent = (type && this.cusomtPartParents[type.id]) ?? usualParent;
    const container = type?.bUseShapeContainer ? this.nodeShapeContainers.get(slot) : this.nodeRootContainer;
    // Varnish must wait until there are nails.
    if (!parent || !container) return [];
    return createPartPictures(partId, { slot, container, parent, root: this.resNode });
  }

  /** Updates the slots of a type from the model. Unchanged slots keep their pictures. */
  refreshPartType(partType: ManicurePartTypeId) {
    this.callIfLoaded(() => {
      for (const slot of slotsOf(partType)) {
        const shown = this.getPart(partType, slot);
        const partId = this.context.structAvatar.getPartId(partType, slot);
        if (shown.partId !== partId) {
          discard(shown.nodes.splice(0));
          shown.partId = null;
        }
        if (partId === null || shown.nodes.length > 0) continue;
        shown.nodes = this.buildPart(partId, slot);
        shown.partId = partId;
      }
    });
  }
  refreshVarnish() {
    this.refreshPartType(MPartType.VARNISH);
  }
  refreshDecal() {
    this.refreshPartType(MPartType.DECAL_BOTTOM);
    this.refreshPartType(MPartType.DECAL_FRONT);
  }
  refreshNailDecoration() {
    this.refreshPartType(MPartType.NAIL_DECORATION);
  }
  refreshRing() {
    this.refreshPartType(MPartType.RING);
  }
  refreshHandDecoration() {
    this.refreshPartType(MPartType.HAND_DECORATION);
  }
  refreshWristDecoration() {
    this.refreshPartType(MPartType.WRIST_DECORATION);
  }
  refreshBackground() {
    this.refreshPartType(MPartType.BACKGROUND);
  }

  // Changing.

  private replace({ partType, index, partId, worldPosition, bUndo }: ViewCommands['CMD_AVATAR_PART_REPLACE']) {
    if (partType === MPartType.SHAPE) {
      // All nails have the shape of the first slot, so only the order for that one rebuilds the hand.
      if (index === 1) this.refreshAll(true);
      return;
    }
    const shown = this.getPart(partType, index);
    if (!worldPosition || !db.get_manicure_part_type_db(partType)?.bMoveAction) {
      this.refreshPartType(partType);
      if (shown.nodes[0]) sparkleAt(shown.nodes[0]);
      return;
    }
    this.dropAway(shown);
    shown.nodes = this.buildPart(partId, index);
    shown.partId = partId;
    for (const [place, node] of shown.nodes.entries()) {
      const { x, y, rotation, scaleX } = node;
      const from = node.parent!.globalToLocal({ x: worldPosition.x, y: worldPosition.y });
      Object.assign(node, { x: from.x, y: from.y, rotation: 0, scaleX: 1, scaleY: 1 });
      const flight = tween(node).to(MOVE, { x, y, rotation, scaleX, scaleY: scaleX });
      if (place === 0 && !bUndo) flight.call(() => sparkleAt(node));
      flight.start();
    }
  }
  private remove({ partType, index, bSkipMoveAction }: ViewCommands['CMD_AVATAR_PART_REMOVE']) {
    if (partType === MPartType.SHAPE) this.refreshAll();
    else if (bSkipMoveAction || !db.get_manicure_part_type_db(partType)?.bMoveAction) this.refreshPartType(partType);
    else this.dropAway(this.getPart(partType, index));
  }
  /** The pictures sink a little and fade. */
  private dropAway(shown: Shown) {
    for (const node of shown.nodes) {
      clearTween(node);
      tween(node)
        .parallel(tween<Sprite>().by(MOVE, { y: FALL }, OPTION.SINE_OUT), tween<Sprite>().to(MOVE, { alpha: 0 }))
        .removeSelf()
        .start();
    }
    shown.nodes = [];
    shown.partId = null;
  }

  /** Lets a part that was just put on appear slowly. */
  fadeIn(partType: ManicurePartTypeId, index: number) {
    for (const node of this.getPart(partType, index).nodes) {
      node.alpha = 0;
      tween(node).to(FADE, PROP.ALPHA1).start();
    }
  }

  private showHint({ partType, index, partId }: ReplaceOrder) {
    const shown = this.getPart(partType, index);
    this.hideHint(shown);
    if (shown.partId !== null) return;
    shown.hintNodes = this.buildPart(partId, index);
    const { bright, dim, seconds } = HINT;
    for (const node of shown.hintNodes) {
      node.alpha = 0;
      const pulse = tween<Image>()
        .to(seconds, { alpha: bright }, OPTION.SINE_IN_OUT)
        .to(seconds, { alpha: dim }, OPTION.SINE_IN_OUT);
      tween(node).repeatForever(pulse).start();
    }
  }
  private hideHint(shown: Shown) {
    discard(shown.hintNodes.splice(0));
  }
  private clearSlot(shown: Shown) {
    discard(shown.nodes.splice(0));
    shown.partId = null;
    this.hideHint(shown);
    this.cancelDrawing(shown);
  }

  // Painting a new part over the old one.

  private getDrawClipper(): MaskClipper {
    if (this.drawClipper) return this.drawClipper;
    const clipper = this.resNode.addChild(new MaskClipper());
    clipper.zOrder = db.get_manicure_part_type_db(MPartType.VARNISH)?.orders[1] ?? 0;
    const shape = this.context.structAvatar.getPartId(MPartType.SHAPE)!;
    for (const finger of FINGERS) {
      const nail = this.getPart(MPartType.SHAPE, finger).nodes[0];
      if (!nail) continue;
      this.drawShapeClippers.set(finger, this.addMaskBox(clipper, nail, maskOf(shape, finger)).children[1]!);
    }
    this.drawClipper = clipper;
    return clipper;
  }
  private beginDrawing({ partType, index, dstPartId }: ViewCommands['CMD_AVATAR_DRAW_MODE_BEGIN']) {
    this.getDrawClipper().clear();
    const shown = this.getPart(partType, index);
    this.cancelDrawing(shown);
    const parent = this.drawShapeClippers.get(index);
    const container = this.nodeShapeContainers.get(index);
    if (!parent || !container) return;
    shown.dstNodes = createPartPictures(dstPartId, { slot: 1, container, parent, root: this.resNode });
    shown.dstPartId = dstPartId;
  }
  private cancelDrawing(shown: Shown) {
    discard(shown.dstNodes.splice(0));
    shown.dstPartId = null;
  }
  private submitDrawing({ partType, index }: SlotOrder) {
    const shown = this.getPart(partType, index);
    const clipper = this.shapeClippers.get(index);
    if (shown.dstNodes.length > 0 && clipper) {
      discard(shown.nodes);
      shown.nodes = shown.dstNodes;
      shown.partId = shown.dstPartId;
      shown.dstNodes = [];
      shown.dstPartId = null;
      for (const node of shown.nodes) clipper.addChild(node);
    }
    this.drawClipper?.clear();
  }
  /** @public For screens on which a finger paints the part. */
  drawDot({ x, y }: XY, radius = DOT.radius) {
    this.drawClipper?.drawDotWithWorldPos(x, y, radius);
  }
  /** @public For the same. */
  drawLine(from: XY, to: XY, radius = DOT.radius) {
    this.drawClipper?.drawLineWithWorldSpace(from.x, from.y, to.x, to.y, radius, 0, 0, DOT.step);
  }

  // Questions.

  /** The slot that is closest to a point of the stage. */
  calcNearestIndex(partType: ManicurePartTypeId, { x, y }: XY): Nearest {
    if (!this.callable) return [null, null];
    const nails = new Map([...this.nodeShapeContainers].map(([slot, { node }]) => [slot, node]));
    return nearestSlot(partType, this.resNode.globalToLocal({ x, y }), nails, this.resNode);
  }
  /** The slot for a thing that is dropped at this point, or null if it is too far away. */
  clacHitPartIndex(partType: ManicurePartTypeId, point: XY, extra = 0): number | null {
    const [slot, distance] = this.calcNearestIndex(partType, point);
    const { hitTestDistance = 0 } = db.get_manicure_part_type_db(partType) ?? {};
    return slot && distance !== null && distance <= hitTestDistance + extra ? slot : null;
  }
  /** @public For lists that show a nail's shape. */
  loadShapeSpriteFrame(shape: ManicurePartId, finger: number, loaded: (mask: Texture) => void) {
    mgrRes.loadImage(maskOf(shape, finger), (texture) => {
      if (texture) loaded(texture);
    });
  }

  override dispose() {
    for (const slots of Object.values(this.allParts)) for (const shown of Object.values(slots)) this.clearSlot(shown);
    super.dispose();
  }
}

/** The paint on a nail is cut to the first picture of the nail's shape. */
const maskOf = (shape: ManicurePartId, finger: number) =>
  db.get_manicure_shape_db_map()[shape]?.[finger - 1]?.resources[0]?.[1] ?? '';
