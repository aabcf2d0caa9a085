import { AndroidConfig, type ConfigPlugin, withGradleProperties } from 'expo/config-plugins'

const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties

/** A release build checks every native package, and runs out of the memory that the project's template gives Gradle. */
const withBuildMemory: ConfigPlugin = config =>
  withGradleProperties(config, file => {
    updateAndroidBuildProperty(file.modResults, 'org.gradle.jvmargs', '-Xmx4g -XX:MaxMetaspaceSize=1g')
    return file
  })

export default withBuildMemory
