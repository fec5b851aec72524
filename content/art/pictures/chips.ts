/** The chips and keys of the characters, pets and staves: each shows to whom it belongs. */
import pets from '../../cfg/collect_pet_db';
import staves from '../../cfg/collect_staff_db';
import roles from '../../cfg/role_contract_db';
import { type ToneName, tones } from '../../kit/theme/color';
import { roleOf } from '../../models/wardrobe/characters';
import { namesOf } from '../../pipeline/namesOf';
import { headFile } from '../girls';
import { badgeOf } from '../items/badges';
import { stuck } from '../items/sticker';
import type { Picture } from '../picture';
import { photo } from '../services/pieces';
import { clipped, disc, scaled } from '../svg';
import { roundFrame } from './clients';

const SIZE = 96;
/** A head icon is larger than that of an item. */
const SCALE = SIZE / 110;
const GROUNDS = namesOf(tones);

export const girl = (index: number) => photo(headFile(roleOf(index)), 1, -1, 108, 108);

/** The frame ends wide heads, because their photographs end in the middle of an ear. */
const FRAME = disc(55, 56, 42);
const pet = (id: number) => clipped(FRAME, photo(`content/taken/res/icon/pet/${id}_head.png`, 15, 20, 80, 80));

const staff = (id: string) => photo(`content/taken/res/icon/part/${id}.png`, 14, 14, 82, 82);

/** What a chip shows, in a round frame. */
export const framed = (path: string, ground: ToneName, ...content: string[]): Picture => ({
  path,
  width: SIZE,
  height: SIZE,
  draw: () => scaled(SCALE, roundFrame(ground), ...content),
});
function chip(id: string, index: number, head: string): Picture {
  const badge = badgeOf(id);
  const ground = GROUNDS[index % GROUNDS.length]!;
  return framed(`res/icon/${id}.png`, ground, head, badge ? stuck(badge, 85, 85, 42) : '');
}

export default [
  ...Object.values(roles).flatMap(({ chipId, contractIdx }) =>
    chipId && badgeOf(chipId) ? chip(chipId, contractIdx, girl(contractIdx)) : [],
  ),
  ...Object.values(pets).map(({ chipId, petId }) => chip(chipId, petId, pet(petId))),
  // Some staves have no chips of their own.
  ...Object.values(staves).flatMap(({ chipId, staffId }) =>
    chipId === staffId ? [] : chip(chipId, Number(staffId), staff(staffId)),
  ),
];
