/** What happens in the trial after each answer. The doll and her friend act behind the talk box. */
import { partners } from '../../partners/partners';
import { FRIENDS, type Situation, situations, storyOf } from '../../trial/situations';
import { call, type Story, story, tell } from '../language';

const tale = ({ friend }: Situation, lines: string): Story => {
  const voice = partners[FRIENDS.indexOf(friend)]!.isBoy ? 'gentleman' : 'girl';
  const [happens, ...said] = lines.split('|');
  return story(tell(happens!), ...said.map((line) => call(friend, voice, line)));
};

export default Object.fromEntries(
  [...situations].flatMap(([id, situation]) => [
    [storyOf(id, 'right'), tale(situation, situation.rightStory)],
    [storyOf(id, 'wrong'), tale(situation, situation.wrongStory)],
  ]),
);
