import { useColumnWidth } from "../../components/columnWidth";
import Images from "../../components/Images";
import Picture from "../../components/Picture";
import { Constants } from "../../core/Constants";

const { accessibilityLabel } = Constants.ACCESSIBILITY.TAVORA_LOGO;

/** The app's name as a logo. `share`: its width as a fraction of the window. */
export function Logo({ share = 0.8 }: { share?: number }) {
  const width = useColumnWidth(share);
  return (
    <Picture
      of={Images.FOOTER_LOGO}
      label={accessibilityLabel}
      style={{ width, maxWidth: "100%", aspectRatio: 192 / 56 }}
    />
  );
}
