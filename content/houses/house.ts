/** A house of three floors. The upper two are closed by curtains, each of which has three locks. */
import { at, box } from '../art/svg';
import { lit } from './playthings/plaything';
import { type Paper, room, STOREY } from './rooms';
import { inside, type Scene, type Thing, thing } from './scene';
import { type ThemeName, themes } from './themes';

export interface Storey {
  readonly paper: Paper;
  /** Their places count from the storey's upper left corner. The floor begins at `FLOOR`. */
  readonly things: Readonly<Record<string, Thing>>;
}
export const FLOOR = 340;

type HouseSource = Pick<Scene, 'theme' | 'guest'> & {
  /** From the ground floor up. */
  readonly storeys: readonly [Storey, Storey, Storey];
  readonly hasEvents?: true;
  /** What the nodes before the closed floors are called after the floor's number. */
  readonly closer?: 'chuanlian' | 'mask';
};

/**
 * A riddle opens a lock with `also('2lock1', vanishes)`: the first lock of the second floor. The floor opens with its
 * last one.
 */
export function house({ storeys, closer = 'chuanlian', hasEvents, ...source }: HouseSource): Scene {
  const { width, height } = STOREY;
  const topOf = (index: number) => (storeys.length - 1 - index) * height;
  const things = storeys.flatMap((storey, index) => [
    ...Object.entries(storey.things).map(([name, each]): [string, Thing] => {
      return [name, 'in' in each.at ? each : { ...each, at: [each.at[0], each.at[1] + topOf(index)] }];
    }),
    ...(index ? closed(index + 1, topOf(index) + height, closer) : []),
  ]);
  return {
    ...source,
    width,
    height: height * storeys.length,
    backdrop: () =>
      storeys
        .map(({ paper }, index) =>
          at(0, topOf(index), 1, 0, room(source.theme, width, height, FLOOR, paper), beam(source.theme)),
        )
        .join(''),
    things: Object.fromEntries(things),
    solution: [],
    hasEvents: hasEvents ?? false,
  };
}

/** Between two floors. */
const beam = (theme: ThemeName) => box(0, 0, STOREY.width, 14, 0, lit(themes[theme].wood));

/** Before everything else on the floor. */
const IN_FRONT = 5000;

function closed(floor: number, ground: number, closer: string): [string, Thing][] {
  const curtain = `${floor}${closer}`;
  return [
    [curtain, thing('floorCurtain', [STOREY.width / 2, ground], { kind: 'HousePartChuangLian', layer: IN_FRONT })],
    ...[1, 2, 3].map((lock): [string, Thing] => [
      `${floor}lock${lock}`,
      thing('padlock', inside(curtain, `lock${lock}`)),
    ]),
  ];
}
