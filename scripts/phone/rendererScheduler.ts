/*
 * Queues callbacks with setImmediate and runs each through the engine. A flag on the returned task
 * is what cancels it.
 */
import type { AppFunction, Engine } from './engine';

interface Task {
  isCancelled: boolean;
}

const PRIORITIES = {
  unstable_ImmediatePriority: 1,
  unstable_UserBlockingPriority: 2,
  unstable_NormalPriority: 3,
  unstable_LowPriority: 4,
  unstable_IdlePriority: 5,
};

/** Runs React's work, one piece after the other. */
export const rendererScheduler = (engine: Engine) => ({
  ...PRIORITIES,
  unstable_scheduleCallback(_priority: number, callback: AppFunction): Task {
    const task = { isCancelled: false };
    setImmediate(() => {
      if (task.isCancelled) return;
      let next = engine.call(callback);
      // A returned function is the rest of the same task. It runs at once, so cancelling no longer
      // stops a task that has begun.
      while (typeof next === 'function') next = engine.call(next);
    });
    return task;
  },
  unstable_cancelCallback(task: Task) {
    task.isCancelled = true;
  },
  unstable_shouldYield: () => false,
  unstable_requestPaint: () => {},
  unstable_now: () => performance.now(),
  unstable_getCurrentPriorityLevel: () => PRIORITIES.unstable_NormalPriority,
});
