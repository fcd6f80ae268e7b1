package com.tolvenrik.media

import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import kotlinx.coroutines.delay

/** A clock that goes on while the app is put away: React Native stops its timers there. */
class PhoneClockModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PhoneClock")

    AsyncFunction("wait") Coroutine { milliseconds: Long -> delay(milliseconds) }
  }
}
