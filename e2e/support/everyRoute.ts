import type { Page } from "@playwright/test";

/** Routes that redirect automatically. */
export const passages = ["SplashScreen", "AuthLoadingScreen"];

/** The routes of all mounted navigators, the outermost first. */
export const routeNames = (page: Page) => page.evaluate(navigators, {});

/** Navigates through the app's own navigator, as some routes have no link. Returns the page's text. */
export async function openRoute(page: Page, name: string, params?: object): Promise<string> {
  await page.evaluate(navigators, { name: "DrawerNavigator" });
  await page.evaluate(navigators, { name, params });
  return page.evaluate(async () => {
    for (let frame = 0; frame < 3; frame++) await new Promise((drawn) => requestAnimationFrame(drawn));
    const middle = document.elementsFromPoint(innerWidth / 2, innerHeight / 2);
    const top = document.elementsFromPoint(innerWidth / 2, 28).find((each) => each.role === "heading");
    return middle.length > 5 ? (top?.textContent ?? "") : "nothing";
  });
}

/** Simulates the hardware back button, which browsers don't have. */
export const stepBack = (page: Page) => page.evaluate(navigators, { goesBack: true });

/** The routes that are on top, one for each navigator. */
export const shownRoutes = async (page: Page) => (await page.evaluate(navigators, { onTop: true })).flat();

interface Step {
  onTop?: boolean;
  name?: string;
  params?: object;
  goesBack?: boolean;
}

/** Runs in the browser: finds the navigators in React's fiber tree and navigates with the outermost. */
function navigators({ name, params, goesBack, onTop }: Step): string[][] {
  // biome-ignore lint/suspicious/noExplicitAny: React's tree, as it hangs on its root
  type Node = any;
  const root: Node = document.getElementById("root");
  const container = Object.keys(root).find((key) => key.startsWith("__reactContainer")) ?? "";
  const found = new Map<string, { names: string[]; navigation: Node }>();
  const nodes: Node[] = [root[container].stateNode.current];
  while (nodes.length > 0) {
    const node = nodes.pop();
    const navigation = node.memoizedProps?.navigation;
    const state = navigation?.getState?.();
    if (state && !found.has(state.key)) found.set(state.key, { names: state.routeNames, navigation });
    for (const next of [node.sibling, node.child]) if (next) nodes.push(next);
  }
  const all = [...found.values()];
  if (name) all[0]?.navigation.navigate(name, params);
  if (goesBack) all[0]?.navigation.goBack();
  if (!onTop) return all.map(({ names }) => names);
  return all.map(({ navigation }) => navigation.getState()).map(({ routes, index }) => [routes[index].name]);
}
