import { Component, type ReactNode } from "react";
import { reportProblem } from "../../core/crashReports";

interface GuardProps {
  /** Fallback after a crash. */
  instead: (tryAgain: () => void) => ReactNode;
  children: ReactNode;
}

/** Error boundary: a crash in its content doesn't affect the rest of the screen. It is still reported. */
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
