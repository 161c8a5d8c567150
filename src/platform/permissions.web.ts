// Browsers request permissions themselves when a feature is used.
const granted = async () => true;
export const permissions = { camera: granted, photos: granted, saveFiles: granted };
