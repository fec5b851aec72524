/*
 * Checks the rules of the like contest at two levels. The prize functions and ContestWardrobe are
 * tested alone with small made-up data, while the tests of the towel and the popularity start the
 * hub with mgrSzz and mgrRank. Looks are drawn at random, so those tests compare the set of
 * results from many draws, and the gain in popularity is checked against a range.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { parts } from '../../../avatar/testing';
import { FileRecord } from '../../../core/save/FileRecord';
import { plantInRecord } from '../../../core/save/testing';
import { Timer } from '../../../core/Timer';
import { often } from '../../../core/testing';
import { HOUR } from '../../../core/tools/seconds';
import { PART_TYPE } from '../../../data/constants/PART_TYPE';
import { BOARD } from '../../../hub/ranks/boards';
import { mgrRank } from '../../../hub/ranks/mgrRank';
import { startHub } from '../../../hub/testing';
import { ContestWardrobe } from './ContestWardrobe';
import { mgrSzz } from './mgrSzz';
import { boardStart, prizePlace } from './prizes';
import { SAVED } from './saved';

describe('the prizes', () => {
  test('all come once, and then the last full board forever', () => {
    // 34 draws are 10 more than there are prizes: draws 24 to 31 go through places 16 to 23, and
    // draws 32 and 33 begin that board again.
    const places = Array.from({ length: 34 }, (_, drawn) => prizePlace(drawn, 24));
    expect(places.slice(0, 24)).toEqual(Array.from({ length: 24 }, (_, place) => place));
    expect(places.slice(24)).toEqual([16, 17, 18, 19, 20, 21, 22, 23, 16, 17]);
  });
  test.each([
    { drawn: 7, prizes: 24, start: 0 },
    { drawn: 8, prizes: 24, start: 8 },
    { drawn: 25, prizes: 24, start: 16 },
    // The last board is not full.
    { drawn: 18, prizes: 20, start: 16 },
    { drawn: 20, prizes: 20, start: 8 },
    { drawn: 9, prizes: 5, start: 0 },
  ])('after $drawn draws of $prizes prizes the board starts at $start', ({ drawn, prizes, start }) => {
    // With 20 prizes the last board has only the places 16 to 19. Draw 18 is still on it, but from
    // draw 20 the last full board, which starts at 8, is used. Five prizes fill no board, so the
    // start stays 0.
    expect(boardStart(drawn, prizes)).toBe(start);
  });
  test('the next prize is on the board that is shown', () => {
    for (const prizes of [8, 20, 24]) {
      for (let drawn = 0; drawn < 50; drawn++) {
        const place = prizePlace(drawn, prizes) - boardStart(drawn, prizes);
        // PanelLottery marks the cells whose turn is below awardIndex % 8 as gone, so the next
        // prize must lie exactly at that place.
        expect(place).toBe(drawn % 8);
      }
    }
  });
});

describe('what the contestants wear', () => {
  const { dress, headdress, shoes } = PART_TYPE;
  const garments = [
    { id: 'gown', gid: dress },
    { id: 'coat', gid: dress },
    { id: 'bow', gid: headdress },
    { id: 'boots', gid: shoes },
  ];
  let wardrobe: ContestWardrobe;
  beforeEach(() => {
    wardrobe = new ContestWardrobe(garments);
  });

  test('always a dress, and nothing that is not loaded', () => {
    expect(wardrobe.drawLook()).toEqual([]);
    wardrobe.add('gown');
    wardrobe.add('gown');
    wardrobe.add('bow');
    expect(often(() => wardrobe.drawLook().join())).toEqual(new Set(['bow,gown', 'gown']));
  });
  test('a different look from the one before, if there is one', () => {
    wardrobe.add('gown');
    // With a single dress there is no other look, so the same one comes again instead of an empty
    // one.
    expect(wardrobe.drawLook(['gown'])).toEqual(['gown']);
    wardrobe.add('coat');
    // One draw in 65,536 finds no other look.
    for (let draw = 0; draw < 20; draw++) expect(wardrobe.drawLook(['gown'])).toEqual(['coat']);
  });
  test('every piece is loaded once, but for shoes, which the mirror does not show', () => {
    const drawn: string[] = [];
    // Each drawn piece must be added, because drawMissing returns only what the wardrobe lacks;
    // otherwise the loop would not end.
    for (let partId = wardrobe.drawMissing(); partId; partId = wardrobe.drawMissing()) {
      drawn.push(partId);
      wardrobe.add(partId);
    }
    expect(drawn.sort()).toEqual(['bow', 'coat', 'gown']);
  });
});

test('no contestant wears the towel from the last skincare', () => {
  const { dress, headdress } = PART_TYPE;
  const item_db = parts({
    gown: { gid: dress },
    bow: { gid: headdress },
    towel: { gid: headdress, subType: undefined },
  });
  // This comes before setLoadedParts, because onload replaces the wardrobe and would drop parts
  // added earlier.
  startHub([mgrRank, mgrSzz], { item_db });
  mgrSzz.setLoadedParts(['gown', 'bow', 'towel']);
  expect(often(() => mgrSzz.getNextSzz().parts.toSorted().join())).toEqual(new Set(['bow,gown', 'gown']));
});

describe('her popularity', () => {
  test('grows with every start by the hours since the contest began, and never drops', () => {
    startHub([mgrRank, mgrSzz], {});
    let popularity = mgrRank.getPlayerScore(BOARD.likes);
    // A new player starts with 15 points and with one like less than a prize costs: 12 - 1 = 11.
    expect([popularity, mgrSzz.likeCount]).toEqual([15, 11]);
    for (const [since, least, most] of [
      [10, 60, 80],
      [10, 60, 80],
      // The clock was wrong when the contest started.
      [-50, 10, 30],
    ] as const) {
      const data = FileRecord.getData(SAVED.KEY_WGL_DATA);
      // Moves the start of the contest into the past and keeps the other saved values. Ten hours
      // give 5 * 10 = 50 points plus 10 to 30 by luck, so 60 to 80.
      plantInRecord({ KEY_WGL_DATA: { ...data, lastTime: Timer.time - since * HOUR } });
      // onload adds the gain to the saved value, and start then reports it to the board that the
      // test reads, so both are needed in this order.
      mgrSzz.onload();
      mgrSzz.start();
      const gained = mgrRank.getPlayerScore(BOARD.likes) - popularity;
      expect(gained).toBeGreaterThanOrEqual(least);
      expect(gained).toBeLessThanOrEqual(most);
      popularity += gained;
    }
  });
});
