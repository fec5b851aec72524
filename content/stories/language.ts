/**
 * The words in which stories are written. A story is a list of steps, and a step is one word or a list of words that
 * happen in their order. A step with a line waits for a tap; one without continues by itself.
 *
 *     export default story(
 *       [backdrop('garden'), enter('kecen', 'left'), say('kecen', '你好！', 'wave')],
 *       say('kecen', '今天穿*哪一件*呢？'),
 *     );
 */
import type { SceneName } from '../art/pictures/scenes';
import type { everyday } from '../people/motions/everyday';
import type { school } from '../people/motions/school';
import type { ActorName } from './cast';
import type { Place } from './stage';
import type { Voice } from './voices';

/** Everybody has the listed motions. A figure may have more, so it is the builder that rejects a wrong name. */
type MotionName = keyof typeof everyday | keyof typeof school | (string & {});

export type Word =
  | { readonly is: 'backdrop'; readonly scene: SceneName }
  | { readonly is: 'enter' | 'move'; readonly actor: ActorName; readonly place: Place }
  | { readonly is: 'leave'; readonly actor: ActorName }
  | { readonly is: 'mood'; readonly actor: ActorName; readonly motion: MotionName }
  | { readonly is: 'say' | 'bubble'; readonly actor: ActorName; readonly text: string; readonly motion: MotionName }
  | { readonly is: 'tell'; readonly text: string }
  | { readonly is: 'call'; readonly name: string; readonly voice: Voice; readonly text: string }
  | { readonly is: 'picture'; readonly path: string }
  | { readonly is: 'sound' | 'effect'; readonly id: string }
  | { readonly is: 'choice'; readonly answers: Readonly<Record<string, string>> }
  | { readonly is: 'label' | 'goTo'; readonly label: string }
  | { readonly is: 'end' };

export type Story = readonly (readonly Word[])[];

export const story = (...steps: (Word | readonly Word[])[]): Story => steps.map((step) => [step].flat());

/** Fills the screen until the next backdrop. Without a backdrop, small actors play over the current screen. */
export const backdrop = (scene: SceneName): Word => ({ is: 'backdrop', scene });

/**
 * The actor walks in from the closer side. Walks that follow each other happen together, and the next word waits for
 * them.
 */
export const enter = (actor: ActorName, place: Place): Word => ({ is: 'enter', actor, place });
export const move = (actor: ActorName, place: Place): Word => ({ is: 'move', actor, place });
/** The actor walks off on the closer side. */
export const leave = (actor: ActorName): Word => ({ is: 'leave', actor });
/** The actor repeats this motion for the rest of the step. */
export const mood = (actor: ActorName, motion: MotionName): Word => ({ is: 'mood', actor, motion });

/** The actor says a line in the talk box. Words between *stars* are highlighted. */
export const say = (actor: ActorName, text: string, motion: MotionName = 'talk'): Word => ({
  is: 'say',
  actor,
  text,
  motion,
});
/** The actor says a few words in a bubble over the head. The same step may also have a line in the box. */
export const bubble = (actor: ActorName, text: string, motion: MotionName = 'smile'): Word => ({
  is: 'bubble',
  actor,
  text,
  motion,
});
/** The storyteller says a line, which has no name. */
export const tell = (text: string): Word => ({ is: 'tell', text });

/** Somebody says a line who is not an actor of the story, but is visible in the film behind it. */
export const call = (name: string, voice: Voice, text: string): Word => ({ is: 'call', name, voice, text });

/** The picture pops up for this step. It stays if the next step names it again. */
export const picture = (path: string): Word => ({ is: 'picture', path });
export const sound = (id: string): Word => ({ is: 'sound', id });
/** An effect plays once, at the place of pictures. */
export const effect = (id: string): Word => ({ is: 'effect', id });

/** Offers up to three answers of up to seven characters after the step's line, each with the label it leads to. */
export const choice = (answers: Readonly<Record<string, string>>): Word => ({ is: 'choice', answers });
/** Names this step for `choice` and `goTo`. */
export const label = (name: string): Word => ({ is: 'label', label: name });
/** After this step the story continues at the label. */
export const goTo = (name: string): Word => ({ is: 'goTo', label: name });
/** The story ends after this step, even if more steps follow. */
export const end = (): Word => ({ is: 'end' });
