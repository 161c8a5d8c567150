import { MomentPage } from "../../components";
import Images from "../../components/Images";
import { Strings } from "../../core/texts";

interface WaitingPanelProps {
  onReload: () => Promise<unknown>;
  reloading: boolean;
}

/** Shown to mentors until a mentee has chosen them. */
export function WaitingPanel(reload: WaitingPanelProps) {
  const {
    MY_MENTORING_DASHBOARD,
    YOULL_RECEIVE_A_NOTIFICATION_AS_SOON_AS_YOURE_MATCHED: notice,
    THIS_CAN_TAKE_A_FEW_DAYS_AS_MENTEES_ARE_ACTIVELY_SIGNING_UP_TO_THE_PROGRAMME: patience,
    ONCE_YOUVE_MATCHED_YOULL_BE_ABLE_TO_SEE_YOUR_MENTEES_ON_THIS_DASHBOARD: outlook,
    HAPPY_MENTORING,
  } = Strings.LANDING_PAGE.MENTOR;
  return (
    <MomentPage
      {...reload}
      title={MY_MENTORING_DASHBOARD}
      picture={Images.MENTOR_MY_DASHBOARD}
      lines={[notice, patience, outlook, HAPPY_MENTORING]}
    />
  );
}
