/*
 * Small scenes go through `buildScene`, and the tests compare what comes out: the trigger table,
 * the checks, the hints, the tree of nodes, or the event file if `hasEvents` is set. Most tests of
 * puzzles share the stage `source` and replace only its solution or its kind; the tests of houses
 * build their own floors. The last three tests go through all of `sceneSources` instead. They
 * collect a readable line for each breach and expect an empty list, so that one run names them
 * all.
 */
import { expect, test } from 'vitest';
import { GUEST } from './build/cast';
import { opens, reveals, solved, sound, turns, unlocks, wobble } from './deeds';
import { house } from './house';
import { playthings } from './playthings/all';
import { drag, eats, inside, keeps, stage, type Thing, tap, thing, toy, uses } from './scene';
import { buildScene, sceneSources } from './scenes';
import { type ThemeName, themes } from './themes';

/** A cup lies in a chest. The bear wants it, and the plant wants water from it. */
const source = stage({
  theme: 'sea',
  backdrop: () => '',
  ground: 400,
  things: {
    chest: thing('chest', [100, 500], { tap: [opens, reveals('cup')] }),
    cup: thing('juice', inside('chest', 'inside'), { drags: true, isUnseen: true, ignores: ['lamp'] }),
    lamp: thing('lamp', [200, 500], { tap: [turns, sound('zlvsd_01')] }),
    plant: thing('plant', [300, 500], { takes: { cup: uses(opens, solved) } }),
    my_table: thing('table', [400, 500], { takes: { '*': keeps('top', sound('zlvsd_01')) } }),
    bear: thing('teddy', [500, 500], { takes: { cup: eats(wobble, solved) } }),
  },
  solution: [tap('chest'), drag('cup', 'plant'), drag('cup', 'my_table'), drag('cup', 'bear')],
});

test('the reaction of a thing with several pictures depends on the current one', () => {
  const { triggers } = buildScene('Stage_test', source);
  // A reaction is one flat list in which each command is followed by its parameters. Here the
  // chest shows its second picture, then tells the cup to appear.
  expect(triggers.chest!.touchDownEvent).toEqual([
    'changePart',
    'chest-1',
    'sprite',
    '1',
    'triggerNodeEvent',
    'cup',
    'show',
    '0',
  ]);
  // `opens` stops at the last picture, so an open chest has nothing left to do, but `turns` leads
  // the lamp from its second picture back to the first. The plant that has had its water takes no
  // more, so its goal can't count twice.
  expect(triggers['chest-1']!.touchDownEvent).toBeUndefined();
  expect(triggers['lamp-1']!.touchDownEvent!.slice(0, 4)).toEqual(['changePart', 'lamp', 'sprite', '0']);
  expect(triggers['plant-1']!.cup).toBeUndefined();
});

test('dropped things are kept, used or eaten, and each goal counts', () => {
  const { triggers, checks } = buildScene('Stage_test', source);
  // The place is called "mytable-top", without the underscore of the table's name, because
  // underscores already separate the parts of such a parameter.
  expect(triggers.my_table!.cup).toEqual(['put', 'on_mytable-top', 'sound', 'zlvsd_01']);
  // A used thing only goes back; the plant's own row holds what happens to the plant. The 2
  // matches the two goals of this stage, at the plant and at the bear.
  expect([triggers.cup!.plant, triggers.plant!.cup!]).toEqual([
    ['goBack'],
    ['changePart', 'plant-1', 'sprite', '1', 'endStage', '2'],
  ]);
  expect(triggers.cup!.bear).toEqual(expect.arrayContaining(['destroy', 'triggerNodeEvent', 'bear', 'endStage']));
  // What the cup ignores holds for its other pictures as well, and for each picture of the lamp.
  expect(checks['cup-1']).toEqual({ lamp: 'false', 'lamp-1': 'false' });
});

test('the hints do the same as the solution, but do not end the puzzle', () => {
  const { hints } = buildScene('Stage_test', source);
  // Hints are numbered from 1 in the order of the solution. The second has the plant's reaction
  // from the trigger table, but without "endStage".
  expect(hints).toMatchObject({
    tipType1: 'click',
    triggerNode1: 'chest',
    tipNodes2: ['cup', '0_-35', 'plant', '0_-71'],
    triggerEvent2: ['triggerNodeEvent', 'plant', 'changePart', 'plant-1', 'sprite', '1'],
    triggerEvent3: ['moveOn', 'mytable-top', 'triggerNodeEvent', 'my_table', 'sound', 'zlvsd_01'],
    tipType4: 'slide',
  });
  // The last step would solve the puzzle, so its hint shows the gesture without triggering
  // anything.
  expect(hints).not.toHaveProperty('triggerNode4');
});

