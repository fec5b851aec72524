/** Finds and compiles all stories. The name of a story's file is its id. */
import { fault, sourcesIn } from '../pipeline/sources';
import { allSkeletons, isPuppet } from '../skeletons/all';
import { compile, type Script } from './compile';
import type { Story } from './language';

/** Some files contain one story each, others many stories by their ids. */
const TALES = 'content/stories/tales';
const SETS = 'content/stories/sets';

export interface FoundStory extends Script {
  readonly id: string;
  readonly source: string;
}

/** A story with a fault is reported and left out. */
export async function allStories(): Promise<FoundStory[]> {
  const tales = Object.entries(await sourcesIn<Story>(TALES)).map(
    ([id, story]) => [id, story, `${TALES}/${id}.ts`] as const,
  );
  const sets = Object.entries(await sourcesIn<Record<string, Story>>(SETS)).flatMap(([name, stories]) =>
    Object.entries(stories).map(([id, story]) => [id, story, `${SETS}/${name}.ts, "${id}"`] as const),
  );
  return [...tales, ...sets].flatMap(([id, story, source]) => {
    try {
      return { id, source, ...compile(story) };
    } catch (error) {
      fault(`${source}: ${error instanceof Error ? error.message : error}`);
      return [];
    }
  });
}

/** Reports every motion in a story that its figure does not have. */
export async function checkMotions(stories: readonly FoundStory[]): Promise<string[]> {
  const wanted = stories.flatMap(({ source, needs }) =>
    needs.filter(({ kind }) => kind === 'motion').map(({ id }) => ({ source, id })),
  );
  const figures = new Set(wanted.map(({ id }) => id.split(' ')[0]));
  const made = (await allSkeletons())
    .filter(({ id }) => figures.has(id))
    .flatMap(({ id, source }) =>
      (isPuppet(source) ? source.make() : source).animations.map(({ name }) => `${id} ${name}`),
    );
  const missing = wanted.filter(({ id }) => !made.includes(id));
  return [...new Set(missing.map(({ source, id }) => `${source}: there is no figure and motion "${id}"`))];
}
