/*
 * Tests how the tables are loaded, how rows are looked up and how online parameters are merged.
 * File loading is replaced by a spy that answers with prepared bytes, and the two error loggers
 * are silenced. `db` and `cop` are shared by the tests, so the second test loads tables of its own
 * and the last one compares with a copy of `cop`.
 */
import { expect, test, vi } from 'vitest';
import { Logger } from '../../core/Logger';
import { mgrRes } from '../../core/load/mgrRes';
import { gzip, toUtf8 } from '../../platform';
import { ITEM_TYPE, WEAR_KIND } from '../../tables/items';
import { QUEST_TYPE } from '../../tables/progress';
import { cop } from '../constants/cop';
import { mergeCop } from '../constants/mergeCop';
import { CfgLoader } from './CfgLoader';
import { db } from './db';

const errors = vi.spyOn(Logger, 'console_error').mockImplementation(() => {});
vi.spyOn(Logger, 'catchError').mockImplementation(() => {});

const files = vi.spyOn(mgrRes, 'loadBuffer');
/**
 * Queues one answer for the next file request; answers are used up in order. The callback runs at
 * once, so `results` is filled as soon as `init` returns.
 */
const answerWith = (bytes: Uint8Array | null) => files.mockImplementationOnce((_, loaded) => loaded?.(bytes));

test('the tables load once; after a failure the next try counts', () => {
  const tables = {
    item_db: { 5: { name: '花' } },
    shoe_part_db: { 100001: { viewList: [] } },
    quest_db: {},
    color_egg_db: { 6000: { goals: [] } },
  };
  const results: boolean[] = [];
  const init = () => CfgLoader.init((success) => results.push(success));
  answerWith(null);
  init();
  // The second failure is of another kind: bytes arrive, but the JSON is cut off. It must not
  // count as loaded either.
  answerWith(toUtf8('{"item_db":'));
  init();
  answerWith(gzip(toUtf8(JSON.stringify(tables))));
  init();
  // No answer is queued for this call. It succeeds from what is already loaded, so there are four
  // results but three file requests.
  init();
  expect([results, files.mock.calls.length]).toEqual([[false, false, true, true], 3]);
  expect(db.get_item_db('5')?.name).toBe('花');
  // Neither row is in `item_db` or `quest_db`: the loader derives them from the shoe parts and
  // colour eggs and fills in the type.
  expect(db.get_item_db('100001')).toMatchObject({ type: ITEM_TYPE.wear, subType: WEAR_KIND.shoePart });
  expect(db.get_quest_db('6000')?.type).toBe(QUEST_TYPE.colorEgg);
});

test('a missing row is reported and gives undefined; without a key there is nothing to report', () => {
  CfgLoader.initCfg({ item_db: {}, level_db: [], attr_up_db: { cat: [{ reqId1: '', reqCnt1: 0 }] } });
  errors.mockClear();
  expect(db.get_attr_up_db('cat', 0)).toEqual({ reqId1: '', reqCnt1: 0 });
  // `constructor` exists on every plain object by inheritance, so it shows that inherited
  // properties do not pass for rows.
  const rows = [
    db.get_item_db('constructor'),
    db.get_level_db(0),
    db.get_attr_up_db('cat', 1),
    db.get_attr_up_db('dog', 0),
    db.get_item_db(undefined),
    db.get_item_db(null),
    db.get_item_db(''),
  ];
  expect(rows).toEqual(rows.map(() => undefined));
  expect(errors.mock.calls.flat()).toEqual([
    "can't find data in item_db by id [constructor]",
    "can't find data in level_db by id [0]",
    "can't find data in attr_up_db by level [1]",
    "can't find data in attr_up_db by level [0]",
  ]);
});

test('online parameters get the type of the values they replace', () => {
  const before = { ...cop };
  mergeCop({
    ad_inst_cd: '0.5',
    confirm_time_cds: '30s',
    isPayEnabled: 'False',
    isDebugMode: 'no',
    b_version_open: '1;2;x;',
    hot_activity_list_v2: '',
    share_tags: 'a;b',
    share_mode: '[0, 1]',
    b_video_finger: [1, 0],
    b_open_follow: true,
    b_show_currency_ad: 'true',
    some_function: '0,1',
    s_kefu_text: 5,
    egg_count_max: null,
    unknown: 1,
    ad_flag_hide_ratios: { toString: 1 },
    b_show_super_star: [{ toString: 1 }],
  });
  // `'0.5'` becomes 0 and `'30s'` becomes 30, while `'1;2;x;'` has four pieces, of which the last
  // two are no numbers and give null. Parameters missing here, such as `egg_count_max` and
  // `unknown`, must leave `cop` as it was.
  expect(cop).toEqual({
    ...before,
    ad_inst_cd: 0,
    confirm_time_cds: 30,
    isPayEnabled: false,
    isDebugMode: true,
    b_version_open: [1, 2, null, null],
    hot_activity_list_v2: [],
    share_tags: ['a', 'b'],
    share_mode: [0, 1],
    b_video_finger: [1, 0],
    b_open_follow: 1,
    b_show_currency_ad: 1,
    some_function: [0, 1],
    s_kefu_text: '5',
  });
});
