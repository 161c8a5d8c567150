import { Text } from "react-native";
import { Strong } from "../../components";
import { Strings } from "../../core/texts";

export function CertificateLine() {
  const { YOUR, CERTIFICATE, WILL_BE_AVAILABLE_FROM_YOUR_DASHBOARD_WHEN_THE_PROGRAMME_ENDS } =
    Strings.OFF_BOARDING_SCREEN;
  return (
    <Text>
      {YOUR}
      <Strong>{CERTIFICATE}</Strong>
      {WILL_BE_AVAILABLE_FROM_YOUR_DASHBOARD_WHEN_THE_PROGRAMME_ENDS}
    </Text>
  );
}
