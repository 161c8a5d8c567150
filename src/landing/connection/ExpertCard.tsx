import { MaybeHtml, PagePicture } from "../../components";
import Images from "../../components/Images";
import { pictureAddress } from "../../core/device";
import { navigationRef } from "../../core/navigation";
import { useAppSelector } from "../../core/state";
import { Strings } from "../../core/texts";
import { setAskGraduateVariables } from "../../knowledge/data";
import { LandingPageCard, NothingThere } from "./LandingPageCard";

/** The expert who is currently available. Hidden until the project's settings are loaded. */
export function ExpertCard() {
  const { askGraduatesEnabled, expertTitle, expertIsAvailable, expertName, ...expert } =
    useAppSelector(setAskGraduateVariables);
  if (!askGraduatesEnabled || !expertTitle) return null;
  const { ASK_THE, ASK_QUESTION, NO_EXPERT } = Strings.CONNECTION_FEED;
  const ask = () => navigationRef.navigate("AskTheGuruScreen", { expertTitle, expertIsAvailable });
  const name = (expertIsAvailable && expertName) || expertTitle;
  return (
    <LandingPageCard
      icon={Images.ASK_ICON}
      title={Strings.formatString(ASK_THE, { expert: expertTitle })}
      subtitle={expertIsAvailable ? expert.expertSubtitle : undefined}
      footer={Strings.formatString(ASK_QUESTION, { name })}
      onPress={ask}
    >
      {expertIsAvailable ? (
        <>
          <PagePicture
            of={pictureAddress(expert.imageId, 1280)}
            otherwise={Images.NO_EXPERT}
            label={Strings.CONNECTION_FEED.EXPERT_PICTURE}
          />
          {expert.description ? <MaybeHtml text={expert.description} numberOfLines={3} /> : null}
        </>
      ) : (
        <NothingThere>{Strings.formatString(NO_EXPERT, { expert: expertTitle })}</NothingThere>
      )}
    </LandingPageCard>
  );
}
