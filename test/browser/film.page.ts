/**
 * A film in the running game: it covers the screen in every shot, shows the character in her dress, and waits for a
 * real press.
 */
import { FILM_CUES } from '../../src/features/collect/contracts/filmCues';
import { Sprite, stage } from '../../src/platform';
import { FRAME_MS, loop } from '../../src/platform/loop';
import { TestFilm } from '../../src/scripts/timeline/testing';
import { isLike, takePicture, tapCanvas } from './canvas';
import { startGame } from './doll.page';
import { wait } from './time';

/** What lies behind the film, and must never be visible. */
const HOLE = '#00ff00';
const RED_DRESS = '#e84850';
const EDGES = [2, 288, 573].flatMap((x) => [2, 300, 512, 700, 1021].map((y) => [x, y] as const));

/** Long frames save time. This many of them show the film's window three times. */
const STEP_MS = 150;
const LONGEST_RUN = 40;

/** Runs frames without drawing them; drawing would take minutes here. */
function runUnseen(film: TestFilm, isOver: () => boolean) {
  film.visible = false;
  for (let frame = 0; frame < LONGEST_RUN && !isOver(); frame++) loop.run(STEP_MS);
  film.visible = true;
}

export default async () => {
  await startGame();
  const film = new TestFilm(FILM_CUES.da_djqy);
  for (const node of stage.children) node.visible = false;
  while (film.frame === 0) await wait(20);
  const behind = stage.addChild(new Sprite());
  behind.graphics.drawRect(0, 0, 576, 1024, HOLE);
  stage.addChild(film);

  const problems: string[] = [];
  const lookAt = (frame: number) => {
    behind.visible = false;
    runUnseen(film, () => film.frame >= frame);
    behind.visible = true;
    const colorAt = takePicture();
    if (EDGES.some(([x, y]) => isLike(colorAt(x, y), HOLE, 30))) problems.push(`a hole at frame ${frame}`);
    return colorAt;
  };
  for (const frame of [30, 80]) lookAt(frame);
  const dress = lookAt(170)(288, 470);
  if (!isLike(dress, RED_DRESS, 45)) problems.push(`her dress is ${dress}`);

  runUnseen(film, () => film.frame > 207);
  if (!film.isWaitingForTap) problems.push('it does not wait for the tap');
  tapCanvas(388, 412);
  loop.run(FRAME_MS);
  if (film.frame < 207) problems.push('the tap does nothing');
  for (const frame of [220, 255, 340, 400]) lookAt(frame);
  runUnseen(film, () => film.destroyed);
  if (film.ends !== 1) problems.push(`it ended ${film.ends} times`);
  return problems;
};
