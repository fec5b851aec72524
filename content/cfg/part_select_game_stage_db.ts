/** The situations of the trial, each with two parts to choose from. */
import type { PartSelectCinema } from '../../src/tables/arcade';
import type { TableContent } from '../../src/tables/registry';
import { byId } from '../pipeline/byId';
import { ACTS, type ActName, FRIENDS, levelsOf, situations, storyOf } from '../trial/situations';

/** After a wrong answer the doll's friend cheers her up. */
const COMFORTS: readonly ActName[] = ['heart', 'highFive', 'dance'];

export default byId(
  [...situations].map(([id, { question, right, wrong, place, friend, act }], index) => {
    const scene = (answer: 'right' | 'wrong', what: ActName): PartSelectCinema => ({
      cinemaId: storyOf(id, answer),
      bgUrl: `res/ui/scene/${place}.jpg`,
      npcId: FRIENDS.indexOf(friend),
      animIdx: ACTS[what],
    });
    return {
      id,
      levels: levelsOf(index),
      question,
      correctPartId: right,
      wrongPartId: wrong,
      correctCinemaData: scene('right', act),
      wrongCinemaData: scene('wrong', COMFORTS[index % COMFORTS.length]!),
    };
  }),
) satisfies TableContent<'part_select_game_stage_db'>;
