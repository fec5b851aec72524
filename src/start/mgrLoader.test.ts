import { expect, test, vi } from 'vitest';
import { Logger } from '../core/Logger';
import { partly } from '../core/partly';
import { type Registry, registry } from '../core/registry';
import { BaseFacade } from '../data/models/BaseFacade';
import { DailyCount } from '../data/models/DailyCount';
import { models } from '../data/models/models';
import { mgrGuide } from '../scripts/guide/mgrGuide';
import { mgrLoader } from './mgrLoader';

/** A manager that the test does not mention does nothing. */
const silent = { onload() {}, start() {}, beginDay() {} };

test('managers start in order, and one that fails does not stop the others', () => {
  const calls: string[] = [];
  const enter = (name: 'mgrAdv' | 'mgrVideoRecorder' | 'mgrLevel' | 'mgrCat', fault?: keyof typeof silent) => {
    const call = (step: keyof typeof silent) => () => {
      calls.push(`${name} ${step}`);
      if (step === fault) throw new Error(step);
    };
    Object.assign(registry, { [name]: { onload: call('onload'), start: call('start'), beginDay: call('beginDay') } });
  };
  models.mSwitch = partly({ dailyActive: true });
  for (const name of Object.keys(registry)) delete registry[name as keyof Registry];
  Object.setPrototypeOf(registry, new Proxy({}, { get: () => silent }));
  enter('mgrCat');
  enter('mgrLevel', 'start');
  enter('mgrVideoRecorder');
  enter('mgrAdv', 'onload');
  vi.spyOn(mgrGuide, 'setGuideScripts').mockImplementation(() => calls.push('guides'));
  vi.spyOn(BaseFacade, 'onLoad').mockImplementation(() => calls.push('data models'));
  vi.spyOn(DailyCount, 'beginDay').mockImplementation(() => calls.push('daily counts'));
  const reports = vi.spyOn(Logger, 'catchError').mockReturnValue();

  const loaded = vi.fn();
  mgrLoader.onload(loaded);
  mgrLoader.onload(loaded);
  expect(calls).toEqual([
    'mgrAdv onload',
    'mgrVideoRecorder onload',
    'mgrAdv start',
    'mgrVideoRecorder start',
    'data models',
    'mgrLevel onload',
    'mgrCat onload',
    'mgrLevel start',
    'mgrCat start',
    'guides',
    'daily counts',
    'mgrAdv beginDay',
    'mgrVideoRecorder beginDay',
    'mgrLevel beginDay',
    'mgrCat beginDay',
  ]);
  expect(reports.mock.calls.map(([place]) => place)).toEqual(['mgrLoader mgrAdv.onload', 'mgrLoader mgrLevel.start']);
  expect(loaded.mock.calls).toEqual([[true]]);
});
