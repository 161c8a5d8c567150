import { type Slice, sliceReducer } from "./remote";

/** Marks that screens leave for one another; unset until somebody leaves one. */
interface Marks {
  chooseYourMentor?: boolean;
  chooseAsMentor?: boolean;
  screenName?: string;
}

const menteeMentorReducer: Slice<Marks> = sliceReducer(
  {},
  {
    DATA: ({ chooseYourMentor }: { chooseYourMentor: boolean }) => ({ chooseYourMentor }),
    MENTOR_DATA: ({ chooseAsMentor }: { chooseAsMentor: boolean }) => ({ chooseAsMentor }),
    ROUTENAME: ({ screenName }: { screenName: string }) => ({ screenName }),
  },
);
export default menteeMentorReducer;

/** The mentee has set out to choose a mentor. */
export const mentorData = (chooseYourMentor: boolean) => ({ type: "DATA", chooseYourMentor });

/** The mentee looks at one of the proposed mentors. */
export const chosseYourMentorData = (chooseAsMentor: boolean) => ({ type: "MENTOR_DATA", chooseAsMentor });

/** The place in the menu that the user was led to last. */
export const routeNameOfScreens = (screenName: string) => ({ type: "ROUTENAME", screenName });
