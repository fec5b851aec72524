/** For tests: plays a film by its cues, like the owner of a film. */
import type { FilmCues, NamedCues } from './cues';
import { after, type Deed, FPS, goOn } from './deeds';
import { type FilmScript, StoryFilm } from './StoryFilm';

/** Seconds for which a picture is held if no finger asks for a tap. */
const HOLD = 1;

/** What leads from a frame past the next stop of the film, unless a tap does. */
function leave(from: number, stop: FilmCues['stops'][number] | undefined): Deed[] {
  return stop && !stop.finger ? [after((stop.window[1] - from) / FPS + HOLD, goOn)] : [];
}

export class TestFilm extends StoryFilm {
  protected readonly script: FilmScript;
  /** How often the film has reported its end. */
  ends = 0;

  constructor(readonly cues: NamedCues) {
    super();
    const { stops } = cues;
    this.script = {
      cues,
      start: leave(0, stops[0]),
      stops: stops.map(({ jump }, index) => leave(jump, stops[index + 1])),
    };
    this.director.on('STOPPED', this, () => {
      this.ends += 1;
    });
    this.load();
  }
  get frame() {
    return this.director.elapsedTime * this.director.fps;
  }
  get isWaitingForTap() {
    return this.clickFinger !== null;
  }
}
