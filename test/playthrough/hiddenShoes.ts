/**
 * Wherever a doll stands on a screen, her crown, her shoes and what she holds must be visible, because a child has
 * chosen them. And no figure may stand in front of another's face.
 */
import type { RoleAvatar } from '../../src/avatar/doll/RoleAvatar';
import { type Camera, type Sprite, type Sprite3D, Vector3 } from '../../src/platform';
import type { Game } from './Game';
import { findOpen, isScene } from './onScreen';

/** Blocks touches, and is invisible. */
const INVISIBLE = 'res/ui/kit/clear.png';
/** A picture starts with its shadow, which covers nothing. */
const SHADOW = 18;
/** Drawn figures, and how far down their faces, knees and shoes are. */
const FIGURES = /^res\/icon\/(character|character\/large|suit|suitPosed)\/\d+\.png$/;
const FACE = 0.16;
const KNEES = 0.78;
const SOLES = 0.97;
/** Who stands so many metres farther away than another doll is behind her. */
const BEHIND = 0.5;
/** How far a doll's feet are from her middle, in pixels. */
const FEET = 24;

/** The player's doll, or another character. */
const isDoll = (node: Sprite3D) => 'getPartByType' in node || 'onceAnimExit' in node;
const isCamera = (node: Sprite3D): node is Camera => 'worldToViewport' in node;
const activeIn = (node: Sprite3D): Sprite3D[] => (node.active ? [node, ...node.children.flatMap(activeIn)] : []);
/** What is visible on a screen, in the order in which it is drawn. */
function shownIn(node: Sprite): Sprite[] {
  return node.visible && node.alpha > 0 ? [node, ...node.children.flatMap(shownIn)] : [];
}

const urlOf = ({ texture }: Sprite) => texture!.url;
/** The nodes among these whose pictures cover a place. */
function covering(nodes: readonly Sprite[], x: number, y: number): Sprite[] {
  return nodes.filter((node) => {
    const from = node.localToGlobal({ x: 0, y: 0 });
    const to = node.localToGlobal({ x: node.width, y: node.height });
    // A mirrored picture goes to the left.
    const isOver = from.x < x !== to.x < x && from.y < y - SHADOW && to.y > y;
    return isOver && node.texture && node.texture.url !== INVISIBLE;
  });
}
/** Whether a place lies in the lists and other windows through which a node is seen. */
function isInWindows({ parent }: Sprite, x: number, y: number): boolean {
  if (!parent) return true;
  const inside = parent.globalToLocal({ x, y });
  return (!parent.scrollRect || parent.scrollRect.contains(inside.x, inside.y)) && isInWindows(parent, x, y);
}
/** What hides the shoes of a drawn figure, and hardly more of her: who looks over a board shows no knees either. */
function overDrawnShoes(figure: Sprite, inFront: readonly Sprite[]): Sprite[] {
  const middle = figure.width / 2;
  const knees = figure.localToGlobal({ x: middle, y: figure.height * KNEES });
  const soles = figure.localToGlobal({ x: middle, y: figure.height * SOLES });
  if (!isInWindows(figure, soles.x, soles.y)) return [];
  return covering(inFront, knees.x, knees.y).length > 0 ? [] : covering(inFront, soles.x, soles.y);
}

const isFigure = ({ texture }: Sprite) => FIGURES.test(texture?.url ?? '');
/** The drawn figures on this screen that stand in front of another figure's face. */
export function beforeFaces(game: Game, name: string): string[] {
  const panel = findOpen(game, name);
  const figures = panel ? shownIn(panel.resNode).filter(isFigure) : [];
  return figures.flatMap((figure, index) => {
    const { x, y } = figure.localToGlobal({ x: figure.width / 2, y: figure.height * FACE });
    return covering(figures.slice(index + 1), x, y).map(urlOf);
  });
}

/**
 * The pictures that cover the dolls on this screen at a height above their soles, in metres, and so many pixels beside
 * their middle. A text that floats over all screens for a moment is one of them.
 */
function overDolls(game: Game, name: string, height: number, beside: number): string[] {
  const nodes = [findOpen(game, name)?.resNode, game.playtest.find('PanelTip')];
  const shown = nodes.flatMap((node) => (node ? shownIn(node) : []));
  const { clientScaleX, clientScaleY } = game.stage;
  const covers = shown.filter(isScene).flatMap((scene) => {
    const inFront = shown.slice(shown.indexOf(scene) + 1);
    const nodes = activeIn(scene.root);
    const camera = nodes.find(isCamera);
    if (!camera) return [];
    return nodes.filter(isDoll).flatMap(({ transform: { position } }) => {
      position.y += height;
      const { x, y } = camera.worldToViewport(position);
      return [-beside, beside].flatMap((aside) => covering(inFront, x / clientScaleX + aside, y / clientScaleY));
    });
  });
  return covers.map(urlOf);
}

/** The share of what a doll holds that lies behind pictures of this screen. */
export function hiddenInHerHand(game: Game, name: string, doll: RoleAvatar): number {
  const shown = shownIn(findOpen(game, name)!.resNode);
  const scene = shown.filter(isScene).find(({ root }) => activeIn(root).includes(doll))!;
  const camera = activeIn(scene.root).find(isCamera)!;
  const inFront = shown.slice(shown.indexOf(scene) + 1);
  const { renderer } = doll.getShouChi()!.views[0]!.model!;
  const corners = renderer!.mesh!.getPositions();
  const { worldMatrix } = renderer!.owner.transform;
  const { clientScaleX, clientScaleY } = game.stage;
  let hidden = 0;
  for (let at = 0; at < corners.length; at += 3) {
    const corner = new Vector3(corners[at], corners[at + 1], corners[at + 2]);
    const { x, y } = camera.worldToViewport(worldMatrix.transformCoordinate(corner, corner));
    if (covering(inFront, x / clientScaleX, y / clientScaleY).length > 0) hidden += 1;
  }
  return hidden / (corners.length / 3);
}

/** How many dolls stand behind others on this screen, not beside them or outside of the picture. */
export function dollsBehind(game: Game, name: string): number {
  const panel = findOpen(game, name);
  const scenes = panel ? shownIn(panel.resNode).filter(isScene) : [];
  return scenes.flatMap((scene) => {
    const nodes = activeIn(scene.root);
    const camera = nodes.find(isCamera);
    if (!camera) return [];
    const seen = nodes.filter(isDoll).filter(({ transform }) => {
      const { x } = camera.worldToViewport(transform.position);
      return x > 0 && x < game.stage.width * game.stage.clientScaleX;
    });
    const places = seen.map(({ transform }) => transform.position.z);
    return places.filter((z) => z < Math.max(...places) - BEHIND);
  }).length;
}

/** The pictures that cover the face of a doll on this screen. */
export const overHerFace = (game: Game, name: string) => overDolls(game, name, 1.4, 48);
/** The pictures that cover her forehead. A bubble may only touch her hair. */
export const overHerForehead = (game: Game, name: string) => overDolls(game, name, 1.5, 24);
/** The pictures that cover her crown, or another headdress. */
export const overHerCrown = (game: Game, name: string) => overDolls(game, name, 1.62, 24);

/** The pictures that cover the shoes of a doll on this screen, or those of a drawn figure. */
export function overHerShoes(game: Game, name: string): string[] {
  const panel = findOpen(game, name);
  if (!panel) return [];
  const shown = shownIn(panel.resNode);
  const drawn = shown.flatMap((node, index) => (isFigure(node) ? overDrawnShoes(node, shown.slice(index + 1)) : []));
  return [...drawn.map(urlOf), ...overDolls(game, name, 0, FEET)];
}
