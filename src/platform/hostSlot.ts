/** Joins a service to the component that draws for it. What is sent before it mounts waits. */
export function createHostSlot<Message>() {
  let host: ((message: Message) => void) | undefined;
  const waiting: Message[] = [];

  return {
    send(message: Message) {
      if (host) host(message);
      else waiting.push(message);
    },
    /** Returns the way to let go. */
    attach(draw: (message: Message) => void) {
      host = draw;
      for (const message of waiting.splice(0)) draw(message);
      return () => {
        if (host === draw) host = undefined;
      };
    },
  };
}
