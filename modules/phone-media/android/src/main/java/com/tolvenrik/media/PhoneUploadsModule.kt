package com.tolvenrik.media

import android.content.Context
import android.content.Intent
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The app's hand on the service that gives uploads their time. */
class PhoneUploadsModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("PhoneUploads")

    // Not as a foreground service from the beginning: Android ends an app that calls such a one off before it has started.
    Function("begin") {
      context.startService(Intent(context, UploadService::class.java))
      Unit
    }

    Function("end") {
      context.stopService(Intent(context, UploadService::class.java))
      Unit
    }
  }
}
