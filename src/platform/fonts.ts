/** The builds for phones carry the faces of Open Sans with them. */
export const useFaces = () => undefined;
