/** The first sentence. Full stops inside numbers and URLs don't end it. */
export function excerpt(text: string): string {
  const [sentence = text] = /^.*?\.(?=\s|$)/s.exec(text) ?? [];
  return sentence === "" || /[.!?…]$/.test(sentence) ? sentence : `${sentence}.`;
}

export function shuffled<Each>(list: readonly Each[]): Each[] {
  const order = list.map((each) => ({ each, place: Math.random() }));
  return order.sort((one, other) => one.place - other.place).map(({ each }) => each);
}
