/*
 * Checks who comes to dance and which dance she gets, which prize is next, and how owed prizes are
 * offered. Before each test a small hub is started with made-up table rows, and what the player
 * collects and whom she has called are read from two variables, so a test changes the situation by
 * assigning them. Draws are random, so they are repeated and the set of results is compared. The
 * prize rules are a table of cases, each run on a fresh hub.
 */
import { beforeEach, expect, test } from 'vitest';
import { partly } from '../../../../core/partly';
import { registry } from '../../../../core/registry';
import { often, replaceMembers } from '../../../../core/testing';
import { models } from '../../../../data/models/models';
import { db } from '../../../../data/tables/db';
import { items } from '../../../../data/testing';
import { mgrGame } from '../../../../hub/game/mgrGame';
import { mgrAlert } from '../../../../hub/mgrAlert';
import { startHub } from '../../../../hub/testing';
import { drawDuet, drawPartner } from './callPartner';
import { offerPrize, owePrize } from './offerPrize';
import { DREAMER, nextPrize, PRINCESS, starOfButton } from './prizes';

const TWIN = 2;
const DREAM = DREAMER.role;
const ILLUSION = PRINCESS.role;
const cell = (id: number, animationIds: string[], newAnimationIds: string[]) => ({ id, animationIds, newAnimationIds });

/**
 * The stubs below read these two when they are called, not when they are made, so a test may
 * assign them after the setup has run.
 */
let sought: { role?: number; suit?: string };
let called: number[];
beforeEach(() => {
  sought = {};
  called = [];
  const character = (contractIdx: number, more = {}) => ({ id: contractIdx, contractIdx, type: 1, ...more });
  startHub([], {
    role_contract_db: { [TWIN]: character(TWIN, { npcMapId: 7 }), [DREAM]: character(DREAM) },
    dance_with_me_color: { 0: { id: 0, color: '#fff', npcIds: [1, 7] }, 1: { id: 1, color: '#fff', npcIds: [7] } },
    dance_with_me_box_animation: Object.fromEntries(
      [0, 1, 2, 3, 4, 5, 6, 7, 8].map((id) => [id, cell(id, ['old'], id ? ['new', 'newer'] : ['first'])]),
    ),
    dance_with_me_reward_db: { 1: { id: 1, partIds: ['dream'], HJTGZpartIds: ['illusion'] } },
    item_db: items({ dream: {}, illusion: {} }),
  });
  // Both editions are open by default. A test that needs the older one alone sets this to [0]
  // itself.
  db.cop.b_version_open = [0, 1];
  registry.mgrCollect = partly({
    getCollectRoleIdx: () => sought.role ?? null,
    getCollectSuitId: () => sought.suit ?? null,
  });
  replaceMembers(mgrGame, { isContractUnlock: (idx: number) => called.includes(idx) });
});

test('the colours call a partner, but nobody meets herself, and the girl of dreams always has the same one', () => {
  // Colour 0 lists 1 and 7, and dancer 1 still draws 1: the rule against meeting oneself goes by
  // npcMapId, which only TWIN has here.
  expect(often(() => drawPartner(1, [0]))).toEqual(new Set([1, 7]));
  // TWIN is 7 on the map, so 7 drops out of both colours and 1 is left.
  expect(often(() => drawPartner(TWIN, [0, 1]))).toEqual(new Set([1]));
  // Three ways to have no candidate: colour 1 holds just TWIN herself, no colour is given, or the
  // colour is unknown. Each falls back to 3.
  for (const colors of [[1], [], [99]]) expect(drawPartner(TWIN, colors)).toBe(3);
  expect(often(() => drawPartner(DREAM, [0]))).toEqual(new Set([3]));
});

test('the cells call a dance of the open edition, and an empty pad calls any of them', () => {
  // With edition 1 open the new list of a cell counts, so cell 0 gives "first" and not "old".
  expect(often(() => drawDuet([0]))).toEqual(new Set(['first']));
  expect(often(() => drawDuet([]))).toEqual(new Set(['first', 'new', 'newer']));
  db.cop.b_version_open = [0];
  expect(often(() => drawDuet([]))).toEqual(new Set(['old']));
});

interface Case {
  readonly edition?: 0;
  readonly seeks?: typeof sought;
  readonly calls?: number[];
  readonly has?: string[];
  readonly button: 'dreamer' | 'princess' | null;
  readonly prize: string | null;
}
/**
 * Part names match the reward row above: "dream" belongs to the dreamer, "illusion" to the
 * princess. The second case, for example, has the princess called but not her part, so the part is
 * next and the button turns to the dreamer.
 */
const cases: Case[] = [
  { button: 'princess', prize: 'chip princess' },
  { calls: [ILLUSION], button: 'dreamer', prize: 'part princess' },
  { calls: [ILLUSION], has: ['illusion'], button: 'dreamer', prize: 'chip dreamer' },
  { calls: [ILLUSION, DREAM], has: ['illusion'], button: null, prize: 'part dreamer' },
  { calls: [ILLUSION, DREAM], has: ['dream', 'illusion'], button: null, prize: null },
  { seeks: { role: DREAM }, button: 'dreamer', prize: 'chip dreamer' },
  { seeks: { suit: DREAMER.suit }, button: 'dreamer', prize: 'part dreamer' },
  { seeks: { suit: PRINCESS.suit }, calls: [ILLUSION], button: 'princess', prize: 'part princess' },
  { seeks: { suit: DREAMER.suit }, has: ['dream'], button: 'princess', prize: 'chip princess' },
  { edition: 0, button: 'dreamer', prize: 'chip dreamer' },
  { edition: 0, calls: [DREAM], button: null, prize: 'part dreamer' },
  { edition: 0, seeks: { suit: DREAMER.suit }, calls: [DREAM], button: 'dreamer', prize: 'part dreamer' },
];
test.each(cases)('what the player collects comes first: $seeks $calls $has', (one) => {
  const { edition, seeks = {}, calls = [], has = [], button, prize } = one;
  // The edition is changed before anything is asked, because both the button and the prize depend
  // on it.
  if (edition === 0) db.cop.b_version_open = [0];
  sought = seeks;
  called = calls;
  for (const id of has) models.mItem.addItem(id, 1);
  const name = (star: unknown) => (star === DREAMER ? 'dreamer' : star === PRINCESS ? 'princess' : null);
  const next = nextPrize();
  expect([name(starOfButton()), next && `${next.kind} ${name(next.star)}`]).toEqual([button, prize]);
});

test('each paid dance brings a prize, even if the one before could not be shown', () => {
  const offers: { fOnTaken(): void; fOnClick1(): void }[] = [];
  replaceMembers(mgrAlert, {
    openPanelLoading: (_: unknown, context?: unknown) => void offers.push(context as (typeof offers)[0]),
  });
  // Two prizes are owed before the first is offered. The third round below must open nothing, and
  // its callbacks go to the second offer once more, which must not bring another.
  for (const _ of [1, 2]) owePrize();
  for (const _ of [1, 2, 3]) {
    offerPrize(() => {});
    offers.at(-1)!.fOnTaken();
    offers.at(-1)!.fOnClick1();
  }
  expect(offers).toHaveLength(2);
});
