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

/** `turn` counts how often she has played this before. She then chooses another house, princess or box. */
export type Play = (game: Game, turn?: number) => unknown;

/** The games that every player can play, in the order in which a child finds them. */
export const GAMES = {
  house: visits.house,
  characters: visits.characters,
  waste: deeds.waste,
  mirror: deeds.mirror,
  lesson: visits.lesson,
  danceOfTwo: visits.danceOfTwo,
  boxes: visits.boxes,
  dream: visits.dream,
  skincare: deeds.skincare,
  catShop: deeds.catShop,
  cards: visits.cards,
  singing: visits.singing,
  partners: visits.partners,
  greetingCard: visits.greetingCard,
  butterflies: deeds.butterflies,
  duel: deeds.duel,
  canteen: visits.canteen,
  nails: visits.nails,
  puzzle: visits.puzzle,
  pictureQuiz: visits.pictureQuiz,
  fate: visits.fate,
  dolls: visits.dolls,
  runway: visits.runway,
  dollsRoom: visits.dollsRoom,
  cakes: visits.cakes,
  tailor: deeds.tailor,
  slippers: visits.slippers,
  quiz: visits.quiz,
  guessing: visits.guessing,
  toyTheatre: visits.toyTheatre,
  staves: visits.staves,
  dumplings: visits.dumplings,
  skating: deeds.skating,
  stars: visits.stars,
  ball: visits.ball,
  summer: visits.summer,
  lifeStory: visits.lifeStory,
  magicBall: visits.magicBall,
  pets: visits.pets,
  clapping: others.clapping,
  orders: others.orders,
  clues: others.clues,
  detectives: others.detectives,
  partTrial: others.partTrial,
  classPuzzle: others.classPuzzle,
  classMatching: others.classMatching,
  sums: others.sums,
  iceStage: others.iceStage,
  iceFans: others.iceFans,
  freeDressing: others.freeDressing,
  visitorsNails: others.visitorsNails,
  mirrorShow: others.mirrorShow,
  sealedStaff: others.sealedStaff,
  endlessCakes: others.endlessCakes,
  ownDress: others.ownDress,
  clueLine: others.clueLine,
  ranks: others.ranks,
} satisfies Readonly<Record<string, Play>>;
export type GameName = keyof typeof GAMES;

/**
 * Several tests play these, each game only on some days. So after adding one, run it in all of them, mend what fails
 * or list it there: `SHARE=all npx vitest run everyScreen gameEnds noVideos givenUp impatience -t NAME`.
 */
export const PLAYS = Object.entries<Play>({ client: deeds.client, ...GAMES, ...others });
