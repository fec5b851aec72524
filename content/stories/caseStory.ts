/** A short story before a case: the detective comes, somebody describes the problem and asks for help. */
import type { SceneName } from '../art/pictures/scenes';
import type { ActorName } from './cast';
import { backdrop, bubble, enter, mood, type Story, say, story } from './language';

interface Case {
  readonly place: SceneName;
  readonly client: ActorName;
  /** What the detective says on arriving. */
  readonly arrives: string;
  readonly trouble: string;
  readonly plea: string;
  /** The detective's answer, in a bubble of at most 20 characters. */
  readonly answer: string;
}

export const caseStory = ({ place, client, arrives, trouble, plea, answer }: Case): Story =>
  story(
    [
      backdrop(place),
      enter(client, 'right'),
      mood(client, 'sad'),
      enter('detective', 'left'),
      say('detective', arrives),
    ],
    say(client, trouble, 'cry'),
    [say(client, plea, 'think'), bubble('detective', answer)],
  );
