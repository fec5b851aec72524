/**
 * Pictures in which things can be found. One list of placed things provides the picture, the areas for the taps, and
 * the answers, so that these always agree.
 */
import { each, moved } from '../art/svg';
import { screen, touch } from '../kit/theme/metrics';
import { degrees } from '../models/shape/numbers';
import type { Placed } from './placed';

/** As large as the largest screen. */
export const PICTURE = { width: screen.maxWidth, height: screen.maxHeight };
/** What every screen shows, between the question and the buttons. Everything that is asked for must be in it. */
export const FREE = { left: -282, right: 282, top: -286, bottom: 396 } as const;

export interface HiddenPicture<Name extends string = string> {
  /** The picture behind the things, drawn from the top left corner. */
  readonly backdrop: () => string;
  /** Later ones are in front of earlier ones. */
  readonly things: Readonly<Record<Name, Placed>>;
  /**
   * Each question with its sign, which says the same to a child who cannot read, and with all things that answer it.
   * The sign is an icon of `emoji`, and is shown once for each answer.
   */
  readonly questions: readonly (readonly [question: string, sign: string, ...answers: NoInfer<Name>[]])[];
  /** A number that no area has. */
  readonly skips?: number;
}
/** Lets the compiler check the names of the answers. */
export const hidden = <Name extends string>(picture: HiddenPicture<Name>): HiddenPicture => picture;

export const paint = ({ backdrop, things }: HiddenPicture): string =>
  backdrop() +
  moved(
    PICTURE.width / 2,
    PICTURE.height / 2,
    each(Object.values(things), ({ draw }) => draw()),
  );

/** A rectangle that can be tapped: its middle, its size and how it is tilted. */
export interface Area {
  readonly id: number;
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
  readonly rotation: number;
}
/** The areas by the names of their things. They are numbered in the order of the questions. */
export function areasOf({ things, questions, skips = Number.POSITIVE_INFINITY }: HiddenPicture): Map<string, Area> {
  const names = [...new Set(questions.flatMap(([, , ...answers]) => answers))];
  return new Map(names.map((name, index) => [name, areaOf(things[name]!, index < skips ? index : index + 1)]));
}
function areaOf({ x, y, width, height, turn }: Placed, id: number): Area {
  const angle = degrees(turn);
  return {
    id,
    x: Math.round(x + (Math.sin(angle) * height) / 2),
    y: Math.round(y - (Math.cos(angle) * height) / 2),
    width: Math.round(Math.max(touch, width)),
    height: Math.round(Math.max(touch, height)),
    rotation: turn,
  };
}

export const signOf = (sign: string, count: number) => `res/icon/quiz/${sign}_${count}.png`;

/** The questions with the numbers of the areas that answer them. */
export function questionsOf(picture: HiddenPicture) {
  const areas = areasOf(picture);
  return picture.questions.map(([question, sign, ...answers]) => ({
    question,
    sign: signOf(sign, answers.length),
    answerIds: answers.map((name) => areas.get(name)!.id),
  }));
}
