/** A house with three floors. The upper two are closed, each by three locks. */
import { box, each, moved } from '../art/svg';
import { sound, wobble } from './deeds';
import { guestsManners, mannersOf } from './habits';
import type { PlaythingName } from './playthings/all';
import { lit } from './playthings/plaything';
import { type Backdrop, type Paper, room, STOREY } from './rooms';
import { ANYWHERE, inside, keeps, type Scene, type Thing, thing, uses } from './scene';
import { type ThemeName, themes } from './themes';

interface Storey {
  /** What hangs on the walls, or a drawing of everything behind the things. */
  readonly paper: Paper | Backdrop;
  /** Their places are counted from the floor's top left corner. The ground starts at `FLOOR`. */
  readonly things: Readonly<Record<string, Thing>>;
}
const FLOOR = 340;

type HouseSource = Pick<Scene, 'theme' | 'guest' | 'ways'> & {
  /** From the ground floor up. */
  readonly storeys: readonly [Storey, Storey, Storey];
  readonly hasEvents?: boolean;
  /** What is in front of the closed floors, if it is not the usual curtain. */
  readonly gate?: PlaythingName;
};

/**
 * Things have their normal behaviour (habits.ts), except for what the source defines. Each riddle leads to a key
 * (riddles.ts), and the floor opens with the third one. `ways` shows how, and the tests follow it.
 */
export function house({ storeys, gate = 'floorCurtain', hasEvents = false, guest, ...source }: HouseSource): Scene {
  const { width, height } = STOREY;
  const names = storeys.flatMap(({ things }) => Object.keys(things));
  const twice = names.find((name, index) => names.indexOf(name) !== index);
  if (twice) throw new Error(`Two floors contain a "${twice}"`);
  const all: Record<string, Thing> = Object.assign({}, ...storeys.map(({ things }) => things));
  const topOf = (index: number) => (storeys.length - 1 - index) * height;
  const things = Object.fromEntries(
    storeys.flatMap((storey, index) => [
      [`ground${index + 1}`, groundAt(topOf(index) + height)],
      ...Object.keys(storey.things).map((name): [string, Thing] => {
        const own = mannersOf(name, all);
        return [name, 'in' in own.at ? own : { ...own, at: [own.at[0], own.at[1] + topOf(index)] }];
      }),
      ...(index ? closed(index + 1, topOf(index) + height, gate) : []),
    ]),
  );
  return {
    ...source,
    things,
    guest: guestsManners(things, guest),
    width,
    height: height * storeys.length,
    backdrop: () =>
      each(storeys, ({ paper }, index) => {
        const draw = typeof paper === 'string' ? room(source.theme, paper) : paper;
        return moved(0, topOf(index), draw(width, height, FLOOR), beam(source.theme));
      }),
    solution: [],
    hasEvents,
  };
}

/** The beam between two floors. */
const beam = (theme: ThemeName) => box(0, 0, STOREY.width, 14, 0, lit(themes[theme].wood));

const groundAt = (foot: number) =>
  thing('ground', [STOREY.width / 2, foot], { isGround: true, takes: { '*': keeps(ANYWHERE) } });

/** In front of everything else on the floor. */
const IN_FRONT = 5000;

function closed(floor: number, foot: number, gate: PlaythingName): [string, Thing][] {
  const name = `${floor}${gate === 'floorCurtain' ? 'chuanlian' : 'mask'}`;
  return [
    [
      name,
      thing(gate, [STOREY.width / 2, foot], {
        kind: 'HousePartChuangLian',
        layer: IN_FRONT,
        // Nothing falls onto the floor behind it.
        takes: { '*': uses() },
      }),
    ],
    ...[1, 2, 3].map((lock): [string, Thing] => [
      `${floor}lock${lock}`,
      thing('padlock', inside(name, `lock${lock}`), { tap: [sound('toy_click'), wobble] }),
    ]),
  ];
}
