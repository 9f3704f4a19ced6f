import { tell } from './errors';

/**
 * The phone's time. It stands still while something runs and then jumps to what is due next: so a run takes no longer
 * than its work, and a busy machine changes nothing.
 */
interface Task {
  run: () => unknown;
  due: number;
  /** In milliseconds, of what repeats. */
  every?: number;
  /** An answer from outside: nothing else happens until it is there. */
  isAwaited?: boolean;
}
const tasks = new Map<number, Task>();
let lastId = 0;
let time = 0;

const add = (task: Task) => {
  tasks.set(++lastId, task);
  return lastId;
};
const waitOf = (wait?: number) => time + Math.max(Number(wait) || 0, 0);

export const now = () => time;
export const later = (run: () => unknown, wait = 0) => add({ run, due: waitOf(wait) });
/** Goes on in the order in which it was asked for, however long each answer takes. */
export const whenAnswered = (run: () => Promise<unknown>) => add({ run, due: waitOf(20), isAwaited: true });

const next = () => {
  let first: [number, Task] | undefined;
  for (const one of tasks) if (!first || one[1].due < first[1].due) first = one;
  return first;
};

/** How long the app's own code has run, in milliseconds of this machine. */
export const scriptTime = { total: 0 };

/** Runs what is due first, unless that is later than `latest`. */
export const runNext = async (latest: number) => {
  await outside.breathe(); // promises go first
  const [id, task] = next() ?? [];
  if (!id || !task || task.due > latest) return false;
  time = Math.max(time, task.due);
  if (task.every) task.due = time + task.every;
  else tasks.delete(id);
  const begun = outside.now();
  try {
    const result = task.run();
    if (task.isAwaited) await result;
    else scriptTime.total += outside.now() - begun;
  } catch (error) {
    tell(error);
  }
  return true;
};

/** React's scheduler: the phone runs its work by urgency, a piece at a time. */
const scheduler = () => {
  interface Work {
    urgency: number;
    run: (isLate: boolean) => unknown;
  }
  const waiting = new Set<Work>();
  let urgency = 3;
  const schedule = (work: Work) => {
    waiting.add(work);
    later(runMostUrgent);
    return work;
  };
  const runMostUrgent = () => {
    const [work] = [...waiting].sort((a, b) => a.urgency - b.urgency);
    if (!work) return; // it was called off
    waiting.delete(work);
    const before = urgency;
    ({ urgency } = work);
    try {
      const rest = work.run(false);
      if (typeof rest === 'function') schedule(Object.assign(work, { run: rest }));
    } finally {
      urgency = before;
    }
  };
  return {
    unstable_scheduleCallback: (urgency: number, run: Work['run']) => schedule({ urgency, run }),
    unstable_cancelCallback: (work: Work) => void waiting.delete(work),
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
const clear = (id: number) => void tasks.delete(id);

/** Phones read no other dates for certain. */
const ISO = /^\d{4}-\d\d(-\d\d(T\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:\d\d)?)?)?$/;
class PhoneDate extends Date {
  constructor(...parts: [] | [number]) {
    const [first, ...others] = parts.length ? parts : [PhoneDate.now()];
    super(...([typeof first === 'string' ? PhoneDate.parse(first) : first, ...others] as [number]));
  }
  static override now() {
    return outside.start + Math.floor(time);
  }
  static override parse(text: string) {
    return ISO.test(text) ? super.parse(text) : NaN;
  }
}

export const timeGlobals = {
  Date: PhoneDate,
  setTimeout: (run: Callback, wait?: number, ...values: unknown[]) => later(() => run(...values), wait),
  setInterval: (run: Callback, wait?: number, ...values: unknown[]) =>
    add({ run: () => run(...values), due: waitOf(wait), every: Math.max(Number(wait) || 0, 1) }),
  requestAnimationFrame: (run: Callback) => later(() => run(time), 16),
  clearTimeout: clear,
  clearInterval: clear,
  cancelAnimationFrame: clear,
  nativePerformanceNow: now,
  nativeRuntimeScheduler: scheduler(),
};
