export const longestHandshake = 10_000;

/**
 * Gives up a handshake that nobody answers, for which phones would wait for minutes. It tells of that itself, since
 * on Android nobody hears of a socket that is closed before it has opened; it may even open afterwards.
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
