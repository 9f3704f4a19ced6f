import { recordError } from './errors';

/**
 * A task of the simulated phone. The phone's clock stands still while code runs, and then jumps to the next task. Tests
 * therefore never have to wait, and a slow machine doesn't change the results.
 */
interface Task {
  run: () => unknown;
  due: number;
  /** In milliseconds. Only set for repeating tasks. */
  interval?: number;
  /** Whether all other tasks wait until this one is finished. */
  isAwaited?: boolean;
}
const tasks = new Map<number, Task>();
let lastId = 0;
let currentTime = 0;

const addTask = (task: Task) => {
  tasks.set(++lastId, task);
  return lastId;
};
const getDueTime = (delayMs?: number) => currentTime + Math.max(Number(delayMs) || 0, 0);

export const now = () => currentTime;
export const runLater = (run: () => unknown, delayMs = 0) => addTask({ run, due: getDueTime(delayMs) });
/** Schedules a request. Requests finish in the order in which they were sent, regardless of how long each one takes. */
export const scheduleRequest = (run: () => Promise<unknown>) => addTask({ run, due: getDueTime(20), isAwaited: true });

const findNextTask = () => {
  let first: [number, Task] | undefined;
  for (const entry of tasks) if (!first || entry[1].due < first[1].due) first = entry;
  return first;
};

/** CPU time of the app's code, in milliseconds, without promise callbacks. */
export const scriptTime = { total: 0 };

/** Runs the next task, unless it is due after `latestDueTime`. Returns whether a task was run. */
export const runNext = async (latestDueTime: number) => {
  await outside.flushPromises(); // promise callbacks run before tasks
  const [id, task] = findNextTask() ?? [];
  if (!id || !task || task.due > latestDueTime) return false;
  currentTime = Math.max(currentTime, task.due);
  if (task.interval) task.due = currentTime + task.interval;
  else tasks.delete(id);
  const startedAt = outside.getCpuTime();
  try {
    const result = task.run();
    if (task.isAwaited) await result;
    else scriptTime.total += outside.getCpuTime() - startedAt;
  } catch (error) {
    recordError(error);
  }
  return true;
};

/** Mocks the native scheduler, which runs React's work one task at a time, the most urgent first. */
const createScheduler = () => {
  interface Work {
    urgency: number;
    run: (isLate: boolean) => unknown;
  }
  const pendingWork = new Set<Work>();
  let urgency = 3;
  const schedule = (work: Work) => {
    pendingWork.add(work);
    runLater(runNextWork);
    return work;
  };
  const runNextWork = () => {
    const [work] = [...pendingWork].sort((a, b) => a.urgency - b.urgency);
    if (!work) return; // the work was canceled
    pendingWork.delete(work);
    const previousUrgency = urgency;
    ({ urgency } = work);
    try {
      const continuation = work.run(false);
      if (typeof continuation === 'function') schedule(Object.assign(work, { run: continuation }));
    } finally {
      urgency = previousUrgency;
    }
  };
  return {
    unstable_scheduleCallback: (urgency: number, run: Work['run']) => schedule({ urgency, run }),
    unstable_cancelCallback: (work: Work) => void pendingWork.delete(work),
    unstable_shouldYield: () => false,
    unstable_requestPaint: () => {},
    unstable_now: now,
    unstable_getCurrentPriorityLevel: () => urgency,
    unstable_ImmediatePriority: 1,
    unstable_UserBlockingPriority: 2,
    unstable_NormalPriority: 3,
    unstable_LowPriority: 4,
    unstable_IdlePriority: 5,
  };
};

type Callback = (...values: unknown[]) => unknown;
const cancelTask = (id: number) => void tasks.delete(id);

/** Matches ISO dates. Devices can't parse most other formats. */
const ISO_DATE = /^\d{4}-\d\d(-\d\d(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?)?$/;
class PhoneDate extends Date {
  constructor(...parts: [] | [number]) {
    const [first, ...others] = parts.length ? parts : [PhoneDate.now()];
    super(...([typeof first === 'string' ? PhoneDate.parse(first) : first, ...others] as [number]));
  }
  static override now() {
    return outside.start + Math.floor(currentTime);
  }
  static override parse(text: string) {
    return ISO_DATE.test(text) ? super.parse(text) : NaN;
  }
}

export const timeGlobals = {
  Date: PhoneDate,
  setTimeout: (run: Callback, delayMs?: number, ...values: unknown[]) => runLater(() => run(...values), delayMs),
  setInterval: (run: Callback, delayMs?: number, ...values: unknown[]) =>
    addTask({ run: () => run(...values), due: getDueTime(delayMs), interval: Math.max(Number(delayMs) || 0, 1) }),
  requestAnimationFrame: (run: Callback) => runLater(() => run(currentTime), 16),
  clearTimeout: cancelTask,
  clearInterval: cancelTask,
  cancelAnimationFrame: cancelTask,
  nativePerformanceNow: now,
  nativeRuntimeScheduler: createScheduler(),
};
