import AVFoundation
import ExpoModulesCore

public class CallServiceModule: Module {
  public func definition() -> ModuleDefinition {
    Name("CallService")

    AsyncFunction("askForMicrophone") { (promise: Promise) in
      AVCaptureDevice.requestAccess(for: .audio) { isGranted in
        promise.resolve(isGranted)
      }
    }
  }
}
