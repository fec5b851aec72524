import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { ContractIdx } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { Mathf } from '../../../../core/tools/Mathf';
import { randomOne } from '../../../../core/tools/picks';
import { defaultPartsOf } from '../../../../data/tables/characters';
import { Sprite, timer } from '../../../../platform';
import { PlayableDirector } from '../../../../scripts/timeline/PlayableDirector';
import type { StoryFilm } from '../../../../scripts/timeline/StoryFilm';
import { filmFile } from '../../../../scripts/timeline/TimelineAsset';
import { CICADA_PRINCESS, HER_BROWS, HER_GLOVES } from './contractFilms';
import type { OwnFilm } from './ownFilms';

/** Seconds in which the end of a film turns dark. */
const DARKENS = 0.5;

/** If the last contract was with the new character herself, one of these plays the part of the previous character. */
const FRIENDS = [2, 8, 12] as const;

/** A film in a ceremony, which replaces the usual scene. It is loaded in advance, so that it starts at once. */
export class OwnScene {
  /** Keeps the film's file in memory. */
  private readonly director = new PlayableDirector();
  private readonly before: ContractIdx;
  private film: StoryFilm | null = null;

  constructor(
    private readonly own: OwnFilm,
    before: ContractIdx | null,
  ) {
    const isOther = before !== null && !own.roles.includes(before);
    this.before = isOther ? before : randomOne(FRIENDS);
  }

  addFiles(loader: ResLoader) {
    const { film, roles, showsTheOneBefore } = this.own;
    for (const role of showsTheOneBefore ? [this.before, ...roles] : roles) {
      mgrPart.addPartResList(defaultPartsOf(role), loader);
    }
    if (roles.includes(CICADA_PRINCESS)) mgrPart.addPartResList([HER_BROWS, HER_GLOVES], loader);
    loader.addCall((next) => this.director.load(filmFile(film), () => next()));
  }
  /** `ended` also runs when the film fails to load. */
  play(ended: Done) {
    const film = this.own.make(this.before);
    this.film = film;
    film.director.once('START', this, () => {
      const curtain = film.addChild(new Sprite());
      curtain.graphics.drawRect(0, 0, film.width, film.height, '#000000');
      curtain.alpha = 0;
      timer.frameLoop(1, curtain, () => {
        const left = film.director.endTime - film.director.elapsedTime;
        curtain.alpha = Mathf.clamp01(1 - left / DARKENS);
      });
    });
    film.director.once('STOPPED', this, ended);
    film.load();
  }
  destroy() {
    if (this.film && !this.film.destroyed) this.film.destroy();
    this.director.destroy();
  }
}