test('things can stand on and in each other', () => {
  const { record } = buildScene('Stage_test', source);
  const chest = record.child.find(({ name }) => name === 'chest')!;
  const place = chest.child.find(({ name }) => name === 'chest-inside')!;
  // The cup hangs below the place and not directly below the scene, and it is invisible until the
  // chest reveals it.
  expect(place.child.map(({ name, visible }) => [name, visible])).toEqual([['cup', false]]);
  // The foot of the cup is in the middle of the place, whose top is 56 above the ground.
  expect([place.pos[1] - chest.size[1], place.child[0]!.pos]).toEqual([-56, [place.size[0] / 2, 0]]);
});

// The chest has no reaction to a second tap, and the lamp's deeds don't include `solved`. The rest
// of the stage is the one that builds without an error above, so only the solution can be the
// reason for the refusal.
test.each([
  ['twice what can be done once', [tap('chest'), tap('chest'), drag('cup', 'bear')]],
  ['a last move that solves nothing', [drag('cup', 'bear'), tap('lamp')]],
  ['an unknown thing', [tap('door')]],
])('a solution with %s is refused', (_, solution) => {
  expect(() => buildScene('Stage_test', { ...source, solution })).toThrow();
});

test('a house with an event file reacts the same way', () => {
  const { events } = buildScene('House_test', { ...source, solution: [], hasEvents: true });
  const { cup, chest } = events!.houseEvents;
  // The same two deeds as in the trigger table, now as separate commands; only the names of the
  // first four are compared.
  expect(chest!.events.TouchDown![0]!.cmd!.map(({ name }) => name).slice(0, 4)).toEqual([
    'changePart',
    'changeSprite',
    'switchNode',
    'show',
  ]);
  // The event is named after the table as it is written in the scene, with its underscore, but the
  // place again has none.
  expect(cup!.events.part_my_table![0]!.cmd).toEqual([{ name: 'put', params: ['on', 'mytable-top', '1', '0', '0'] }]);
  // The sound waits until the cup is in its place.
  expect(cup!.events.ParentChange![0]).toMatchObject({
    condition: [{ type: 4, key: 'mytable-top' }],
    cmd: [{ name: 'switchNode' }, { name: 'playSound' }],
  });
});

test('the upper floors of a house are closed by three locks each', () => {
  const lamp = thing('lamp', [300, 400]);
  const built = buildScene(
    'House_test',
    house({
      theme: 'sea',
      storeys: [
        { paper: 'stars', things: { low: lamp } },
        { paper: 'hearts', things: { bell: thing('clock', [300, 400], { tap: [unlocks('3lock1')] }) } },
        { paper: 'stripes', things: { high: lamp } },
      ],
    }),
  );
  const curtain = built.record.child.find(({ name }) => name === '3chuanlian')!;
  const heights = ['high', '3chuanlian', 'low'].map(
    (name) => built.record.child.find((each) => each.name === name)!.pos[1],
  );
  // Floors are 460 high and the third is at the top. So 400 stays 400 there, the curtain ends at
  // the foot of its floor at 460, and the lamp on the lowest floor is at 2 * 460 + 400 = 1320.
  expect(heights).toEqual([400, 460, 1320]);
  expect(built.triggers['3chuanlian']).toMatchObject({ className: 'HousePartChuangLian' });
  // A lock is inside a node of its own, so the name of the first child counts where there is one.
  expect(curtain.child.map(({ name, child }) => child[0]?.name ?? name)).toEqual([
    'view_l',
    'view_r',
    'view_gan_l',
    'view_gan_r',
    '3lock1',
    '3lock2',
    '3lock3',
  ]);
  expect(built.triggers.bell!.touchDownEvent).toEqual(['destroyNode', '3lock1']);
});

test('in a house, things and friends react correctly', () => {
  const things = {
    cake: thing('cake', [300, 440]),
    hat: thing('strawHat', [200, 440]),
    chair: thing('armchair', [400, 400], { rocks: 5 }),
  };
  // Without `as const`, the paper would be any string and no longer the name of a wallpaper.
  const empty = { paper: 'stars', things: {} } as const;
  const built = buildScene(
    'House_test',
    house({ theme: 'sea', hasEvents: true, storeys: [{ paper: 'stars', things }, empty, empty] }),
  );
  const { [GUEST]: guest, cake, chair } = built.events!.houseEvents;
  // One list for each branch of an event, with the name and only the first parameter of each
  // command. Conditions and further parameters are not compared.
  const namesOf = (event: string, part = guest!) =>
    part.events[event]!.map(({ cmd }) => cmd!.map(({ name, params }) => `${name} ${params[0] ?? ''}`));
  // The friend sits down in the chair, eats cake, and puts on the hat.
  expect(namesOf('part_chair')).toEqual([['put single']]);
  expect(namesOf('ParentChange')).toContainEqual(['playAnim sit']);
  expect(namesOf('part_ground1')).toEqual([['put on']]);
  expect(namesOf('part_cake')).toEqual([['playAnimOnceBack eat']]);
  expect(namesOf('part_hat')).toEqual([['playAnimOnceBack happy']]);
  // The cake comes back smaller.
  expect(namesOf('part_jue_se', cake)).toEqual([['goBack 0', 'changePart cake-1', 'changeSprite 1']]);
  // A chair that `rocks` by 5 degrees starts towards -5 when somebody sits down.
  expect(namesOf('ContainerChanged', chair)[0]).toContain('rotatePingPong -5');
  // The ground takes only what nothing else wants.
  expect(built.checks.cake).toMatchObject({ ground1: 'false', ground2: 'false' });
});

