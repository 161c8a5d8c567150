import type { RouteName } from "../../core/navigation";
import { Strings } from "../../core/texts";
import * as headers from "../headers/drawerHeaders";
import { navigationOptions } from "../headers/drawerHeaders";
import { messageNavigationOptions } from "../headers/messageHeader";
import {
  achievements,
  activities,
  community,
  goals,
  knowledge,
  landing,
  matching,
  messaging,
  profile,
} from "./features";
import type { Route } from "./route";

const ownProfile: Route = { screen: () => profile().ProfileScreen, header: headers.profileNavigationOptions };

/** All routes of the drawer. A screen mounts on the first visit and stays mounted as long as the drawer. */
export const drawerRoutes = {
  Mentoring: {
    screen: () => require("./MentoringScreen").MentoringScreen,
    header: () => navigationOptions(Strings.HEADER_TEXTS.MENTORING_SCREEN),
  },
  achievement: {
    screen: () => achievements().AchievementScreen,
    header: headers.achievementNavigationOptions,
  },
  mentorProfile: {
    screen: () => matching().MentorProfileScreen,
    header: () => navigationOptions(Strings.DRAWER_HEADINGS.MY_MENTOR),
  },
  Assignment: { screen: () => activities().AssignmentScreen, header: headers.assignmentNavigationOptions },
  ProjectMaterial: {
    screen: () => knowledge().ProjectResourcesScreen,
    header: () => headers.projectResourcesNavigationOptions(Strings.HEADER_TEXTS.MY_PROJECT_RESOURCES),
  },
  CommunitiesScreen: {
    screen: () => community().CommunitiesScreen,
    header: headers.communitiesNavigationOptions,
  },
  Activities: {
    screen: () => activities().ActivitiesScreen,
    header: () => navigationOptions(Strings.DRAWER_HEADINGS.ACTIVITIES),
  },
  LandingPage: { screen: () => landing().LandingScreen, header: headers.landingPageNavigationOptions },
  Dashboard: { screen: () => landing().DashboardScreen, header: headers.dashboardNavigationOptions },
  MenteeDetailsDashboard: {
    screen: () => landing().MenteeDetailsDashboard,
    header: headers.dashboardGoalsNavigationOptions,
  },
  PersonalGoals: { screen: () => goals().PersonalGoals, header: headers.dashboardGoalsNavigationOptions },
  ProgrammeGoals: { screen: () => goals().ProgrammeGoals, header: headers.dashboardGoalsNavigationOptions },
  Message: { screen: () => messaging().MessageScreen, header: messageNavigationOptions },
  Profile: ownProfile,
  language: ownProfile,
  MentorFilterScreen: {
    screen: () => matching().MentorListScreen,
    header: headers.dashboardGoalsNavigationOptions,
  },
} satisfies Partial<Record<RouteName, Route>>;
