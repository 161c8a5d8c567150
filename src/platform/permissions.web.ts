// A browser asks by itself, at the moment of use.
const granted = async () => true;
export const permissions = { camera: granted, photos: granted, saveFiles: granted };
