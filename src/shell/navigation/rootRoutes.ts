import type { RouteName } from "../../core/navigation";
import { Strings } from "../../core/texts";
import { assignmentsAbove } from "../headers/drawerHeaders";
import * as headers from "../headers/stackHeaders";
import { standard, titled } from "../headers/stackHeaders";
import {
  accounts,
  activities,
  calls,
  community,
  goals,
  knowledge,
  landing,
  matching,
  messaging,
  profile,
} from "./features";
import type { Route } from "./route";

const slides = { header: headers.sliderNavigationOptions, still: true } satisfies Partial<Route>;

/** All routes of the stack. Their parameters are declared in `routes.ts`. */
export const rootRoutes = {
  SplashScreen: { screen: () => require("../startUp/SplashScreen").SplashScreen, still: true },
  AuthLoadingScreen: { screen: () => accounts().AuthLoadingScreen },
  WelcomeScreen: { screen: () => accounts().WelcomeScreen, still: true },
  DrawerNavigator: {
    screen: () => require("./DrawerNavigator").DrawerNavigator,
    headersInside: true,
    still: true,
  },
  LoginScreen: { screen: () => accounts().LoginScreen },
  NewUserSliderStack: { ...slides, screen: () => require("../intro/IntroSlides").NewUserSlider },
  NewMentorUserSliderStack: { ...slides, screen: () => require("../intro/IntroSlides").NewMentorUserSlider },
  DashboardSliderStack: { ...slides, screen: () => landing().DashboardIntroSlides },
  DashboardSliderStackMentor: { ...slides, screen: () => landing().DashboardIntroSlidesMentor },
  OffBordingSliderStack: { ...slides, screen: () => goals().OffBordingSlider },
  GoodByeMentee: { ...slides, screen: () => goals().GoodByeMentee },
  GoodByeMentor: { ...slides, screen: () => goals().GoodByeMentorLandingScreen },
  CertificateScreen: { ...slides, screen: () => goals().CertificateScreen },
  EarlyRelease: { ...slides, screen: () => goals().EarlyRelease },
  RecapScreenStack: {
    screen: () => goals().RecapScreens,
    header: headers.recapNavigationOptions,
    still: true,
    holdsBack: true,
  },
  BuilderSummaryResultsSlider: { ...slides, screen: () => profile().ResultsSlider },
  SignUpScreen: { screen: () => accounts().SignUpScreen },
  VerificationPendingScreen: { screen: () => accounts().VerificationPendingScreen, holdsBack: true },
  ForgotPasswordScreen: { screen: () => accounts().ForgotPasswordScreen },
  MagicLinkScreen: { screen: () => accounts().MagicLinkScreen },
  ProjectCodeScreen: { screen: () => accounts().ProjectCodeScreen },
  PolicyScreen: { screen: () => accounts().PolicyScreen, header: titled },
  MenteeTypeform: {
    screen: () => matching().MenteeTypeform,
    header: () => standard(Strings.HEADER_TEXTS.MENTEE_QUIZ),
  },
  SurveyTypeform: {
    screen: () => matching().SurveyTypeform,
    header: headers.surveyTypeformNavigation,
    holdsBack: true,
  },
  ZoomTests: { screen: () => calls().ZoomTests, header: headers.zoomTestNavigation, holdsBack: true },
  ImageModal: { screen: () => require("../../components").ImageModal, header: headers.imageShowOptions },
  VideoModal: { screen: () => require("../../components").VideoModal, header: headers.imageShowOptions },
  ArticleList: { screen: () => knowledge().ArticleList, header: titled },
  MentorQuestionScreen: {
    screen: () => matching().MentorQuestionScreen,
    header: () => standard(Strings.HEADER_TEXTS.MENTOR_TYPEFORM),
  },
  MentorQuestionScreenAutomation: {
    screen: () => matching().MentorQuestionScreenAutomation,
    header: () => standard(Strings.HEADER_TEXTS.MENTOR_TYPEFORM),
  },
  MenteeQuestionScreen: {
    screen: () => matching().MenteeQuestionScreen,
    header: headers.chooseUrMentorOptions,
    holdsBack: true,
  },
  MentorDetailsScreen: {
    screen: () => matching().MentorDetailsScreen,
    header: headers.chooseAsMentorOptions,
    holdsBack: true,
  },
  CategoryScreen: { screen: () => knowledge().CategoryScreen, header: titled },
  OrvellKnowledgeScreen: {
    screen: () => knowledge().OrvellKnowledgeScreen,
    header: () => standard(Strings.HEADER_TEXTS.ORVELL_KNOWLEDGE),
  },
  MentorFilterDetailsScreen: {
    screen: () => matching().MentorFilterDetailsScreen,
    header: headers.chooseAsMentorOptions,
    holdsBack: true,
  },
  ResetPasswordScreen: { screen: () => accounts().ResetPasswordScreen },
  AskTheGuruScreen: {
    screen: () => knowledge().AskTheGuruScreen,
    header: headers.expertNavigationOptions,
    holdsBack: true,
  },
  AssignmentScreen: { screen: () => activities().AssignmentScreen, header: assignmentsAbove },
  ExpertDetailsScreen: { screen: () => knowledge().ExpertDetailsScreen, header: titled },
  SelectedTopicScreen: {
    screen: () => community().SelectedTopicScreen,
    header: () => standard(Strings.COMMUNITIES_SCREEN.THREADS),
  },
  AddTopicScreen: {
    screen: () => community().AddTopicOrThread,
    header: headers.addTopicNavigationOptions,
  },
  ThreadPost: { screen: () => community().ThreadPost, header: () => standard(Strings.HEADER_TEXTS.POSTS) },
  QuickPost: { screen: () => community().QuickPost, header: headers.quickPostNavigationOptions },
  SubmitArticle: { screen: () => knowledge().SubmitArticle, header: headers.articleNavigationOptions },
  NotificationScreen: {
    screen: () => messaging().NotificationScreen,
    header: headers.notificationNavigationOptions,
  },
  ViewMyArticle: {
    screen: () => knowledge().ViewMyArticle,
    header: () => standard(Strings.HEADER_TEXTS.MY_ARTICLES),
  },
  ActivitiesQuestion: {
    screen: () => activities().ActivitiesQuestionScreen,
    header: () => standard(Strings.HEADER_TEXTS.ACTIVITY_QUESTION),
    holdsBack: true,
  },
  ActivitiesMentorQuestion: {
    screen: () => activities().ActivitiesMentorQuestionScreen,
    header: () => standard(Strings.HEADER_TEXTS.REVIEW_ACTIVITY),
  },
  AccountDeletionScreen: {
    screen: () => profile().AccountDeletionScreen,
    header: headers.accountDeletionNavigationOptions,
  },
  CodeOfConductScreen: { screen: () => calls().CodeOfConductRoute, header: () => standard() },
  DeleteAppointmentScreen: { screen: () => calls().DeleteAppointmentRoute, header: () => standard() },
  AppointmentScheduleModal: { screen: () => calls().AppointmentScheduleModal, header: () => standard() },
  VideoCall: { screen: () => calls().VideoCallRoute, header: () => standard() },
  VideoCallZoom: { screen: () => calls().VideoCallRoute, header: () => standard() },
  DeclineAppointmentScreen: { screen: () => calls().DeclineAppointmentRoute, header: () => standard() },
  ProjectListScreen: {
    screen: () => landing().ProjectListScreen,
    header: () => standard(Strings.HEADER_TEXTS.PROJECT_SWITCHER),
  },
  ReportMessageScreen: {
    screen: () => messaging().ReportMessageScreen,
    header: headers.reportNavigationOptions,
  },
  PasswordValidationCodeScreen: { screen: () => accounts().PasswordValidationCodeScreen },
} satisfies Partial<Record<RouteName, Route>>;
