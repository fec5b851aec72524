/** The page in which the game's own player shows stills of films, with dressed figures. */
import { loader, stage, timer } from '../../../src/platform';
import { loop } from '../../../src/platform/loop';
import { castFigures } from '../../../src/scripts/timeline/castFigures';
import type { FigureCue } from '../../../src/scripts/timeline/cues';
import { filmFile } from '../../../src/scripts/timeline/TimelineAsset';
import { TimelineNode } from '../../../src/scripts/timeline/TimelineNode';

export interface Still {
  readonly frame: number;
  readonly caption: string;
  /** Marks where the finger will point. */
  readonly finger?: readonly [right: number, down: number];
}
export interface Reel {
  readonly name: string;
  readonly figures: readonly FigureCue[];
  readonly stills: readonly Still[];
}

/** The script of the sheet counts the draw calls here. */
declare const drawing: { isShown: boolean; drawCalls: number; triangles: number };

const CAPTION_HEIGHT = 20;
const DESIGN_HEIGHT = 1024;

function prepare({ name, figures }: Reel): Promise<TimelineNode> {
  const film = stage.addChild(new TimelineNode());
  film.visible = false;
  return new Promise((done, fail) => {
    film.director.once('STOPPED', film, () => fail(new Error(`The film ${name} cannot be loaded`)));
    film.load(filmFile(name), (success) => {
      if (success) castFigures(film, figures, () => done(film));
      else film.giveUp();
    });
  });
}

/** Runs the film invisibly up to the frame, so that hair and particles are correct, and draws it once. */
function show(film: TimelineNode, frame: number) {
  const { director } = film;
  while (director.elapsedTime * director.fps < frame - 0.1) loop.run(1000 / director.fps / 2);
  film.visible = true;
  Object.assign(drawing, { isShown: true, drawCalls: 0, triangles: 0 });
  stage.draw();
  drawing.isShown = false;
  film.visible = false;
}

/** Returns the sheet as a PNG in Base64. */
async function sheetOf(reels: readonly Reel[], columns: number): Promise<string> {
  const cellHeight = innerHeight + CAPTION_HEIGHT;
  const sheet = document.createElement('canvas');
  sheet.width = columns * innerWidth;
  sheet.height = Math.ceil(reels.flatMap(({ stills }) => stills).length / columns) * cellHeight;
  const pen = sheet.getContext('2d')!;
  Object.assign(pen, { font: '15px sans-serif', textAlign: 'center', strokeStyle: '#00e0a0', lineWidth: 2 });

  let cell = 0;
  for (const reel of reels) {
    const film = await prepare(reel);
    for (const node of stage.children) node.visible = false;
    film.director.createLight();
    loop.run(0);
    film.play();
    for (const { frame, caption, finger } of reel.stills) {
      show(film, frame);
      pen.resetTransform();
      pen.translate((cell % columns) * innerWidth, Math.floor(cell / columns) * cellHeight);
      pen.fillStyle = '#f6e9fb';
      pen.fillRect(0, 0, innerWidth, cellHeight);
      pen.drawImage(document.querySelector('canvas')!, 0, 0, innerWidth - 2, innerHeight);
      pen.fillStyle = '#5d3a70';
      pen.fillText(
        `${caption} (${drawing.drawCalls}, ${Math.round(drawing.triangles / 1000)}k)`,
        innerWidth / 2,
        cellHeight - 5,
      );
      const scale = innerHeight / Math.max(DESIGN_HEIGHT, stage.height);
      if (finger) pen.strokeRect(innerWidth / 2 + finger[0] * scale - 4, innerHeight / 2 + finger[1] * scale - 4, 8, 8);
      cell += 1;
    }
    film.director.stop();
    film.destroy();
  }
  return sheet.toDataURL().split(',')[1]!;
}

async function start() {
  loader.basePath = '/';
  await import('../../../src/start/main');
  const { mgrLoader } = await import('../../../src/start/mgrLoader');
  while (!mgrLoader.isComplete) {
    for (const node of stage.children) node.visible = false;
    await new Promise<void>((next) => timer.frameOnce(1, {}, next));
  }
  Object.assign(globalThis, { studio: { sheetOf } });
}
start();
