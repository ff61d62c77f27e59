package com.brimora.installer

import android.content.Context
import android.content.Intent
import android.content.pm.PackageInfo
import android.content.pm.PackageManager
import android.content.pm.Signature
import android.net.Uri
import android.os.Build
import androidx.core.content.FileProvider
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import java.io.File
import java.security.MessageDigest

class PackageRefusedException(reason: String) : CodedException(reason)

/** Passes a downloaded package to the system's installer if it is an update of this app. */
class ApkInstallerModule : Module() {
  private val context: Context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("ApkInstaller")

    AsyncFunction("checksum") { uri: String -> sha256(downloaded(uri)) }

    AsyncFunction("install") { uri: String ->
      val file = downloaded(uri)
      requireOurs(file)
      startInstaller(file)
    }
  }

  /**
   * Returns the file if it lies in the folder for downloaded updates. No other app can write to this folder, so the
   * file that is checked is also the file that is installed.
   */
  private fun downloaded(uri: String): File {
    val file = File(Uri.parse(uri).path.orEmpty()).canonicalFile
    if (file.parentFile != File(context.cacheDir, "apk_updates").canonicalFile || !file.isFile) {
      throw PackageRefusedException("The file is not among the downloaded updates")
    }
    return file
  }

  private fun sha256(file: File): String {
    val digest = MessageDigest.getInstance("SHA-256")
    file.forEachBlock { bytes, length -> digest.update(bytes, 0, length) }
    return digest.digest().joinToString("") { "%02x".format(it) }
  }

  /**
   * Throws unless the package has this app's name and certificate. The system checks the certificate only for
   * updates, and would install a package with another name as a new app.
   */
  private fun requireOurs(file: File) {
    val packages = context.packageManager
    val offered = packages.getPackageArchiveInfo(file.path, WITH_SIGNERS)
      ?: throw PackageRefusedException("The file is not a signed package")
    if (offered.packageName != context.packageName) {
      throw PackageRefusedException("The package is another app")
    }
    val ours = signersOf(packages.getPackageInfo(context.packageName, WITH_SIGNERS))
    if (ours.isEmpty() || signersOf(offered) != ours) {
      throw PackageRefusedException("The package is signed with another certificate")
    }
  }

  @Suppress("DEPRECATION")
  private fun signersOf(info: PackageInfo): Set<Signature> {
    val current = if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P) info.signingInfo?.apkContentsSigners else null
    return (current ?: info.signatures)?.toSet().orEmpty()
  }

  /**
   * If the user has not yet allowed this app to install packages, the system's installer asks for the permission
   * first.
   */
  private fun startInstaller(file: File) {
    val content = FileProvider.getUriForFile(context, "${context.packageName}.updates", file)
    context.startActivity(
      Intent(Intent.ACTION_VIEW)
        .setDataAndType(content, "application/vnd.android.package-archive")
        .addFlags(Intent.FLAG_GRANT_READ_URI_PERMISSION or Intent.FLAG_ACTIVITY_NEW_TASK)
    )
  }

  private companion object {
    /** Several versions of Android return the certificates of a file only if the deprecated flag is set too. */
    @Suppress("DEPRECATION")
    val WITH_SIGNERS = PackageManager.GET_SIGNATURES or
      (if (Build.VERSION.SDK_INT >= Build.VERSION_CODES.P) PackageManager.GET_SIGNING_CERTIFICATES else 0)
  }
}
