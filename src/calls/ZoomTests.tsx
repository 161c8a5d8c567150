import { useNavigation } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { Container, WebPage } from "../components";
import { Config } from "../core/Config";
import { showToast } from "../core/messages";
import { useHeader } from "../core/navigation";
import { Strings, useLanguage } from "../core/texts";

// The test page accepts only browsers that it knows.
const userAgent =
  "Mozilla/5.0 (iPhone; CPU iPhone OS 15_0 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/15.0 Mobile/15E148 Safari/604.1";

/** The call provider's page for testing camera and sound. Closes when the test has passed. */
export function ZoomTests() {
  useLanguage();
  const { goBack } = useNavigation();
  useHeader({ handleBackButtonNavigation: goBack });
  const [isPassed, setPassed] = useState(false);
  useEffect(() => {
    if (!isPassed) return;
    const closing = setTimeout(() => {
      showToast(Strings.VIDEO_CALL.VIDEO_CALL_TESTED_SUCCESSFULLY, { long: true });
      goBack();
    }, 1_000);
    return () => clearTimeout(closing);
  }, [isPassed, goBack]);
  return (
    <Container>
      <WebPage
        address={Config.VIDEO_TEST_URL}
        label={Strings.SCHEDULE_SCREEN.VIDEO_CALL}
        userAgent={userAgent}
        mediaCapturePermissionGrantType="prompt"
        isFinished={({ title }) => title?.includes("Thank you - Zoom") === true}
        onFinished={() => setPassed(true)}
      />
    </Container>
  );
}
