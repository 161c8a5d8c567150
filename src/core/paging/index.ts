// Long lists that come from the server page by page.
export { mayHavePage, withPage } from "./pages";
export { useNextPage } from "./useNextPage";
