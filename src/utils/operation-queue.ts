type Job<Result> = () => Result | Promise<Result>;

interface PendingOperation {
  run: () => Promise<void>;
  actionType: string;
}

const DEFAULT = 'default';

/** Runs jobs one at a time. They wait in named groups, so that one kind of work can be called off. */
export class OperationQueue {
  private readonly groups = new Map<string, PendingOperation[]>([
    [DEFAULT, []],
    ['player', []],
  ]);
  private busy = false;

  /** Settles as the job does. A job that's called off before it ran never settles. */
  enqueueOperation<Result>(job: Job<Result>, group = DEFAULT, actionType = DEFAULT): Promise<Result> {
    return new Promise<Result>((resolve, reject) => {
      const run = async () => {
        try {
          resolve(await job());
        } catch (error) {
          reject(error);
        }
      };
      const pending = this.groups.get(group) ?? [];
      pending.push({ run, actionType });
      this.groups.set(group, pending);
      void this.work(group);
    });
  }

  /** Calls off what waits in the group; the job that runs goes on. */
  cancelPendingOperations(group: string, actionType?: string): void {
    const kept = this.groups.get(group)?.filter((pending) => actionType && pending.actionType !== actionType);
    this.groups.set(group, kept ?? []);
  }

  private next(group: string): PendingOperation | undefined {
    const own = this.groups.get(group)?.shift();
    if (own) return own;
    for (const pending of this.groups.values()) {
      if (pending.length > 0) return pending.shift();
    }
    return undefined;
  }

  private async work(group: string) {
    if (this.busy) return;
    this.busy = true;
    for (let operation = this.next(group); operation; operation = this.next(group)) await operation.run();
    this.busy = false;
  }
}

export const operationQueue = new OperationQueue();
