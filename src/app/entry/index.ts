// The order is binding. Imports hoist, so each step is a module of its own.
import '@/platform/gestures';
import './startCrashReporter';
import '../AppRoot';
import './enableNativeScreens';
import './restoreHttp';
import './register';
