import type { PolicyParams } from "../../accounts";
import type { Appointment, AppointmentParams, CalledChannel } from "../../calls";
import type { EditorParams, PostEditorParams, ThreadParams } from "../../community";
import type { ImageModalParams, VideoModalParams } from "../../components";
import type { RequestBody, Resource } from "../../core/http";
import type { Redirect } from "../../core/navigation";
import type { HomeParams } from "../../core/project";
import type { GoalsParams, RecapParams } from "../../goals";
import type {
  ArticleParams,
  AskParams,
  CategoryParams,
  ExpertParams,
  KnowledgeParams,
} from "../../knowledge";
import type { MenteeData } from "../../landing";
import type { MentorOnList, SurveyParams } from "../../matching";
import type { ChatHeader, ChatMessage } from "../../messaging";

type Nothing = undefined;

/** All routes with their parameters. `undefined`: the parameters are optional. */
interface Routes {
  // Stack
  SplashScreen: Redirect | undefined;
  AuthLoadingScreen: Nothing;
  WelcomeScreen: { projectCode: string } | undefined;
  DrawerNavigator: Nothing;
  /** Prefilled after the user has confirmed this address. */
  LoginScreen: { userEmailAddress: string } | undefined;
  NewUserSliderStack: Nothing;
  NewMentorUserSliderStack: Nothing;
  DashboardSliderStack: Nothing;
  DashboardSliderStackMentor: Nothing;
  OffBordingSliderStack: Nothing;
  GoodByeMentee: Nothing;
  GoodByeMentor: Nothing;
  CertificateScreen: Nothing;
  EarlyRelease: Nothing;
  RecapScreenStack: (RecapParams & { isMentor?: boolean; isMentorExitSurveyCompleted?: boolean }) | undefined;
  BuilderSummaryResultsSlider: Nothing;
  SignUpScreen: Nothing;
  VerificationPendingScreen: Nothing;
  /** Opened from a reset link that was already used. */
  ForgotPasswordScreen: { showToastMessage: boolean } | undefined;
  MagicLinkScreen: Nothing;
  ProjectCodeScreen: Nothing;
  PolicyScreen: Partial<PolicyParams>;
  MenteeTypeform: Nothing;
  SurveyTypeform: Partial<SurveyParams> | undefined;
  ZoomTests: Nothing;
  ImageModal: ImageModalParams;
  VideoModal: VideoModalParams;
  ArticleList: ArticleParams;
  MentorQuestionScreen: { channelData: boolean };
  MentorQuestionScreenAutomation: { fromLandingPage?: boolean; channelData?: boolean };
  MenteeQuestionScreen: { request: RequestBody } | undefined;
  MentorDetailsScreen: { mentorId: string };
  CategoryScreen: CategoryParams;
  OrvellKnowledgeScreen: KnowledgeParams;
  MentorFilterDetailsScreen: { mentor: Partial<MentorOnList> };
  /** The password resets found for `token`: an e-mail link's, or the code from a text message. */
  ResetPasswordScreen: { resetPasswordInfo: Resource[]; token: string };
  AskTheGuruScreen: AskParams & { expertIsAvailable?: boolean };
  AssignmentScreen: Nothing;
  ExpertDetailsScreen: ExpertParams;
  SelectedTopicScreen: { topicId: string };
  AddTopicScreen: EditorParams;
  ThreadPost: ThreadParams;
  QuickPost: PostEditorParams;
  /** The article to edit. A new object on each navigation, so that the form notices. */
  SubmitArticle: { edited: { id: string } } | undefined;
  NotificationScreen: Nothing;
  ViewMyArticle: Nothing;
  ActivitiesQuestion: { activityId: number };
  ActivitiesMentorQuestion: { activityId?: number; projectUserId: string };
  AccountDeletionScreen: Nothing;
  CodeOfConductScreen: { channel: CalledChannel };
  DeleteAppointmentScreen: { appointment: Resource<Appointment> };
  AppointmentScheduleModal: Partial<AppointmentParams> | undefined;
  VideoCall: Nothing;
  VideoCallZoom: Nothing;
  DeclineAppointmentScreen: { channelId: number; appointmentId: string };
  ProjectListScreen: Nothing;
  ReportMessageScreen: { messagePayload: ChatMessage };
  /** The phone number that the code was sent to. */
  PasswordValidationCodeScreen: { username: string };

  // Drawer
  Mentoring: Nothing;
  achievement: Nothing;
  mentorProfile: Nothing;
  Assignment: Nothing;
  ProjectMaterial: Nothing;
  CommunitiesScreen: Nothing;
  Activities: Nothing;
  LandingPage: HomeParams | undefined;
  Dashboard: Nothing;
  MenteeDetailsDashboard: { menteeData: MenteeData };
  PersonalGoals: Partial<GoalsParams> | undefined;
  ProgrammeGoals: Partial<GoalsParams> | undefined;
  Message: ChatHeader | undefined;
  Profile: Nothing;
  language: Nothing;
  MentorFilterScreen: Nothing;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList extends Routes {}
  }
}
