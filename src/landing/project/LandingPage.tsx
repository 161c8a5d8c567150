import { Container } from "../../components";
import { firstRecord } from "../../core/http";
import { isAutomated } from "../../core/project";
import { type RootState, type Thunk, useAppSelector } from "../../core/state";
import { isOutOfMentors, sayThatMentorsWillCome } from "../../matching/data";
import { Dashboard } from "../dashboard/Dashboard";
import { hasDashboard } from "../dashboard/dashboardDetails";
import { isAtHome } from "../home/isAtHome";
import { useHomeContent } from "../home/useHomeContent";
import { GenericLandingPage } from "./GenericLandingPage";
import { getGenericPageDetails } from "./genericPage";
import { getHomePage } from "./homePage";
import { KnowledgeButton } from "./KnowledgeButton";
import { ProjectPage } from "./ProjectPage";

const page = (state: RootState) => state.getLandingPageDetailsReducer.landingPageDetails;
/** Some projects use the service's generic page for the user's role. */
const isLeftToService = (state: RootState) =>
  firstRecord(page(state))?.attributes?.landing_page_enabled === false;

const load = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  await dispatch(getHomePage());
  if (isLeftToService(getState())) await dispatch(getGenericPageDetails());
  if (isAtHome() && isOutOfMentors(getState())) sayThatMentorsWillCome();
};

/** The default home screen. */
export const LandingPage = () => (useAppSelector(hasDashboard) ? <Dashboard /> : <Page />);

/** The project's page or the generic one. */
function Page() {
  const content = useHomeContent(load, { offersMatch: true });
  const isGeneric = useAppSelector(isLeftToService);
  const hasKnowledge = !useAppSelector(isAutomated);
  return (
    <Container>
      {isGeneric ? <GenericLandingPage {...content} /> : <ProjectPage {...content} />}
      {hasKnowledge && <KnowledgeButton />}
    </Container>
  );
}
