/**
 * Pictures, masks, filters and texts of 2D nodes: each case draws into its own cell and lists the expected colours of
 * pixels.
 */
import {
  BitmapFont,
  ColorFilter,
  Image,
  Label,
  loader,
  ProgressBar,
  Rectangle,
  RenderTexture,
  Sprite,
  stage,
  Templet,
  Text,
  Texture,
  Texture2D,
  toUtf8,
} from '../../src/platform';
import { gl } from '../../src/platform/gl';
import type { SkeletonFile } from '../../src/platform/skeleton/skeletonFile';
import {
  BLUE,
  compare,
  disc,
  fourColors,
  GREEN,
  type Look,
  RED,
  show,
  startStage,
  takePicture,
  YELLOW,
} from './canvas';

/**
 * Six cells of 96 fill the 576 pixels of the stage's width. A case must stay inside its 96 x 96,
 * or it spoils the pixels of a neighbour.
 */
const CELL = 96;
const COLUMNS = 6;
const GROUND = '#ffffff';

/**
 * The offset goes into the drawing and not into the node, which stays at 0,0. Cases that need a
 * moved node call `pos` or set `x` themselves.
 */
function rect(x: number, y: number, width: number, height: number, color: string): Sprite {
  const node = new Sprite();
  node.graphics.drawRect(x, y, width, height, color);
  return node;
}

/**
 * The order of the entries decides which cell a case gets, and the points of a look are relative
 * to that cell. The cases share one stage, so a case that calls `stage.draw()` also draws the
 * cells filled before it.
 */
