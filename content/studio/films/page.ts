/** The page in which the game's own player shows stills of films, with dressed figures. */
import { loader, stage } from '../../../src/platform';
import { loop } from '../../../src/platform/loop';
import { castFigures } from '../../../src/scripts/timeline/castFigures';
import type { FigureCue } from '../../../src/scripts/timeline/cues';
import { filmFile } from '../../../src/scripts/timeline/TimelineAsset';
import { TimelineNode } from '../../../src/scripts/timeline/TimelineNode';
import { nextFrame, StillSheet } from '../stills';

export interface Still {
  readonly frame: number;
  readonly caption: string;
  /** Marks where the finger will point. */
  readonly finger?: readonly [right: number, down: number];
}
/**
 * The stills must be in ascending order of frames, because the film only runs forward between
 * them.
 */
export interface Reel {
  readonly name: string;
  readonly figures: readonly FigureCue[];
  readonly stills: readonly Still[];
}

/**
 * Resolves when the film is loaded and its figures are cast. A failed load rejects only by way of
 * `STOPPED`; once the promise is settled, a later `STOPPED` changes nothing.
 */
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

/** Returns the sheet as a PNG in Base64. */
async function sheetOf(reels: readonly Reel[], columns: number): Promise<string> {
  // The sheet needs the number of stills of all reels together before the first one is added.
  const sheet = new StillSheet(reels.flatMap(({ stills }) => stills).length, columns);
  for (const reel of reels) {
    const film = await prepare(reel);
    const { director } = film;
    for (const node of stage.children) node.visible = false;
    director.createLight();
    loop.run(0);
    film.play();
    // Steps of half a frame stop the film close to the wanted one: for frame 46 it runs until at
    // least 45.9, and the 0.1 absorbs rounding.
    for (const { frame, caption, finger } of reel.stills) {
      // The film runs invisibly up to the frame, so that hair and particles are correct.
      while (director.elapsedTime * director.fps < frame - 0.1) loop.run(1000 / director.fps / 2);
      film.visible = true;
      sheet.add(caption, finger);
      film.visible = false;
    }
    director.stop();
    film.destroy();
  }
  return sheet.toBase64();
}

/**
 * The game is imported only after `basePath` is set; a static import would run before it. While it
 * loads, its nodes are hidden again in every frame, since new ones may have appeared.
 */
async function start() {
  loader.basePath = '/';
  await import('../../../src/start/main');
  const { mgrLoader } = await import('../../../src/start/mgrLoader');
  while (!mgrLoader.isComplete) {
    for (const node of stage.children) node.visible = false;
    await nextFrame();
  }
  // This comes last, so `studio` exists only once the game has loaded.
  Object.assign(globalThis, { studio: { sheetOf } });
}
start();
