import { useState } from "react";
import { Accent, BottomAction, Container, MomentPage, Strong } from "../../components";
import Images from "../../components/Images";
import { useList } from "../../core/lists";
import { greetingName, membership, projectUserId } from "../../core/project";
import { useAppDispatch, useAppSelector } from "../../core/state";
import { Strings, useLanguage } from "../../core/texts";
import { getDashboardDetails } from "../../landing/data";
import { ownMentor } from "../../messaging/data";
import { MessagePopUp } from "../message/MessagePopUp";
import { mentorName } from "../message/mentor";
import { useMessageToMentor } from "../message/useMessageToMentor";
import { discardMessage } from "../message/usePreparedMessage";
import { CertificateLine } from "./CertificateLine";
import { endDay, maybeWithDay } from "./endDay";
import { goOnWithFarewell } from "./farewellPlace";

/** The mentee's farewell page, with a last message to the mentor. */
export function GoodByeMentee() {
  useLanguage();
  const name = useAppSelector(greetingName);
  const member = useAppSelector(membership);
  const [dashboard] = useList(getDashboardDetails, member?.id ?? "").rows;
  const day = endDay(dashboard?.attributes?.end_date ?? member?.attributes?.ends_on);
  const [isWriting, setWriting] = useState(false);
  const words = Strings.OFF_BOARDING_SCREEN;
  return (
    <Container>
      <MomentPage
        title={Strings.formatString(words.THANK_YOU, { name: <Accent>{name}</Accent> })}
        picture={Images.offBoardingScreen[4]}
        lines={[
          words.WE_HOPE_YOU_HAVE_ENJOYED_YOUR_MENTORING_EXPERIENCE_WITH_US,
          Strings.formatString(maybeWithDay(words.YOU_HAVE_UNTIL_THIS_PROGRAMME_ENDS_ON_DATE_TO, day), {
            endDate: <Strong>{day}</Strong>,
          }),
          <CertificateLine key="certificate" />,
        ]}
        foot={<BottomAction onPress={() => setWriting(true)}>{words.GOODBYE_MESSAGE_TO_MENTOR}</BottomAction>}
      />
      {isWriting && <Farewell name={name} onClose={() => setWriting(false)} />}
    </Container>
  );
}

function Farewell({ name: menteeName, onClose }: { name: string; onClose: () => void }) {
  const message = useMessageToMentor("CertificateScreen");
  const name = useAppSelector(ownMentor)?.display_name ?? "mentor";
  const mentor_name = useAppSelector(mentorName);
  const dispatch = useAppDispatch();
  const toCertificate = () => dispatch(goOnWithFarewell("CertificateScreen"));
  const draft = `farewell of ${useAppSelector(projectUserId)}`;
  const goOn = () => {
    dispatch(discardMessage(draft));
    return toCertificate();
  };
  const { TO, GO_ON } = Strings.PREPARED_MESSAGE;
  return (
    <MessagePopUp
      {...message}
      name={draft}
      title={Strings.formatString(TO, { name })}
      text={Strings.formatString(Strings.GOALS_SCREEN.POP_UP.SHARE_NOTES_FOR_OFFBOARDING, {
        hi: Strings.GENERIC_LANDING_PAGE.HI,
        mentor_name,
        menteeName,
      })}
      wayOn={{ title: GO_ON, onPress: goOn }}
      onClose={onClose}
      onDone={toCertificate}
    />
  );
}
