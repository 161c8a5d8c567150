/** The first sentence. */
export const excerpt = (text: string) => `${text.split(".")[0]}.`;

export function shuffled<Each>(list: readonly Each[]): Each[] {
  const order = list.map((each) => ({ each, place: Math.random() }));
  return order.sort((one, other) => one.place - other.place).map(({ each }) => each);
}
