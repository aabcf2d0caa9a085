import { forEither, forStudent, forTeacher, lazily } from '@/screens/shared/bind'
import { EditPreferencesScreen } from './preferences/EditPreferencesScreen'
import { EditPasswordScreen } from './profile/EditPasswordScreen'
import { EditProfileScreen } from './profile/EditProfileScreen'
import { ProfileStudentScreen } from './profile/ProfileStudentScreen'
import { ProfileTeacherScreen } from './profile/ProfileTeacherScreen'
import { FirstPreferencesScreen } from './registration/FirstPreferencesScreen'
import { RegisterStudentScreen } from './registration/RegisterStudentScreen'
import { RegisterTeacherScreen } from './registration/RegisterTeacherScreen'
import { RegistrationPayoutScreen } from './registration/RegistrationPayoutScreen'
import { RegistrationResumeScreen } from './registration/RegistrationResumeScreen'
import { TeacherRegisteredScreen } from './registration/TeacherRegisteredScreen'
import { EditResumeScreen } from './resumes/EditResumeScreen'
import { ResumeScreen } from './resumes/ResumeScreen'
import { ResumesScreen } from './resumes/ResumesScreen'
import { ContactScreen } from './settings/ContactScreen'
import { LanguageScreen } from './settings/LanguageScreen'
import { MemberDataScreen } from './settings/MemberDataScreen'
import { SettingsScreen } from './settings/SettingsScreen'
import { ForgotPasswordScreen } from './signIn/ForgotPasswordScreen'
import { ForgotPasswordSuccessScreen } from './signIn/ForgotPasswordSuccessScreen'
import { SignInScreen } from './signIn/SignInScreen'

/** Those that stand in a tab bar. */
export const accountTabs = {
  ProfileStudent: lazily(() => ProfileStudentScreen),
  ProfileTeacher: lazily(() => ProfileTeacherScreen),
}

export const accountRoutes = {
  LoginStudent: forStudent(() => SignInScreen),
  LoginTeacher: forTeacher(() => SignInScreen),
  ForgetPasswordStudent: forStudent(() => ForgotPasswordScreen),
  ForgetPasswordTeacher: forTeacher(() => ForgotPasswordScreen),
  ForgetPasswordSuccess: forEither(() => ForgotPasswordSuccessScreen),
  ProfileTeacher: forTeacher(() => ProfileTeacherScreen),
  SettingStudent: forStudent(() => SettingsScreen),
  SettingTeacher: forTeacher(() => SettingsScreen),
  Language: forEither(() => LanguageScreen),
  ContactKelvora: forEither(() => ContactScreen),
  EditPassword: forEither(() => EditPasswordScreen),
  EditProfile: forEither(() => EditProfileScreen),
  ManageCv: forTeacher(() => ResumesScreen),
  MyCvDetail: forTeacher(() => ResumeScreen),
  AddAndEditCV: forTeacher(() => EditResumeScreen),
  EditFavour: forStudent(() => EditPreferencesScreen),
  RegisterStudent: forStudent(() => RegisterStudentScreen),
  RegisterStudentStepTwo: forStudent(() => FirstPreferencesScreen),
  RegisterTeacher: forTeacher(() => RegisterTeacherScreen),
  RegisterTeacherSuccess: forTeacher(() => TeacherRegisteredScreen),
  EditIntroduceScreen: forEither(() => MemberDataScreen),
  RegisterTeacherStepTwo: forTeacher(() => RegistrationResumeScreen),
  RegisterTeacherStepThree: forTeacher(() => RegistrationPayoutScreen),
}
