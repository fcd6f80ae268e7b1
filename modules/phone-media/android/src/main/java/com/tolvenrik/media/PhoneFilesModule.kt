package com.tolvenrik.media

import android.graphics.Bitmap
import android.graphics.Canvas
import android.graphics.Color
import android.graphics.PorterDuff
import android.net.Uri
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Coroutine
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.sharedobjects.SharedRef
import java.io.File
import java.io.FileNotFoundException
import kotlin.math.roundToInt
import kotlinx.coroutines.Dispatchers
import kotlinx.coroutines.withContext

/** What expo-file-system and expo-image-manipulator don't do right with files of other apps and with clear pictures. */
class PhoneFilesModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("PhoneFiles")

    // Reads to the end: what another app hands over through a pipe has no size.
    AsyncFunction("copy") Coroutine { source: Uri, target: Uri ->
      withContext(Dispatchers.IO) {
        val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
        val input = context.contentResolver.openInputStream(source) ?: throw FileNotFoundException(source.toString())
        input.use { from -> File(checkNotNull(target.path)).outputStream().use { to -> from.copyTo(to) } }
      }
    }

    AsyncFunction("writeJpeg") Coroutine { picture: SharedRef<Bitmap>, quality: Double ->
      withContext(Dispatchers.IO) {
        val target = File.createTempFile("picture-", ".jpg", appContext.cacheDirectory)
        target.outputStream().use { file ->
          onWhite(picture.ref).compress(Bitmap.CompressFormat.JPEG, (quality * 100).roundToInt(), file)
        }
        Uri.fromFile(target).toString()
      }
    }
  }

  /** JPEG knows no transparency: what is clear would become black. */
  private fun onWhite(picture: Bitmap): Bitmap {
    if (!picture.hasAlpha()) return picture
    // A copy can always be drawn on, also of a picture that lies in the graphics memory.
    val copy = checkNotNull(picture.copy(Bitmap.Config.ARGB_8888, true))
    Canvas(copy).drawColor(Color.WHITE, PorterDuff.Mode.DST_OVER)
    return copy
  }
}
