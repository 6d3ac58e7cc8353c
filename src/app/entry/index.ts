// The order is binding. Imports hoist, so each step is a module of its own.
import '@/platform/gestures';
import '@/platform/crash/log';
import './startCrashReporter';
import '../AppRoot';
import './fetchRemoteConfig';
import './reportLaunch';
import './enableNativeScreens';
import './hearBackgroundPush';
import './restoreHttp';
import './followOtherTabs';
import './register';
