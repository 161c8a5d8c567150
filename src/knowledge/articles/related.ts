/** The first sentence. A full stop inside a number or an address ends none. */
export function excerpt(text: string): string {
  const [sentence = text] = /^.*?\.(?=\s|$)/s.exec(text) ?? [];
  return sentence === "" || /[.!?…]$/.test(sentence) ? sentence : `${sentence}.`;
}

export function shuffled<Each>(list: readonly Each[]): Each[] {
  const order = list.map((each) => ({ each, place: Math.random() }));
  return order.sort((one, other) => one.place - other.place).map(({ each }) => each);
}
