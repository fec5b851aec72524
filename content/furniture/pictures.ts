/** Turns the forms of the kit into pictures. */
import type { Picture } from '../art/picture';
import { moved } from '../art/svg';
import { finished } from '../houses/playthings/finish';
import type { Form } from './forms';
import { type RoomThemeName, roomThemes } from './themes';

/** The space around a piece for its outline and shadow. */
export const MARGIN = 10;

export const pictureOf = (path: string, { width, height, draw }: Form, theme: RoomThemeName): Picture => ({
  path,
  width: width + 2 * MARGIN,
  height: height + 2 * MARGIN,
  draw: () => moved(width / 2 + MARGIN, height + MARGIN, finished(draw(roomThemes[theme]))),
});
