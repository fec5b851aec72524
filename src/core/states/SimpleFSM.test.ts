/*
 * Checks when a state machine switches, runs or refuses a request, mostly by the order of the
 * steps it makes. States A to C push their steps into one shared list, which the tests compare
 * with the expected order. The list is emptied before each test, and again within a test when the
 * setup has added steps of its own.
 */
import { beforeEach, expect, test } from 'vitest';
import { SimpleFSM } from './SimpleFSM';
import { SimpleFSMCenter } from './SimpleFSMCenter';

let steps: string[] = [];
beforeEach(() => {
  steps = [];
});

/** States A, B and C that note their steps; `asks` holds the state that a step asks for. */
function machine(immediate: boolean, asks: Record<string, string> = {}) {
  const fsm = new SimpleFSM(immediate);
  for (const state of 'ABC') {
    const note = (step: string, data?: unknown) => {
      steps.push(data === undefined ? step : `${step}(${data})`);
      // The request comes from inside the callback, while the machine is still in that step. The
      // key is the bare step name, without data.
      if (asks[step]) fsm.setNextState(asks[step]);
    };
    fsm.registerState(
      state,
      {},
      (data) => note(`enter${state}`, data),
      () => note(`run${state}`),
      () => note(`leave${state}`),
    );
  }
  return fsm;
}

test('the last request before an update counts, with its data', () => {
  const fsm = machine(false);
  fsm.setNextState('A', 1);
  fsm.setNextState('B', 2);
  fsm.updateState(0.1);
  // B is already current, so it runs again without a second enter.
  fsm.setNextState('B');
  fsm.updateState(0.1);
  expect(steps).toEqual(['enterB(2)', 'runB', 'runB']);
  expect([fsm.getState(), fsm.getLastState()]).toEqual(['B', 'None']);
});

test('a state that asks for another one on entering never runs', () => {
  const fsm = machine(false, { enterA: 'B' });
  fsm.setNextState('A');
  fsm.updateState(0.1);
  expect(steps).toEqual(['enterA']);
  fsm.updateState(0.1);
  expect(steps).toEqual(['enterA', 'leaveA', 'enterB', 'runB']);
});

test('an immediate machine switches inside the request', () => {
  machine(true, { enterA: 'B' }).setNextState('A');
  expect(steps).toEqual(['enterA', 'leaveA', 'enterB']);
});

test('requests for unknown states, and from a leave step, are refused', () => {
  const fsm = machine(true, { leaveA: 'C' });
  // D is not registered. The C requested while leaving A would otherwise replace B as the target.
  for (const state of ['A', 'D', 'B']) fsm.setNextState(state);
  expect(fsm.getState()).toBe('B');
});

test('a disposed machine stands still, even from inside a step', () => {
  const fsm = machine(false);
  // Entering clears the states, so the same update finds nothing left to run.
  fsm.registerState('end', fsm, fsm.dispose, () => steps.push('run'));
  fsm.setNextState('end');
  fsm.updateState(0.1);
  fsm.setNextState('A');
  fsm.updateState(0.1);
  expect(steps).toEqual([]);
});

test('a centre updates the machines it held at the start of the pass', () => {
  const centre = new SimpleFSMCenter();
  const late = machine(true);
  const machines = ['A', 'B', 'C'].map((state) => {
    const fsm = machine(true);
    fsm.setNextState(state);
    centre.addFSM(fsm);
    return fsm;
  });
  machines[0]!.registerState('change', centre, null, () => {
    centre.removeFSM(machines[1]!);
    centre.addFSM(late);
  });
  machines[0]!.setNextState('change');
  late.setNextState('A');
  steps = [];
  // The pass goes over a copy of the list: B still runs although it is removed meanwhile, and
  // `late` waits for the next pass.
  centre.updateFsms(0.1);
  expect(steps).toEqual(['runB', 'runC']);
  machines[0]!.setNextState('A');
  steps = [];
  centre.updateFsms(0.1);
  expect(steps).toEqual(['runA', 'runC', 'runA']);
});
