/** Checks that everything used by code exists. */
import type { Table } from '../pipeline/tables';
import type { FoundStory } from '../stories/all';
import type { Kind, Use } from './uses';
import { ANY_TEXT } from './values';

/** The existing ids of each kind; for files, their paths. */
export type Stock = Readonly<Record<Kind, ReadonlySet<string>>>;

/** An id that is put together at run time must match at least one that exists. */
function isMade(id: string, made: ReadonlySet<string>): boolean {
  if (!id.includes(ANY_TEXT)) return made.has(id);
  const pieces = id.split(ANY_TEXT).map((piece) => piece.replace(/\W/g, '\\$&'));
  const pattern = new RegExp(`^${pieces.join('.*')}$`);
  return [...made].some((each) => pattern.test(each));
}

/** In the commands of a talk, the entry after "sound" is the id of a sound. */
export function soundsOfTalks(talks: Readonly<Record<string, { readonly cmds: readonly string[] }>>): Use[] {
  return Object.entries(talks).flatMap(([key, { cmds }]) =>
    cmds
      .filter((_, index) => cmds[index - 1] === 'sound')
      .map((id): Use => ({ kind: 'sound', id, place: `talk_db ${key}` })),
  );
}

/** The builder of stories has already checked their motions. */
export function usesOfStories(stories: readonly FoundStory[]): Use[] {
  return stories.flatMap(({ source, needs }) =>
    needs.flatMap(({ kind, id }) => (kind === 'motion' ? [] : { kind, id, place: source })),
  );
}

/** Finds sounds that no code, story, scene or table plays. */
export function findUnheardSounds(
  uses: readonly Use[],
  tables: Readonly<Record<string, Table>>,
  { sound }: Stock,
): string[] {
  const played = uses.flatMap(({ kind, id }) => (kind === 'sound' && id ? [id] : []));
  // This table lists every voice.
  const rows = JSON.stringify({ ...tables, voice_db: {} });
  const isHeard = (id: string) => rows.includes(`"${id}"`) || played.some((each) => isMade(each, new Set([id])));
  return [...sound].filter((id) => !isHeard(id)).map((id) => `nobody plays the sound ${id}`);
}

export function checkUses(uses: readonly Use[], stock: Stock): string[] {
  const faults = uses.flatMap(({ kind, id, place }) => {
    if (id === null) {
      return `${place}: a parameter of the type string hides which ${kind} this is; give it the id's type`;
    }
    return isMade(id, stock[kind]) ? [] : `${place}: there is no ${kind} "${id}"`;
  });
  return [...new Set(faults)];
}
