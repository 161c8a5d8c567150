import { Container } from "./Container";
import { OfflineView } from "./StateView";

/** The whole screen says that the phone is offline. No spinner ever covers its button. */
export const NoInternetConnection = ({ handleSubmit = () => undefined }: { handleSubmit?: () => void }) => (
  <Container>
    <OfflineView onRetry={handleSubmit} />
  </Container>
);
