/*
 * Drives a `RoomEditor` with simulated swipes and direct calls, then compares where the parts end
 * up. Before each test a new editor opens the same room with a sofa, a lamp and a clock, so no
 * test depends on another. The expected numbers follow from the node sizes and part positions set
 * up there.
 */
import { createCanvas } from '@napi-rs/canvas';
import { beforeEach, expect, test } from 'vitest';
import { partly } from '../../../core/partly';
import { startData } from '../../../data/testing';
import { Sprite, stage } from '../../../platform';
import { setFiles, step, swipe } from '../../../platform/testing';
import { type DressUpRoomPartRow, DRESS_UP_ROOM_PART_TYPE as TYPE } from '../../../tables/dress-up-room';
import { clearStage } from '../../../ui/testing';
import { RoomEditor } from './RoomEditor';

/**
 * The range of 0.5 to 1.5 is what stops the scaling test at both ends.
 */
const row = (id: string, type: DressUpRoomPartRow['type']) =>
  partly<DressUpRoomPartRow>({ id, type, texture: 'part.png', anchor: [0.5, 1], scaleRange: [0.5, 1.5] });
const node = (values: Partial<Sprite>) => Object.assign(new Sprite(), values);
/** A part of 100 x 100 pixels, whose foot is at x, y. */
const part = (partId: string, x: number, y: number) => ({
  partId,
  pivot: { x: 50, y: 100 },
  pos: { x, y },
  scale: { x: 1, y: 1 },
});

let editor: RoomEditor;
/**
 * Follows the order of `partItems`, where a newly placed part is added at the end.
 */
const places = () => editor.room.partItems.map(({ x, y }) => [x, y]);

beforeEach(() => {
  startData({
    dress_up_room_part_db: {
      sofa: row('sofa', TYPE.FURNITURE),
      lamp: row('lamp', TYPE.FURNITURE),
      clock: row('clock', TYPE.WALL_HANGINGS),
    },
  });
  // The picture's size matters: it gives the parts the bounds by which a press finds them.
  setFiles({ 'part.png': createCanvas(100, 100).toBuffer('image/png') });
  clearStage();
  // The background is as large as the screen, and the wall ends at 600.
  const bg = stage.addChild(node({ width: 576, height: 1024 }));
  const bottomNode2 = stage.addChild(node({ x: 288, y: 1024 }));
  // The tools of the selected part, which often cover it.
  const nodeOperation = bottomNode2.addChild(new Sprite());
  // Buttons that take touches themselves. For the sofa with its foot at 750 they are held at 1024
  // - 420 = 604, so they cover part of it. Dragging works because the editor disables the bar
  // while a finger is down.
  nodeOperation.addChild(node({ x: -156, width: 312, height: 100, mouseEnabled: true }));
  editor = new RoomEditor(
    {
      bg,
      nodeWall: bg.addChild(node({ x: 288, width: 576, height: 600 })),
      nodeFloor: bg.addChild(node({ x: 288, y: 600, width: 576, height: 424 })),
      imageLight: bg.addChild(node({ width: 100, height: 100 })),
      bottomNode2,
      nodeOperation,
    },
    () => {},
  );
  editor.open({ partDatas: [part('sofa', 200, 750), part('lamp', 240, 700), part('clock', 300, 300)] });
  step(0);
});

// The point 220, 690 lies in both the sofa (150 to 250, 650 to 750) and the lamp (190 to 290, 600
// to 700). The sofa's foot is lower, 750 against 700, so it alone moves by 30, 10.
test('when two parts are under the finger, the one in front moves', () => {
  swipe([220, 690], [250, 700]);
  expect(places()).toEqual([
    [230, 760],
    [240, 700],
    [300, 300],
  ]);
});

// The sofa stops at the right edge and the top of the floor, the clock at the end of the wall. The
// lamp stops at 824, which is the screen's 1024 less the bottom margin of 200.
test('furniture stays on the floor, hangings stay on the wall, and both stay on the screen', () => {
  swipe([155, 740], [570, 100]);
  swipe([240, 690], [3, 1020]);
  swipe([300, 290], [300, 1000]);
  expect(places()).toEqual([
    [576, 600],
    [3, 824],
    [300, 600],
  ]);
});

test('a part is scaled within its range and mirrored where it stands', () => {
  const [sofa] = editor.room.partItems;
  editor.select(sofa!);
  const sizes = [1, 1, 1, 1, 1, 1].map((direction) => {
    editor.scale(direction as 1);
    return sofa!.scaleY;
  });
  // Steps of 0.1 reach 1.5 at the fifth call, and the sixth changes nothing.
  expect(sizes.slice(-2)).toEqual([1.5, 1.5]);
  const before = sofa!.getBounds();
  editor.flip();
  // Mirroring shows only in the sign of `scaleX`; equal bounds prove that the part did not shift.
  expect([sofa!.scaleX, sofa!.getBounds()]).toEqual([-1.5, before]);
  for (let times = 0; times < 12; times++) editor.scale(-1);
  // Twelve steps down from 1.5 would give 0.3, so the lower limit applies, and the part stays
  // mirrored.
  expect([sofa!.scaleX, sofa!.scaleY]).toEqual([-0.5, 0.5]);
});

test('a new part stands apart from all others, and takes the first place that is free again', () => {
  editor.open({ partDatas: [] });
  for (let count = 0; count < 12; count++) editor.place(row('lamp', TYPE.FURNITURE));
  for (let count = 0; count < 10; count++) editor.place(row('clock', TYPE.WALL_HANGINGS));
  const parts = editor.room.partItems;
  const distances = parts.flatMap((one, index) =>
    parts.slice(0, index).map((other) => Math.hypot(one.x - other.x, one.y - other.y)),
  );
  expect(Math.min(...distances)).toBeGreaterThan(70);

  const [, second] = parts;
  const { x, y } = second!;
  editor.select(second!);
  editor.delete();
  editor.place(row('sofa', TYPE.FURNITURE));
  // The sofa gets the deleted lamp's place, since both are furniture and search the same floor.
  expect(places().at(-1)).toEqual([x, y]);
});
