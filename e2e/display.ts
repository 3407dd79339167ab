/** A second page takes the part of the display that a test can't have. */
export function offerDisplay() {
  class Connection extends EventTarget {
    readonly id = 'display-1';
    state = 'connecting';
    private readonly channel = new BroadcastChannel('display');
    constructor() {
      super();
      this.channel.onmessage = ({ data }) => {
        if (data === 'here') this.become('connected', 'connect');
        else if (data === 'over') this.become('terminated', 'terminate');
        else this.dispatchEvent(new MessageEvent('message', { data }));
      };
    }
    become(state: string, event: string) {
      this.state = state;
      this.dispatchEvent(new Event(event));
    }
    send = (text: string) => this.channel.postMessage(text);
    terminate() {
      this.send('over');
      this.become('terminated', 'terminate');
    }
  }
  // A page that is about to open has no address yet, so it decides later which part it takes.
  const connectionList = async () => {
    const connection = new Connection();
    setTimeout(() => connection.send('here'), 200);
    return Object.assign(new EventTarget(), { connections: [connection] });
  };
  const receiver = {
    get connectionList() {
      return connectionList();
    },
  };
  Object.defineProperty(navigator, 'presentation', { value: { receiver } });
  Object.assign(window, {
    PresentationRequest: class {
      getAvailability = async () => Object.assign(new EventTarget(), { value: true });
      start = async () => {
        const connection = new Connection();
        window.open(`${location.pathname}?display`);
        Object.assign(window, { endCast: () => connection.terminate() });
        return connection;
      };
    },
  });
}
