/** Only browsers open the gallery; phones don't carry it. */
const Gallery = (_: { section?: string }) => null;
export default Gallery;
