import { signInTasks } from './signIn'
import { logOutStudent, logOutTeacher } from './signOut'
import { updateInfoTask } from './updateInfo'

export const sessionTasks = [...signInTasks, logOutStudent.task, logOutTeacher.task, updateInfoTask]
