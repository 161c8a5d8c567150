import { Component, type ReactNode } from "react";
import { reportProblem } from "../../core/crashReports";

interface GuardProps {
  /** What stands in the place of content that can't be shown. */
  instead: (tryAgain: () => void) => ReactNode;
  children: ReactNode;
}

/** Keeps a fault in its content from taking down everything around it. The crash report goes out all the same. */
export class Guard extends Component<GuardProps, { isBroken: boolean }> {
  override state = { isBroken: false };
  static getDerivedStateFromError = () => ({ isBroken: true });

  override componentDidCatch(reason: unknown) {
    reportProblem(reason, { unhandled: true });
  }

  override render() {
    const tryAgain = () => this.setState({ isBroken: false });
    return this.state.isBroken ? this.props.instead(tryAgain) : this.props.children;
  }
}
