import { Container } from "./Container";
import { OfflineView } from "./StateView";

/** Full-screen offline state. Never covered by a spinner, so the button stays usable. */
export const NoInternetConnection = ({ handleSubmit = () => undefined }: { handleSubmit?: () => void }) => (
  <Container>
    <OfflineView onRetry={handleSubmit} />
  </Container>
);
