/** Turns a story into the rows of its script. It follows every way through the story, and throws at the first fault. */
import { isDeepStrictEqual } from 'node:util';
import type { Story, Word } from './language';
import { type ClipRow, type Need, type Scene, StepWriter } from './StepWriter';
import { LAYOUTS } from './stage';

export interface Script {
  /** Each row contains the step, the second, the command and its arguments. */
  readonly rows: string[][];
  readonly needs: Need[];
}

const MOST_ANSWERS = 3;
const ANSWER_SIGNS = 7;

/** Runs the work for one step, and adds the step's number to the message of any fault. */
function inStep<Result>(step: number, work: () => Result): Result {
  try {
    return work();
  } catch (error) {
    throw new Error(`step ${step}: ${error instanceof Error ? error.message : error}`);
  }
}

function findLabels(story: Story): Map<string, number> {
  const labels = new Map<string, number>();
  for (const [step, words] of story.entries()) {
    for (const word of words) {
      if (word.is !== 'label') continue;
      if (labels.has(word.label)) throw new Error(`step ${step}: another step has the label "${word.label}"`);
      labels.set(word.label, step);
    }
  }
  return labels;
}

/** The exits of a step. The number after the last step stands for the end. */
interface Exit {
  readonly targets: readonly number[];
  /** A choice has one answer for each target. */
  readonly answers?: readonly string[];
}

function findExit(story: Story, step: number, labels: ReadonlyMap<string, number>): Exit {
  const stepOf = (label: string) => {
    const target = labels.get(label);
    if (target === undefined) throw new Error(`no step has the label "${label}"`);
    return target;
  };
  const exitOf = (word: Word): Exit | [] => {
    if (word.is === 'end') return { targets: [story.length] };
    if (word.is === 'goTo') return { targets: [stepOf(word.label)] };
    if (word.is !== 'choice') return [];
    const answers = Object.keys(word.answers);
    if (answers.length === 0 || answers.length > MOST_ANSWERS || answers.some(({ length }) => length > ANSWER_SIGNS)) {
      throw new Error(`a choice has 1 to ${MOST_ANSWERS} answers of at most ${ANSWER_SIGNS} characters`);
    }
    return { answers, targets: Object.values(word.answers).map(stepOf) };
  };
  const [exit = { targets: [step + 1] }, second] = story[step]!.flatMap(exitOf);
  if (second) throw new Error('a step has only one of choice, goTo and end');
  return exit;
}

/** Every step must lead to the end in some way, or the player could not leave. */
function checkEnds(exits: readonly Exit[]) {
  const ending = new Set([exits.length]);
  // The loop also visits the steps that it adds.
  for (const known of ending) {
    for (const [step, { targets }] of exits.entries()) if (targets.includes(known)) ending.add(step);
  }
  const endless = exits.findIndex((_, step) => !ending.has(step));
  if (endless >= 0) throw new Error(`step ${endless}: the story cannot reach its end from here`);
}

function writeStep(writer: StepWriter, words: readonly Word[], step: number, { targets, answers }: Exit): ClipRow[] {
  for (const word of words) writer.write(word);
  const clips = writer.finish(answers);
  if (answers) return [...clips, [writer.endTime, 'menuJump', JSON.stringify(answers), JSON.stringify(targets)]];
  return targets[0] === step + 1 ? clips : [[0, 'setNextStep', targets[0]!], ...clips];
}

function chooseLayout(words: readonly Word[]) {
  if (!words.some((word) => word.is === 'backdrop')) return LAYOUTS.overScreen;
  const actors = new Set(words.flatMap((word) => (word.is === 'enter' ? word.actor : [])));
  return actors.size > 2 ? LAYOUTS.group : LAYOUTS.pair;
}

const toText = (value: string | number | boolean) => `${typeof value === 'number' ? +value.toFixed(2) : value}`;

export function compile(story: Story): Script {
  const labels = findLabels(story);
  const exits = story.map((_, step) => inStep(step, () => findExit(story, step, labels)));
  checkEnds(exits);
  const layout = chooseLayout(story.flat());

  const clips = new Map<number, ClipRow[]>();
  const needs: Need[] = [];
  /** The stage with which each step starts. The loop also visits the steps that it adds. */
  const scenes = new Map<number, Scene>([[0, { places: {} }]]);
  for (const [step, before] of scenes) {
    const writer = new StepWriter(before, layout, step === 0);
    const exit = exits[step]!;
    clips.set(
      step,
      inStep(step, () => writeStep(writer, story[step]!, step, exit)),
    );
    needs.push(...writer.needs);
    for (const target of exit.targets.filter((each) => each < story.length)) {
      const known = scenes.get(target);
      if (!known) scenes.set(target, writer.scene);
      else if (known.backdrop !== writer.scene.backdrop || !isDeepStrictEqual(known.places, writer.scene.places)) {
        throw new Error(`step ${target}: the ways that lead here leave different actors, places or backdrops`);
      }
    }
  }

  const rows = story.flatMap((_, step) => {
    const written = clips.get(step);
    if (!written) throw new Error(`step ${step}: nothing leads here`);
    return written.map((clip) => [step, ...clip].map(toText));
  });
  return { rows, needs };
}
