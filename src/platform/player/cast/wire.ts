/*
 * Carries calls both ways over one presentation connection as JSON messages. call keeps a question
 * under a number and sends it; the other page's receive runs the operation of that name and
 * answers with the same number, and receive on this side settles the promise. When the connection
 * closes or terminates, the questions still open fail.
 */
import type { PlatformErrorRecord } from '../contract/platform-error';
import { RefusedCall } from '../service/requests';
import type { PresentationConnection } from './presentation';

type Operations = Record<string, (...values: never[]) => unknown>;
interface Message {
  id: number;
  /** Absent in an answer. */
  name?: string;
  values?: unknown[];
  result?: unknown;
  refusal?: PlatformErrorRecord;
}
interface Question {
  done(result: unknown): void;
  fail(failure: Error): void;
}

/**
 * An Error loses its message in JSON, so failures cross as plain records: a refusal keeps its own,
 * anything else gets code 0 and its text.
 */
const describe = (failure: unknown): PlatformErrorRecord =>
  failure instanceof RefusedCall ? failure.userInfo : { errorCode: 0, errorDescription: String(failure) };

/** Lets the two pages of a cast session call each other's operations. */
export class Wire {
  private readonly questions = new Map<number, Question>();
  /**
   * Each side counts for itself, so both may have a question 1 open; the name in a message tells a
   * call from an answer.
   */
  private asked = 0;

  constructor(
    private readonly connection: PresentationConnection,
    private readonly operations: Operations,
  ) {
    connection.addEventListener('message', (event) => this.receive(JSON.parse((event as MessageEvent<string>).data)));
    for (const end of ['close', 'terminate']) connection.addEventListener(end, this.end);
  }

  call<Result>(name: string, ...values: unknown[]): Promise<Result> {
    const id = ++this.asked;
    return new Promise<Result>((done, fail) => {
      this.questions.set(id, { done: done as Question['done'], fail });
      this.send({ id, name, values });
    });
  }

  private send(message: Message) {
    this.connection.send(JSON.stringify(message));
  }

  private async receive({ id, name, values = [], result, refusal }: Message) {
    if (name) {
      try {
        // An operation that isn't in the list answers with undefined and not with a refusal.
        this.send({ id, result: await this.operations[name]?.(...(values as never[])) });
      } catch (failure) {
        this.send({ id, refusal: describe(failure) });
      }
      return;
    }
    const question = this.questions.get(id);
    // Removed before it's settled, so a second answer with the same number finds nothing and is
    // ignored.
    this.questions.delete(id);
    if (refusal) question?.fail(new RefusedCall(refusal));
    else question?.done(result);
  }

  private end = () => {
    for (const { fail } of this.questions.values()) fail(new Error('The cast session is over'));
    this.questions.clear();
  };
}
