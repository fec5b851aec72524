/** The SDK draws by itself, above the game and without the game's panels. These are the nodes that it uses. */
import { Image, Label, Sprite, stage } from '../../platform';

const ABOVE_THE_GAME = 40_000;

/** A position and a size inside a parent. */
export interface Area {
  readonly x?: number;
  readonly y?: number;
  readonly width: number;
  readonly height: number;
}

let root: Sprite | null = null;

/** Returns the parent of all drawings of the SDK. Its coordinates are those of the stage. */
export function getRootNode(): Sprite {
  if (!root || root.destroyed) {
    root = stage.addChild(new Sprite());
    root.name = '__cvsdk_ui_node_root__';
    root.zOrder = ABOVE_THE_GAME;
  }
  return root;
}

/** Adds a plain node, filled if a colour is given. */
export function addBox(parent: Sprite, area: Area, color = ''): Sprite {
  const box = parent.addChild(Object.assign(new Sprite(), area));
  if (color) box.graphics.drawRect(0, 0, area.width, area.height, color);
  return box;
}

/** Adds a node that covers the game and catches its touches. */
export function addShade(name: string, color: string): Sprite {
  const shade = addBox(getRootNode(), { width: stage.width, height: stage.height }, color);
  shade.name = name;
  shade.mouseEnabled = true;
  return shade;
}

/** Returns an area of this size in the middle of the stage. */
export function inMiddle(width: number, height: number): Required<Area> {
  return { x: (stage.width - width) / 2, y: (stage.height - height) / 2, width, height };
}

export function addPicture(parent: Sprite, skin: string, area: Area, sizeGrid = ''): Image {
  return parent.addChild(Object.assign(new Image(), area, { sizeGrid, skin }));
}

/** Creates a text, by default white and 20 high. */
export function createLabel(text: string, look: Partial<Label>): Label {
  return Object.assign(new Label(), { fontSize: 20, color: '#ffffff' }, look, { text });
}

export function addLabel(parent: Sprite, text: string, look: Partial<Label>): Label {
  return parent.addChild(createLabel(text, look));
}

/** A label with this look is centred in its own box. */
export const CENTRED = { align: 'center', valign: 'middle' } as const;
