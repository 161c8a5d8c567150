export const longestHandshake = 10_000;

/**
 * Adds a timeout to the handshake, which phones would wait on for minutes. Calls `onclose` itself: Android sends no
 * close event for a socket that never opened, and the socket may even open later.
 */
export class TimedWebSocket extends WebSocket {
  constructor(...address: ConstructorParameters<typeof WebSocket>) {
    super(...address);
    const timer = setTimeout(() => {
      this.close();
      this.onclose?.({ code: 1006 } as CloseEvent);
    }, longestHandshake);
    for (const outcome of ["open", "close"]) this.addEventListener(outcome, () => clearTimeout(timer));
  }

  override close(code?: number, reason?: string) {
    if (this.readyState === WebSocket.CONNECTING) this.onopen = () => super.close(code, reason);
    super.close(code, reason);
  }
}