test('a toy moves while a friend sits in it, and the friend moves with it', () => {
  const empty = { paper: 'stars', things: {} } as const;
  const swing = toy('swing', [300, 400]);
  // The same swing is built for the trigger table and for an event file, because each has its own
  // way to start it.
  const sourceWith = (hasEvents: boolean) =>
    house({
      theme: 'sun',
      hasEvents,
      storeys: [{ paper: 'stars', things: { swing } }, empty, empty],
    });
  const { record, triggers } = buildScene('House_test', sourceWith(false));
  // The game puts the place on the seat's bone, so that it turns with the seat.
  const node = record.child.find(({ name }) => name === 'swing')!;
  expect(node.child.map(({ comData }) => 'spine' in comData && comData.spine.res)).toEqual(['toy_swing_sun.sk']);
  expect(triggers.swing).toMatchObject({
    guadian: ['shenti', '80'],
    ownedEvent: ['anim', 'play'],
    [GUEST]: ['put', 'single_'],
  });
  const { swing: parts } = buildScene('House_test', sourceWith(true)).events!.houseEvents;
  // In an event file, stopping needs a branch of its own: "play" when somebody is in the swing,
  // "idle" afterwards.
  expect(parts!.events.ContainerChanged!.map(({ cmd }) => cmd![0]!.params[0])).toEqual(['play', 'idle']);
});

test('an animal gets the thing of its dream in the colours of the dream', () => {
  // Drawings are strings, so they can be compared and searched. A person has no drawing here.
  const picture = ({ what }: Thing, theme: ThemeName) =>
    typeof what === 'string' ? playthings[what].looks[0]?.(themes[theme]) : undefined;
  const others = Object.entries(sceneSources).flatMap(([id, { things, theme }]) =>
    Object.entries(things).flatMap(([name, animal]) => {
      const inDream = animal.theme ?? theme;
      const dream = picture(animal, inDream) ?? '';
      return Object.entries(animal.takes ?? {}).flatMap(([wish, { way }]) => {
        // What stays as it is keeps its own colours.
        const gift = way === 'eats' || way === 'uses' ? things[wish] : undefined;
        const dreamed = gift && picture(gift, inDream);
        // The animal's first picture contains its dream. If the gift, drawn in the animal's
        // colours, is not part of that picture, the animal dreams of nothing or of something else,
        // and there is nothing to compare.
        if (!dreamed || !dream.includes(dreamed)) return [];
        // Suppose that an animal has the theme "sea" in a scene with the theme "sun". A gift
        // without a theme is then drawn in the colours of "sun", differs from the dream and is
        // reported.
        return picture(gift, gift.theme ?? theme) === dreamed ? [] : `${id}: ${name} gets another ${wish}`;
      });
    }),
  );
  expect(others).toEqual([]);
});

test('things that look the same may go to the same owners', () => {
  const torn = Object.entries(sceneSources).flatMap(([id, { things, theme, solution }]) => {
    const lookOf = (name: string) => {
      const { what, look, theme: own = theme } = things[name]!;
      // Kind, picture and colours together: two cups are alike only if the player can't tell them
      // apart.
      return JSON.stringify([what, look, typeof what === 'string' && playthings[what].looks[look ?? 0]?.(themes[own])]);
    };
    const gifts = solution.flatMap((move) => ('drag' in move ? [move] : []));
    // If the solution brings cup1 to one bear and an identical cup2 to another, the second bear
    // must take cup1 by name, too, as the player can't know which is meant.
    return gifts.flatMap(({ drag, onto }) =>
      gifts
        .filter((other) => other.drag < drag && lookOf(other.drag) === lookOf(drag))
        .filter((other) => !things[onto]!.takes?.[other.drag])
        .map((other) => `${id}: ${onto} takes ${drag} and not ${other.drag}`),
    );
  });
  expect(torn).toEqual([]);
});

test('a puzzle that ends with a tap asks for it', () => {
  // Scenes without a solution have no last move and are passed over.
  const silent = Object.entries(sceneSources).filter(([, { task = '', solution }]) => {
    const last = solution.at(-1);
    return last && 'tap' in last && !/点点|再点|拍|拿|捞/.test(task);
  });
  expect(silent.map(([id, { task }]) => `${id}: ${task}`)).toEqual([]);
});