const cases: Record<string, (cell: Sprite) => Look> = {
  'a picture is stretched to the size of its node'(cell) {
    const node = show(cell, fourColors());
    // Setting the width alone leaves the height at 40. The quarters, 20 wide in the picture,
    // become 40 wide, so x 30 is still red and green begins at 40.
    node.width = 80;
    return { '30,10': RED, '70,5': GREEN, '10,35': BLUE, '78,38': YELLOW, '85,10': GROUND };
  },
  'a region partly outside shows nothing there'(cell) {
    // The region asks for 40 x 40 from 20,20 on, but the picture ends at 40. The node shows 20 x
    // 20 yellow pixels and nothing beyond them.
    show(cell, Texture.cut(fourColors(), 20, 20, 40, 40));
    return { '5,5': YELLOW, '19,19': YELLOW, '25,5': GROUND, '5,25': GROUND };
  },
  'a region of a region, moved inside the node'(cell) {
    // The offsets add up: 10 + 5 across and 0 + 15 down give 15,15 in the picture, so the 10 x 10
    // region has the meeting point of the four colours in its middle. The last two numbers move it
    // to 40,50 in the node, where red ends at 45 and green at 50.
    show(cell, Texture.cut(Texture.cut(fourColors(), 10, 0, 30, 40), 5, 15, 10, 10, 40, 50));
    return { '41,51': RED, '47,51': GREEN, '41,58': BLUE, '47,58': YELLOW, '5,5': GROUND, '52,52': GROUND };
  },
  'a progress bar is as long as its value'(cell) {
    const node = cell.addChild(new ProgressBar());
    node.texture = fourColors();
    node.width = 80;
    // Half of 80 makes the bar 40 long. Green at x 30 shows that the whole picture is squeezed
    // into that length; a stretched picture that was cut off would still be red there.
    node.value = 0.5;
    return { '10,10': RED, '30,10': GREEN, '45,10': GROUND };
  },
  'borders keep their size'(cell) {
    const node = cell.addChild(new Image());
    node.texture = fourColors();
    // The left and top borders of 20 hold exactly the red quarter, so red ends at 20 however large
    // the node is. Plain stretching to 90 would keep x 23 red until 45.
    node.sizeGrid = '20,5,5,20';
    node.width = 90;
    node.height = 60;
    return { '18,18': RED, '23,18': GREEN, '18,23': BLUE, '88,58': YELLOW };
  },
  'the middle is tiled'(cell) {
    const node = cell.addChild(new Image());
    node.texture = fourColors();
    // With the last number the middle repeats instead of stretching. It is the 20 x 20 part from
    // 10,10 on, so tiles begin at 10, 30 and 50: x 12 is red, 22 green, and 32 red again.
    node.sizeGrid = '10,10,10,10,1';
    node.width = 80;
    node.height = 80;
    return { '12,12': RED, '22,12': GREEN, '32,12': RED, '42,22': YELLOW, '62,52': GREEN };
  },
  'a half-transparent picture keeps its colour'(cell) {
    // The black ground makes a wrong use of alpha visible: half of 255 is 128, while red
    // multiplied by its alpha twice would come out as 64.
    cell.addChild(rect(0, 0, 40, 40, '#000000'));
    show(cell, disc('rgba(255,0,0,0.5)'));
    return { '20,20': '#800000' };
  },

  'a mask of shapes in the space of its node'(cell) {
    const node = cell.addChild(rect(0, 0, 80, 80, RED));
    node.pos(5, 5);
    // This mask has no parent, so its place counts from the node it masks. The node is at 5,5,
    // which puts the opening at 15 to 35; without that shift, 12,12 would be red.
    node.mask = rect(10, 10, 20, 20, BLUE);
    return { '20,20': RED, '12,12': GROUND, '40,20': GROUND };
  },
  'a node that is drawn once is clipped where its mask lies'(cell) {
    const still = cell.addChild(new Sprite());
    const node = still.addChild(new Sprite());
    // The child reaches from -80 to 240; a quarter of that, moved by 20, covers 0 to 80. The mask
    // hangs beside the node and not in it, so it keeps its own 10 to 70, unscaled.
    Object.assign(node, { x: 20, y: 20, scaleX: 0.25, scaleY: 0.25 });
    node.addChild(rect(-80, -80, 320, 320, RED));
    node.mask = still.addChild(rect(10, 10, 60, 60, BLUE));
    still.isStill = true;
    return { '5,5': GROUND, '12,12': RED, '60,60': RED, '75,75': GROUND };
  },
  'a hidden mask elsewhere in the tree, under a hidden node'(cell) {
    const node = cell.addChild(rect(0, 0, 80, 80, RED));
    node.scaleX = 0.5;
    const hidden = cell.addChild(new Sprite());
    hidden.visible = false;
    hidden.pos(20, 30);
    const mask = hidden.addChild(rect(0, 0, 10, 10, BLUE));
    mask.visible = false;
    node.mask = mask;
    // Moved after it became a mask: the opening must follow to 25 to 35. At 22,32, inside the old
    // place, nothing may be left. The halved width of the masked node must not shrink the opening
    // either.
    hidden.x = 25;
    return { '27,32': RED, '33,38': RED, '22,32': GROUND, '27,42': GROUND };
  },
  'the alpha of a picture masks, whether it is black or not'(cell) {
    const node = cell.addChild(rect(0, 0, 80, 80, RED));
    const mask = new Sprite();
    // A black mask tells alpha from brightness: if brightness masked, nothing of the red would be
    // left.
    mask.texture = disc('#000000');
    node.mask = mask;
    return { '20,20': RED, '2,2': GROUND, '60,20': GROUND };
  },
  'masks nest, and a fading node fades once'(cell) {
    const outer = cell.addChild(new Sprite());
    outer.alpha = 0.5;
    const mask = new Sprite();
    mask.texture = disc('#ffffff');
    outer.mask = mask;
    const inner = outer.addChild(rect(0, 0, 80, 80, RED));
    inner.mask = rect(20, 0, 80, 80, BLUE);
    // 30,20 lies in both masks, 10,20 in the disc alone, and 39,2 in the inner rectangle but
    // outside the round edge. Red at half strength over white gives `#ff8080`; fading both the
    // group and its child would give a paler colour.
    return { '30,20': '#ff8080', '10,20': GROUND, '39,2': GROUND, '50,20': GROUND };
  },
  'without its mask a node is visible again'(cell) {
    const node = cell.addChild(rect(0, 0, 40, 40, RED));
    const mask = cell.addChild(rect(0, 0, 10, 10, BLUE));
    node.mask = mask;
    // A node that serves as a mask is not drawn itself. Once released it is, so the blue square
    // appears over the red one.
    node.mask = null;
    return { '5,5': BLUE, '30,30': RED };
  },
  'a destroyed mask no longer masks, and a flat node does no harm'(cell) {
    const node = cell.addChild(rect(0, 0, 40, 40, RED));
    const mask = cell.addChild(rect(0, 0, 10, 10, BLUE));
    node.mask = mask;
    const flat = cell.addChild(rect(0, 0, 40, 40, BLUE));
    flat.mask = show(cell, disc(GREEN));
    // A width of 0 leaves a matrix without an inverse, so the mask cannot be converted into the
    // space of this node. The green disc must stay unseen too: 30,30 lies inside it and is
    // expected red.
    flat.scaleX = 0;
    // Draws while both masks are in use, so that the changes below meet a tree that has been drawn
    // before.
    stage.draw();
    mask.destroy();
    flat.pos(45, 0);
    return { '5,5': RED, '30,30': RED, '65,20': GROUND };
  },
  'a clipping rectangle and a mask together'(cell) {
    const node = cell.addChild(rect(0, 0, 80, 80, RED));
    node.scrollRect = new Rectangle(0, 0, 30, 80);
    node.mask = rect(20, 20, 40, 40, BLUE);
    // Replaced after the mask was set, so that neither setter may undo the other. The clip to 40
    // and the mask from 20 leave 20 to 40; with the first rectangle, 35,30 would be empty.
    node.scrollRect = new Rectangle(0, 0, 40, 80);
    return { '35,30': RED, '45,30': GROUND, '15,30': GROUND };
  },

  'contrast and brightness at their lowest leave one colour'(cell) {
    for (const [index, filter] of [
      new ColorFilter().adjustContrast(-100),
      new ColorFilter().adjustBrightness(-100).color(0, 100, 200),
      new ColorFilter().color(0, 100, 200).adjustBrightness(-100),
    ].entries()) {
      const node = show(cell, fourColors());
      // Gives the places 0,0, then 48,0, then 0,48. The pictures are 40 wide and high, so they do
      // not touch.
      node.pos((index % 2) * 48, index < 2 ? 0 : 48);
      node.filters = [filter];
    }
    // Two opposite corners of the first two pictures are read, red and yellow before the filter,
    // to show that one colour is left. The second and third filters hold the same steps in a
    // different order and must both end at 0, 100, 200.
    return { '5,5': '#808080', '35,35': '#808080', '53,5': '#0064c8', '83,35': '#0064c8', '5,53': '#0064c8' };
  },
  'the faded look covers everything below the node and keeps holes'(cell) {
    const node = cell.addChild(new Sprite());
    node.addChild(rect(0, 0, 40, 40, '#808080'));
    show(node, disc(GREEN)).x = 45;
    node.gray = true;
    // 46,1 is in the transparent corner of the disc, which starts at x 45. A filter that also
    // coloured empty pixels would show there.
    return { '5,5': '#a395c8', '65,20': '#86ccb5', '46,1': GROUND };
  },
  'a child erases only from its own layer'(cell) {
    cell.addChild(rect(0, 0, 80, 80, BLUE));
    const layer = cell.addChild(rect(0, 0, 60, 60, RED));
    // Gives the red node and its children a picture of their own. The eraser cuts a hole into that
    // one and the blue below shows through; without it the blue would be erased as well.
    layer.cacheAsBitmap = true;
    const eraser = layer.addChild(new Sprite());
    eraser.blendMode = 'destination-out';
    eraser.addChild(rect(10, 10, 20, 20, '#ffffff'));
    return { '5,5': RED, '20,20': BLUE, '70,70': BLUE };
  },

  'a picture that was drawn into has its top row first'(cell) {
    const picture = new RenderTexture(40, 40);
    const node = rect(0, 0, 10, 10, RED);
    node.pos(5, 0);
    // The place of the node adds to that given to `drawNode`: 5 + 10 puts red at x 15 to 25, and
    // this child at 25 to 35 down.
    node.addChild(rect(0, 20, 10, 10, '#0000ff80'));
    picture.drawNode(node, 10, 5);
    picture.drawNode(rect(0, 0, 5, 5, GREEN), 0, 0);
    show(cell, picture);
    // `getPixels` gives colours multiplied by their alpha: half-transparent blue reads as
    // 0,0,128,128 and not 0,0,255,128.
    const read = (x: number, y: number) => [...picture.getPixels(x, y, 1, 1)].join();
    const pixels = [read(20, 10), read(20, 30), read(2, 2), read(2, 39)];
    const wanted = ['255,0,0,255', '0,0,128,128', '0,255,0,255', '0,0,0,0'];
    const isRight = pixels.join(' ') === wanted.join(' ');
    // A look can state pixels on the screen and nothing else, so the result of the reading is
    // shown as a green or red tile.
    cell.addChild(rect(60, 60, 10, 10, isRight ? GREEN : RED));
    return { '20,10': RED, '20,30': '#7f7fff', '2,2': GREEN, '2,39': GROUND, '65,65': GREEN };
  },
  'a node on the stage stays there when it is drawn into a picture'(cell) {
    const below = cell.addChild(rect(0, 0, 20, 20, RED));
    cell.addChild(rect(10, 0, 20, 20, BLUE));
    const picture = new RenderTexture(20, 20);
    picture.drawNode(below, 0, 0);
    new RenderTexture(20, 20).drawNode(below, 0, 0);
    // Without this the first drawing, which filled the picture, would stay above the second one,
    // which starts at y 10, and 55,5 would be red.
    picture.clear();
    picture.drawNode(below, 0, 10);
    show(cell, picture).x = 50;
    return { '5,5': RED, '15,5': BLUE, '55,5': GROUND, '55,15': RED };
  },
  'pixels are written and read without changes'(cell) {
    const picture = new Texture2D(2, 2);
    const node = show(cell, picture);
    node.width = node.height = 40;
    // Two pixels are spread over 40; without `point` their colours would run into each other and
    // 35,5 would not be pure green.
    picture.filterMode = 'point';
    const pixels = Uint8Array.from([255, 0, 0, 255, 0, 255, 0, 255, 0, 0, 255, 255, 0, 0, 0, 0]);
    picture.setPixels(pixels);
    const target = new RenderTexture(2, 2);
    target.setPixels(picture.getPixels());
    show(cell, target).pos(60, 0);
    const isSame = `${target.getPixels()}` === `${pixels}`;
    cell.addChild(rect(60, 60, 10, 10, isSame ? GREEN : RED));
    // The copy at 60,0 is shown at its real size of 2 x 2, so 60,1 is the first pixel of its
    // second row.
    return { '5,5': RED, '35,5': GREEN, '5,35': BLUE, '38,38': GROUND, '60,0': RED, '60,1': BLUE, '65,65': GREEN };
  },
  'nodes with a destroyed picture show nothing'(cell) {
    const texture = fourColors();
    show(cell, texture);
    show(cell, Texture.cut(texture, 0, 0, 20, 20)).x = 50;
    cell.addChild(rect(0, 50, 20, 20, GREEN));
    stage.draw();
    // The second node shows a region of the same picture, so both go blank at once. The draw
    // before makes sure that the picture was in use.
    texture.destroy(true);
    return { '5,5': GROUND, '55,5': GROUND, '5,55': GREEN };
  },

  'a figure wears its skin, and keeps the first one when it shares'(cell) {
    const file: SkeletonFile = {
      format: 'skeleton-1',
      bones: [{ name: 'body', x: 20, y: 20, rotation: 90 }],
      slots: [{ name: 'dress', bone: 'body' }],
      skins: { day: { dress: { image: 'day.png' } }, night: { dress: { image: 'night.png', scaleX: 0.5 } } },
      animations: [{ name: 'dim', duration: 1, slots: { dress: { color: [[0, '#808080']] } } }],
    };
    loader.putRes('day.png', 'image', fourColors());
    loader.putRes('night.png', 'image', disc(GREEN));
    loader.putRes('girl.sk', 'buffer', toUtf8(JSON.stringify(file)));
    const templet = new Templet();
    templet.load('girl.sk');
    const own = cell.addChild(templet.buildArmature(1));
    own.showSkin('night');
    // Built with 0 where the first figure has 1: `showSkin` has no effect on this one, which keeps
    // `day`. The `#808080` of the animation halves each colour, so red shows as `#800000`.
    const sharing = cell.addChild(templet.buildArmature(0));
    sharing.x = 45;
    sharing.showSkin('night');
    sharing.play('dim', true);
    // Turned by 90 degrees: the blue quarter is now at the top left.
    return { '20,20': GREEN, '20,5': GROUND, '5,20': GREEN, '50,5': '#000080', '80,5': '#800000', '50,35': '#808000' };
  },

  'a font of pictures, even one that loads late'(cell) {
    const label = cell.addChild(new Label());
    Object.assign(label, { font: 'numbers', fontSize: 40, text: '1?2', align: 'right', width: 90 });
    // Draws the label while its font is unknown, so the later registration has to lay out the text
    // again.
    stage.draw();
    const font = new BitmapFont();
    font.texture = fourColors();
    font.fontSize = 20;
    font.glyphs[49] = { texture: Texture.cut(font.texture, 0, 0, 20, 20), advance: 20 };
    font.glyphs[50] = { texture: Texture.cut(font.texture, 20, 20, 10, 10, 0, 10), advance: 10 };
    Text.registerBitmapFont('numbers', font);
    // The size 40 is twice that of the font, so `1` takes 40 and `2` takes 20; `?` has no glyph
    // and takes nothing. Right-aligned in 90, the text starts at x 30 and `2` at 70. The offset of
    // 10 in its glyph becomes 20, so 72,12 is empty and 72,30 is yellow.
    return { '32,10': RED, '68,40': RED, '72,12': GROUND, '72,30': YELLOW, '88,40': YELLOW, '20,20': GROUND };
  },
  'a text fills its box and nothing else'(cell) {
    Object.assign(cell.addChild(new Label()), { bgColor: BLUE, width: 10, height: 10 });
    const label = cell.addChild(new Label());
    Object.assign(label, { text: '■', fontSize: 40, color: RED, bgColor: YELLOW, x: 20, y: 20 });
    // The second label has no size of its own, so its background must fit the text: it begins at
    // 20,20 and has ended by y 70.
    return { '5,5': BLUE, '40,44': RED, '22,22': YELLOW, '10,44': GROUND, '40,70': GROUND };
  },
};

