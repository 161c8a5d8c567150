const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
const standard = config.transformer.getTransformOptions;

// A module is read when something of it is first used: starting the app doesn't pay for the screens behind it.
// Expo's own form of imports would read every default import at once.
config.transformer.getTransformOptions = async (...asked) => {
  const options = await standard(...asked);
  return {
    ...options,
    transform: { ...options.transform, inlineRequires: true, experimentalImportSupport: false },
  };
};

module.exports = config;
