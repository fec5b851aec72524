/**
 * Everything that can stand, hang or lie in the doll's room, with its id and its price. Pictures and table rows follow
 * automatically.
 */
import { type RoomPartTypeId, DRESS_UP_ROOM_PART_TYPE as TYPE } from '../../src/tables/dress-up-room';
import type { Point } from '../../src/tables/types';
import { sticker } from '../art/items/sticker';
import type { Picture } from '../art/picture';
import { at } from '../art/svg';
import { namesOf } from '../pipeline/namesOf';
import { type Form, type FormName, forms, type HangingName, hangings } from './forms';
import { floors, PAPER_SIZE, sampleOf, walls } from './papers';
import { MARGIN, pictureOf } from './pictures';
import { type RoomTheme, type RoomThemeName, roomThemes } from './themes';

interface Piece {
  readonly id: string;
  readonly type: RoomPartTypeId;
  readonly price: number;
  readonly isOwned: boolean;
  /** The point of the piece that is put on the chosen place, as a fraction of its picture. */
  readonly anchor: Point;
  readonly texture: Picture;
  readonly icon: Picture;
}
/** What a theme makes of a form. */
type Look = Omit<Piece, 'id' | 'isOwned'>;

const FOLDER = 'res/room/';
const ICONS = 'res/icon_room/';
const ICON = 92;
const PAPER_PRICE = 30;

type PieceName = FormName | HangingName | keyof typeof walls | keyof typeof floors;
/** The player starts with the strawberry room, and with one more thing of each kind. */
const FIRST_THEME: RoomThemeName = 'strawberry';
const GIFTS: Partial<Record<RoomThemeName, readonly PieceName[]>> = {
  bear: ['toy', 'boards'],
  starry: ['lamp', 'printed'],
  garden: ['portrait'],
};
const isOwned = (theme: RoomThemeName, name: PieceName) => theme === FIRST_THEME || !!GIFTS[theme]?.includes(name);

/**
 * Makes the pieces of one kind. Ids start with `first`, so a new theme or form must be added at the end of its list.
 */
const everyTheme = <Name extends PieceName>(
  first: number,
  names: readonly Name[],
  make: (name: Name, theme: RoomThemeName) => Look,
): Piece[] =>
  namesOf(roomThemes).flatMap((theme, i) =>
    names.map((name, j) => ({
      id: `${first + 100 * i + j + 1}`,
      isOwned: isOwned(theme, name),
      ...make(name, theme),
    })),
  );

function standing(type: RoomPartTypeId, form: Form, name: string, theme: RoomThemeName): Look {
  const { width, height, price, draw, liesFlat } = form;
  const texture = pictureOf(`${FOLDER}${theme}_${name}.png`, form, theme);
  const foot = liesFlat ? 2 * MARGIN : height + MARGIN;
  const scale = 100 / Math.max(width, height);
  const small = () => at(0, (height * scale) / 2, scale, 0, draw(roomThemes[theme]));
  return {
    type,
    price,
    anchor: [0.5, foot / texture.height],
    texture,
    icon: sticker(`${ICONS}${theme}_${name}.png`, small, ICON),
  };
}

function paper(kind: 'wall' | 'floor', name: string, theme: RoomThemeName, drawIn: (theme: RoomTheme) => string): Look {
  const file = `${theme}_${kind}_${name}`;
  const draw = () => drawIn(roomThemes[theme]);
  const cutOut = kind === 'wall' ? ([330, 380, 250] as const) : ([330, 120, 250] as const);
  return {
    type: kind === 'wall' ? TYPE.WALL : TYPE.FLOOR,
    price: PAPER_PRICE,
    anchor: [0, 0],
    texture: { path: `${FOLDER}${file}.jpg`, ...PAPER_SIZE[kind], draw, isSeenSmall: true },
    icon: sampleOf(`${ICONS}${file}.png`, ICON, draw, cutOut),
  };
}

export const pieces: readonly Piece[] = [
  ...everyTheme(1000, namesOf(forms), (name, theme) => standing(TYPE.FURNITURE, forms[name], name, theme)),
  ...everyTheme(2000, namesOf(hangings), (name, theme) => standing(TYPE.WALL_HANGINGS, hangings[name], name, theme)),
  ...everyTheme(3000, namesOf(walls), (name, theme) => paper('wall', name, theme, walls[name])),
  ...everyTheme(4000, namesOf(floors), (name, theme) => paper('floor', name, theme, floors[name])),
];

const idOf = (type: RoomPartTypeId) => pieces.find((piece) => piece.type === type && piece.isOwned)!.id;
/** The papers of the first room. */
export const firstRoom = { wall: idOf(TYPE.WALL), floor: idOf(TYPE.FLOOR) };
