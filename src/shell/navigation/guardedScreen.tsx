import type { ReactElement } from "react";
import { Button, Container, FailedView, Guard } from "../../components";
import { Strings, useLanguage } from "../../core/texts";

interface Screen {
  navigation: { canGoBack(): boolean; goBack(): void };
  children: ReactElement;
}

/** Error boundary for each screen: a crash shows a message with a way out, and the rest of the app keeps working. */
export const guardedScreen = ({ navigation, children }: Screen) => (
  <Guard instead={(tryAgain) => <BrokenScreen tryAgain={tryAgain} navigation={navigation} />}>
    {children}
  </Guard>
);

function BrokenScreen({ tryAgain, navigation }: Pick<Screen, "navigation"> & { tryAgain: () => void }) {
  useLanguage();
  return (
    <Container>
      <FailedView text={Strings.BROKEN.SCREEN} onRetry={tryAgain}>
        {navigation.canGoBack() && (
          <Button onPress={() => navigation.goBack()}>{Strings.APP_NOTICES.SPOKEN.BACK}</Button>
        )}
      </FailedView>
    </Container>
  );
}
