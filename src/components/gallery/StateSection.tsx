/*
 * Shows the waiting, failed and offline states of the page shells, along with a form. Every retry
 * raises the same counter, which the top button displays, so it is easy to see that a press got
 * through.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Strings } from "../../core/texts";
import { Button } from "../buttons/Button";
import Colors from "../Colors";
import { AuthTextInput } from "../fields/AuthTextInput";
import { Container } from "../shells/Container";
import { Form } from "../shells/Form";
import { NoInternetConnection } from "../shells/NoInternetConnection";
import { WhenLoaded } from "../shells/WhenLoaded";

const nothing = () => undefined;

export function StateSection() {
  // Only counts presses. The samples keep their fixed props, so a retry never moves them on to a
  // loaded state.
  const [loads, setLoads] = useState(0);
  const retry = () => setLoads(loads + 1);
  // The three WhenLoaded samples are all not ready and differ in one thing: the first is busy, the
  // second has failed, and the third is neither. Their child is null because there is no content
  // to reveal.
  return (
    <>
      <Button onPress={retry}>{`Loads: ${loads}`}</Button>
      <WhenLoaded ready={false} busy onRetry={retry}>
        {null}
      </WhenLoaded>
      <WhenLoaded ready={false} busy={false} failed onRetry={retry}>
        {null}
      </WhenLoaded>
      <WhenLoaded ready={false} busy={false} onRetry={retry}>
        {null}
      </WhenLoaded>
      <View style={styles.screen}>
        <NoInternetConnection handleSubmit={retry} />
      </View>
      <View style={styles.screen}>
        <Container fetching>
          <Button onPress={nothing}>{Strings.RETRY}</Button>
        </Container>
      </View>
      <View style={styles.screen}>
        <Form>
          <AuthTextInput placeholder={Strings.PLACEHOLDERS.USERNAME} />
        </Form>
      </View>
    </>
  );
}

/**
 * A minimum height, not a fixed one, lets a sample grow with its content. The border marks where
 * each page would end.
 */
const styles = StyleSheet.create({
  screen: {
    alignSelf: "stretch",
    minHeight: 420,
    borderWidth: 1,
    borderColor: Colors.CHANNEL_SEPARATOR_COLOR,
  },
});
