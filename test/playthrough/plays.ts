/** All games, each played on its main path: from its door to its reward. */
import type { Game } from './Game';
import * as others from './otherVisits';
import { enterHub } from './services';
import * as deeds from './weekDeeds';
import * as visits from './weekVisits';

/** On the hub, with long frames. */
export async function startToPlay() {
  const game = await enterHub();
  game.frameMs = 50;
  // Otherwise the lottery would open where nobody expects it.
  game.inside.takeLotterySuits();
  return game;
}

export type Play = (game: Game) => unknown;

/**
 * Several tests play these, each game only on some days. So after adding one, run it in all of them, mend what fails
 * or list it there: `SHARE=all npx vitest run everyScreen gameEnds noVideos givenUp impatience -t NAME`.
 */
export const PLAYS = Object.entries<Play>({
  client: deeds.client,
  duel: deeds.duel,
  tailor: deeds.tailor,
  ball: visits.ball,
  boxes: visits.boxes,
  canteen: visits.canteen,
  danceOfTwo: visits.danceOfTwo,
  dolls: visits.dolls,
  dollsRoom: visits.dollsRoom,
  fate: visits.fate,
  guessing: visits.guessing,
  house: visits.house,
  lesson: visits.lesson,
  magicBall: visits.magicBall,
  nails: visits.nails,
  partners: visits.partners,
  quiz: visits.quiz,
  runway: visits.runway,
  singing: visits.singing,
  slippers: visits.slippers,
  stars: visits.stars,
  skincare: deeds.skincare,
  waste: deeds.waste,
  butterflies: deeds.butterflies,
  mirror: deeds.mirror,
  skating: deeds.skating,
  cards: visits.cards,
  cakes: visits.cakes,
  pictureQuiz: visits.pictureQuiz,
  greetingCard: visits.greetingCard,
  dumplings: visits.dumplings,
  dream: visits.dream,
  summer: visits.summer,
  lifeStory: visits.lifeStory,
  toyTheatre: visits.toyTheatre,
  puzzle: visits.puzzle,
  characters: visits.characters,
  pets: visits.pets,
  staves: visits.staves,
  ...others,
});
