// Android takes web pages from the app's own package, which keeps camera and microphone from them.
module.exports = {
  dependencies: {
    "react-native-webview": {
      platforms: {
        android: {
          packageImportPath: "import org.tavora.calls.WebPagesPackage;",
          packageInstance: "new WebPagesPackage()",
        },
      },
    },
  },
};
