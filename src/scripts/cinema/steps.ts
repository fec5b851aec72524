/** Questions of the story screen about the steps of a story. */
import type { CinemaData, Clip, Command } from './clips';

export const clipsOf = (cinema: CinemaData, step: number): readonly Clip[] => cinema.steps[step]?.clips ?? [];

export const holdsCommand = (cinema: CinemaData, step: number, commands: readonly Command[]) =>
  clipsOf(cinema, step).some(({ cmd }) => commands.includes(cmd));

/** Of the clips with the same key, only the last one needs to run in a skip. */
function keyOf({ cmd, clipData }: Clip): string | null {
  if (cmd === 'talk') return cmd;
  if (cmd === 'loadRes') return cmd + clipData.nodeId;
  if (cmd === 'loadActor') return cmd + clipData.actorId;
  return null;
}

/** Finds the lines and loads that later ones replace when these steps are skipped. */
export function findReplacedClips(cinema: CinemaData, steps: readonly number[]): Clip[] {
  const clips = steps.flatMap((step) => clipsOf(cinema, step));
  const lastClips = new Map(clips.map((clip) => [keyOf(clip), clip]));
  return clips.filter((clip) => keyOf(clip) !== null && lastClips.get(keyOf(clip)) !== clip);
}

/** Goes back from a step as long as there is a step with the previous number. */
export function firstStepOfRun({ steps }: CinemaData, step: number): number {
  let first = step;
  while (steps[first - 1]) first -= 1;
  return first;
}

/** Lists all steps for a developer: first those that start a run, then the others. */
export function listSteps({ steps }: CinemaData): number[] {
  const numbers = steps.flatMap((_, step) => step);
  return [...numbers.filter((step) => !steps[step - 1]), ...numbers.filter((step) => steps[step - 1])];
}
