/** The page in which the game's own player shows stills of 2D figures. */
import { Sprite, stage, startPlatform, Templet } from '../../../src/platform';
import { palette } from '../../kit/theme/color';

export interface Still {
  readonly file: string;
  readonly animation: string;
  /** The fraction of the animation that has passed. */
  readonly phase: number;
  readonly caption: string;
}

const GROUND = '#f6e9fb';
/**
 * The stage shows one still at a time. Its height in design pixels, and how far above its bottom edge a figure stands.
 */
const HEIGHT = 430;
const FLOOR = 30;

function read(file: string): Promise<Templet> {
  const templet = new Templet();
  return new Promise((done, fail) => {
    templet.on('COMPLETE', templet, () => done(templet));
    templet.on('ERROR', templet, () => fail(new Error(`${file} cannot be read`)));
    templet.load(file);
  });
}

/** Returns the sheet as a PNG in Base64. */
async function sheetOf(stills: readonly Still[], columns: number): Promise<string> {
  const sheet = document.createElement('canvas');
  sheet.width = columns * innerWidth;
  sheet.height = Math.ceil(stills.length / columns) * innerHeight;
  const pen = sheet.getContext('2d')!;
  pen.fillStyle = GROUND;
  pen.fillRect(0, 0, sheet.width, sheet.height);
  Object.assign(pen, { font: '16px sans-serif', textAlign: 'center', fillStyle: palette.ink });
  const files = [...new Set(stills.map(({ file }) => file))];
  const templets = await Promise.all(files.map(read));

  stage.addChild(new Sprite()).graphics.drawRect(0, 0, stage.width, stage.height, GROUND);
  for (const [index, { file, animation, phase, caption }] of stills.entries()) {
    const figure = stage.addChild(templets[files.indexOf(file)]!.buildArmature(0));
    Object.assign(figure, { x: stage.width / 2, y: HEIGHT - FLOOR });
    figure.play(animation, false);
    figure.advance(phase * figure.animDuration(figure.animNames.indexOf(animation)));
    stage.draw();
    const left = (index % columns) * innerWidth;
    const top = Math.floor(index / columns) * innerHeight;
    pen.drawImage(document.querySelector('canvas')!, left, top, innerWidth, innerHeight);
    pen.fillText(caption, left + innerWidth / 2, top + innerHeight - 6);
    figure.destroy();
  }
  return sheet.toDataURL().split(',')[1]!;
}

startPlatform((HEIGHT * innerWidth) / innerHeight, HEIGHT, () => Object.assign(globalThis, { studio: { sheetOf } }));
