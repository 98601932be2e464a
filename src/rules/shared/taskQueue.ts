/** Runs the tasks of one key one after another; a failed task does not stop the next. */
export class TaskQueue {
  private readonly tails = new Map<string, Promise<unknown>>();

  run<T>(key: string, task: () => Promise<T>): Promise<T> {
    const earlier = this.tails.get(key) ?? Promise.resolve();
    const outcome = earlier.then(task, task);
    this.tails.set(key, outcome);
    const forget = () => {
      if (this.tails.get(key) === outcome) this.tails.delete(key);
    };
    outcome.then(forget, forget);
    return outcome;
  }
}
