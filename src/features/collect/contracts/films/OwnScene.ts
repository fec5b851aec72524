import { mgrPart } from '../../../../avatar/parts/mgrPart';
import type { ContractIdx } from '../../../../contracts/rows';
import type { Done } from '../../../../contracts/shared';
import type { ResLoader } from '../../../../core/load/ResLoader';
import { Mathf } from '../../../../core/tools/Mathf';
import { db } from '../../../../data/tables/db';
import { PlayableDirector } from '../../../../scripts/timeline/PlayableDirector';
import type { StoryFilm } from '../../../../scripts/timeline/StoryFilm';
import { filmFile } from '../../../../scripts/timeline/TimelineAsset';
import { CICADA_PRINCESS, HER_BROWS, HER_GLOVES } from './contractFilms';
import type { OwnFilm } from './ownFilms';

/** One of them has the part of the one before, where that was the new character herself. */
const FRIENDS: readonly ContractIdx[] = [2, 8, 12];

/** A film in a ceremony, which takes the place of the usual scene. It is loaded beforehand, so that it begins at once. */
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
    this.before = isOther ? before : FRIENDS[Mathf.random(FRIENDS.length) - 1]!;
  }

  addFiles(loader: ResLoader) {
    const { film, roles, showsTheOneBefore } = this.own;
    for (const role of showsTheOneBefore ? [this.before, ...roles] : roles) {
      mgrPart.addPartResList(db.get_role_contract_db_map()[role]?.defaultParts ?? [], loader);
    }
    if (roles.includes(CICADA_PRINCESS)) mgrPart.addPartResList([HER_BROWS, HER_GLOVES], loader);
    loader.addCall((next) => this.director.load(filmFile(film), () => next()));
  }
  /** `ended` also runs when the film cannot be had. */
  play(ended: Done) {
    this.film = this.own.make(this.before);
    this.film.director.once('STOPPED', this, ended);
    this.film.load();
  }
  destroy() {
    if (this.film && !this.film.destroyed) this.film.destroy();
    this.director.destroy();
  }
}