/** Returns a line for every pixel that is wrong. */
export default async function run(): Promise<string[]> {
  await startStage();
  // Drawn by the stage itself and so below every cell; it is the ground that looks expect where
  // nothing is drawn.
  stage.graphics.drawRect(0, 0, 576, 1024, GROUND);
  const looks = Object.entries(cases).map(([name, draw], index) => {
    const cell = stage.addChild(new Sprite());
    cell.pos((index % COLUMNS) * CELL, Math.floor(index / COLUMNS) * CELL);
    return { name, cell, look: draw(cell) };
  });
  stage.draw();
  // Takes a new picture on each call, because the same looks are compared again after the memory
  // has been freed.
  const check = () => {
    const colorAt = takePicture();
    return looks.flatMap(({ name, cell, look }) => compare(name, look, colorAt, cell));
  };
  const faults = check();

  // This happens to covered screens when memory is short.
  const before = loader.gpuMemory;
  // Must come before any further drawing, which would send the pictures again. The number of
  // textures is counted after this step, so that a drop can come from `freeLayers` alone.
  loader.unloadUnseen(-1, 0);
  if (loader.gpuMemory >= before) faults.push('no picture has left the GPU');
  const sent = countSent();
  loader.freeLayers();
  if (countSent() >= sent) faults.push('no layer has left the GPU');
  stage.draw();
  // Equality is wanted: less means that a picture is missing, more that something was sent twice.
  // The pixels are then compared once more.
  if (loader.gpuMemory !== before) faults.push('not all visible pictures are on the GPU again');
  faults.push(...check());

  // Comes last because it makes PixiJS throw away what it does not use and leaves that setting in
  // place.
  return staysSent(fourColors()) ? faults : [...faults, 'a picture that was not visible for a while is sent again'];
}

/** PixiJS keeps an empty place for what has left. */
const countSent = () => gl.pixi!.texture.managedTextures.filter(Boolean).length;

/** Lets PixiJS free everything that is not in use. */
function staysSent({ bitmap }: Texture): boolean {
  const { gc, texture } = gl.pixi!;
  const sent = texture.getGlSource(bitmap.pixiSource);
  // With a limit below 0, even a picture used a moment ago counts as idle for too long. If it was
  // thrown away, `getGlSource` makes a new object and the comparison fails.
  gc.maxUnusedTime = -1;
  gc.run();
  return texture.getGlSource(bitmap.pixiSource) === sent;
}
