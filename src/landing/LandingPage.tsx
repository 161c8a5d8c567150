import { Container, StateView } from "../components";
import Images from "../components/Images";
import { person, projectName } from "../core/project";
import { useAppSelector } from "../core/state";

/** The project's own page for the user's role. */
export function LandingPage() {
  const firstName = useAppSelector((state) => person(state)?.attributes?.first_name);
  const project = useAppSelector(projectName);
  return (
    <Container>
      <StateView picture={Images.HOMESCREEN_IMG} pictureStyle={size} title={project} text={firstName} />
    </Container>
  );
}

const size = { width: 240, height: 200 };
