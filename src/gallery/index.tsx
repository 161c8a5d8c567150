/** The gallery is for browsers only; phones get this stub. */
const Gallery = (_: { section?: string }) => null;
export default Gallery;
