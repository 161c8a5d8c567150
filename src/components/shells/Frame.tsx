import { HeaderShownContext } from "@react-navigation/elements";
import { createContext, type ReactNode, useContext } from "react";
import { StyleSheet, type ViewStyle } from "react-native";
import { type Edge, SafeAreaView, type SafeAreaViewProps } from "react-native-safe-area-context";
import { AlertDialog, type AlertDialogProps } from "../dialogs/AlertDialog";
import { Spinner } from "./Spinner";

export interface ShellProps extends AlertDialogProps, Omit<SafeAreaViewProps, "children" | "role"> {
  children?: ReactNode;
}

// A shell inside another one leaves the message dialog to it, or the message would show twice.
const InsideFrame = createContext(false);

const wholeScreen: Edge[] = ["top", "right", "bottom", "left"];
const belowHeader: Edge[] = ["right", "bottom", "left"];

/** What both screen shells share: safe area, message dialog and spinner. */
export function Frame({
  ground,
  busy,
  style,
  children,
  ...rest
}: ShellProps & { ground: string; busy: boolean }) {
  const nested = useContext(InsideFrame);
  const hasHeader = useContext(HeaderShownContext);
  const whole: ViewStyle = { backgroundColor: ground };
  return (
    <InsideFrame value={true}>
      <SafeAreaView
        edges={hasHeader ? belowHeader : wholeScreen}
        {...rest}
        style={style ?? [styles.whole, whole]}
      >
        {children}
      </SafeAreaView>
      {!nested && <AlertDialog {...rest} />}
      <Spinner animating={busy} />
    </InsideFrame>
  );
}

const styles = StyleSheet.create({ whole: { flex: 1 } });
