import { beforeEach, expect, test } from 'vitest';
import { step } from '../../platform/testing';
import { mgrSdk } from '../channel/mgrSdk';
import { answer, asked, hear, heard, startServices } from '../testing';
import { mgrVideoRecorder } from './mgrVideoRecorder';

const ACTIONS = ['', 'start', 'pause', 'resume', 'stop'];
const actions = () => asked().map(({ data }) => data.action);
/** The channel reports that it has done this; '' is a failure. */
const reply = (action: string) => answer('/c/recorderGameVideoResult', { code: ACTIONS.indexOf(action) });

/** Records for this many seconds. */
function record(seconds: number) {
  mgrVideoRecorder.startRecordGameVideo();
  reply('start');
  step(seconds + 0.1);
}
function stop() {
  mgrVideoRecorder.stopRecordGameVideo();
  reply('stop');
  return [mgrVideoRecorder.recordStatus, mgrVideoRecorder.canShare()];
}

startServices({});
mgrSdk.onload();
mgrVideoRecorder.onload();

beforeEach(() => {
  startServices(
    { sub_cop: { b_record_video: { subCopKey: 'b_record_video', copKey: 'some_function', idx: 0 } } },
    { some_function: [1], isSupportRecordShare: true },
  );
  mgrSdk.startProcMsg();
  mgrVideoRecorder.startProcMsg();
  reply('');
  asked();
});

test('the seconds of a pause do not count', () => {
  record(5);
  mgrVideoRecorder.pauseRecordGameVideo();
  reply('pause');
  step(20);
  expect(mgrVideoRecorder.isRecording()).toBe(false);
  mgrVideoRecorder.resumeRecordGameVideo();
  reply('resume');
  step(3);
  expect(actions()).toEqual(['start', 'pause', 'resume']);
  expect([mgrVideoRecorder.getLastRecordVideoTime(), stop()]).toEqual([8, [1, false]]);
});

test('a recording can be shared from 15 seconds on, and once', () => {
  record(14);
  expect(stop()).toEqual([1, false]);
  record(15);
  expect(mgrVideoRecorder.isRecording()).toBe(true);
  expect(stop()).toEqual([3, true]);
  mgrSdk.shareVideo('', 'tag');
  expect(asked().at(-1)).toEqual({ cmd: '/c/shareGameVideo', data: { userData: '', videoTag: 'tag' } });
  answer('/c/shareGameVideoResult', { code: 0 });
  expect(mgrVideoRecorder.canShare()).toBe(true);
  answer('/c/shareGameVideoResult', { code: 1 });
  expect(mgrVideoRecorder.canShare()).toBe(false);
});

test('it ends by itself after a minute, not counting the pauses', () => {
  record(50);
  reply('pause');
  step(30);
  reply('resume');
  expect(actions()).toEqual(['start']);
  step(10);
  expect(actions()).toEqual(['stop']);
  reply('stop');
});

test('a start during a recording discards that one and starts afresh', () => {
  record(20);
  hear('VIDEO_RECORDER_SUC');
  mgrVideoRecorder.startRecordGameVideo();
  reply('stop');
  expect([actions(), heard]).toEqual([['start', 'stop', 'start'], []]);
});

test('after a failed restart the next recording is kept', () => {
  record(20);
  mgrVideoRecorder.startRecordGameVideo();
  reply('');
  record(20);
  expect(stop()).toEqual([3, true]);
});

test('nothing is recorded if the player does not want it, and what is being recorded ends', () => {
  record(5);
  mgrVideoRecorder.setUserOpenVideoRecord(false);
  expect(actions()).toEqual(['start', 'stop']);
  reply('stop');
  mgrVideoRecorder.startRecordGameVideo();
  expect(actions()).toEqual([]);
  mgrVideoRecorder.setUserOpenVideoRecord(true);
});
