import { Dimensions, StyleSheet, Text, TextInput, type TextProps } from "react-native";

type Draw = (props: TextProps, ref: unknown) => unknown;

/** Scales texts with the browser's font size setting, and reports it as `fontScale` like a phone. */
export function followTextSize() {
  const scale = Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;
  if (scale === 1) return;

  const enlarge = ({ window }: { window: { fontScale: number } }) => {
    window.fontScale = scale;
  };
  // Later listeners receive the same object, with the scaled value.
  Dimensions.addEventListener("change", enlarge);
  enlarge({ window: Dimensions.get("window") });

  for (const component of [Text, TextInput] as unknown as { render: Draw }[]) {
    const draw = component.render;
    component.render = (props, ref) => draw({ ...props, style: enlarged(props, scale) }, ref);
  }
}

function enlarged({ style, allowFontScaling = true, maxFontSizeMultiplier }: TextProps, scale: number) {
  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const factor = Math.min(scale, maxFontSizeMultiplier || scale);
  if (!allowFontScaling) return style;
  return [
    style,
    fontSize !== undefined && { fontSize: fontSize * factor },
    lineHeight !== undefined && { lineHeight: lineHeight * factor },
  ];
}
