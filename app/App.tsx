import { useEffect, useState, type ReactNode } from 'react'
import { SafeAreaProvider } from 'react-native-safe-area-context'
import { Provider } from 'react-redux'
import { KVLoading, LoadingCover } from '@/ui/KVLoading'
import { configure } from './constants/config'
import { RootContainer } from './RootContainer'
import { saved, store } from './store'

/** Nothing is drawn or asked of the server before the last run's state is back. */
function Gate({ children }: { children: ReactNode }) {
  const [open, setOpen] = useState(saved.isBack)
  useEffect(() => void saved.whenBack.then(() => setOpen(true)), [])
  return open ? children : <KVLoading loading />
}

/** `DEBUG` is the launch property that chooses between the staging and the production server. */
export function App({ DEBUG }: { DEBUG?: unknown }) {
  configure(DEBUG)
  return (
    <Provider store={store}>
      <SafeAreaProvider>
        <Gate>
          <RootContainer />
        </Gate>
        <LoadingCover />
      </SafeAreaProvider>
    </Provider>
  )
}
