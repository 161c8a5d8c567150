import Images from "../../components/Images";
import { navigationRef } from "../../core/navigation";
import { greetingName } from "../../core/project";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { StartButton } from "./StartButton";
import { StartPage } from "./StartPage";

/** Home of mentors outside of automated programmes who haven't submitted their profile yet. */
export function TypeformScreen() {
  const name = useAppSelector(greetingName);
  const { WELCOME, INFO_TEXT, TELL_MENTEES, LETS_GET_STARTED } = Strings.MENTEE_TYPEFORM;
  return (
    <StartPage
      title={`${WELCOME} ${name}!`}
      lead={[INFO_TEXT]}
      picture={Images.MMT}
      pictureLabel={Strings.MATCHING_NOTICES.SPOKEN.MENTOR_LANDING_PAGE}
      lines={[TELL_MENTEES]}
    >
      <StartButton onPress={() => navigationRef.navigate("MentorQuestionScreen", { channelData: false })}>
        {LETS_GET_STARTED}
      </StartButton>
    </StartPage>
  );
}
