/*
 * Checks for every picture that a child can really tap what the questions ask for. The areas come
 * from the same function that numbers them for the game, so the test measures what the player
 * gets. Each area must be large enough, lie within the free part of the screen, and not have its
 * middle covered by another.
 */
import { expect, test } from 'vitest';
import { touch } from '../kit/theme/metrics';
import { degrees } from '../models/shape/numbers';
import { type Area, areasOf, FREE } from './hidden';
import { pictures } from './pictures';

/** The corners of an area, slightly inside it. */
const cornersOf = ({ x, y, width, height, rotation }: Area) => {
  const angle = degrees(rotation);
  // The factor 0.45 stops short of the edge at 0.5: an area 100 wide is tested 45 to each side of
  // its middle, so one that just touches the limit passes.
  return [-0.45, 0.45].flatMap((across) =>
    [-0.45, 0.45].map((down) => ({
      x: x + across * width * Math.cos(angle) - down * height * Math.sin(angle),
      y: y + across * width * Math.sin(angle) + down * height * Math.cos(angle),
    })),
  );
};
const holds = ({ x, y, width, height }: Area, point: { x: number; y: number }) =>
  Math.abs(point.x - x) < width / 2 && Math.abs(point.y - y) < height / 2;

test.each(Object.entries(pictures))(
  'what is asked for in the picture "%s" can be tapped on every screen',
  (_, picture) => {
    // Counts everything in the picture, also what no question asks for.
    expect(Object.keys(picture.things).length).toBeGreaterThanOrEqual(25);
    const areas = [...areasOf(picture)];
    for (const [name, area] of areas) {
      expect(Math.min(area.width, area.height)).toBeGreaterThanOrEqual(touch);
      for (const { x, y } of cornersOf(area)) {
        expect(x > FREE.left && x < FREE.right && y > FREE.top && y < FREE.bottom, `${name} is under a button`).toBe(
          true,
        );
      }
      const others = areas.filter(([other]) => other !== name);
      // Only the middle of an area has to be clear of the others, so areas may overlap at their
      // edges. The names are listed so that a failure tells which two collide.
      expect(others.filter(([, other]) => holds(other, area)).map(([other]) => `${other} covers ${name}`)).toEqual([]);
    }
  },
);
