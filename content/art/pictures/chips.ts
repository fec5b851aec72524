/** The chips and keys of the characters: each shows whom it belongs to. */
import roles from '../../cfg/role_contract_db';
import { type ToneName, tones } from '../../kit/theme/color';
import { roleOf } from '../../models/wardrobe/characters';
import { headFile } from '../girls';
import { badgeOf } from '../items/badges';
import { stickerFilter } from '../items/sticker';
import type { Picture } from '../picture';
import { photo } from '../services/pieces';
import { at, group } from '../svg';
import { emptyPortrait } from './clients';

const SIZE = 96;
/** A head icon is larger than that of an item. */
const SCALE = SIZE / 110;
const GROUNDS = Object.keys(tones) as ToneName[];

const chip = (id: string, index: number): Picture => ({
  path: `res/icon/${id}.png`,
  width: SIZE,
  height: SIZE,
  draw: () =>
    at(
      0,
      0,
      SCALE,
      0,
      emptyPortrait(id, GROUNDS[index % GROUNDS.length]!).draw(),
      photo(headFile(roleOf(index)), 1, -1, 108, 108),
      at(85, 85, 0.42, 0, group({ filter: stickerFilter() }, badgeOf(id)!())),
    ),
});

export default Object.values(roles).flatMap(({ chipId, contractIdx }) =>
  chipId && badgeOf(chipId) ? chip(chipId, contractIdx) : [],
);
