package app.tavio.backgroundplay

import android.content.Intent
import android.util.Log
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class BackgroundPlayModule : Module() {
  /** What the notification says, as long as the app may play on. */
  private var notification: Intent? = null

  private val context
    get() = appContext.reactContext ?: throw Exceptions.ReactContextLost()

  override fun definition() = ModuleDefinition {
    Name("BackgroundPlay")

    AsyncFunction("allow") { channelId: String, channelName: String, title: String, body: String ->
      notification = Intent(context, BackgroundPlayService::class.java)
        .putExtra(BackgroundPlayService.CHANNEL_ID, channelId)
        .putExtra(BackgroundPlayService.CHANNEL_NAME, channelName)
        .putExtra(BackgroundPlayService.TITLE, title)
        .putExtra(BackgroundPlayService.BODY, body)
    }.runOnQueue(Queues.MAIN)

    AsyncFunction<Unit>("end") {
      notification = null
      BackgroundPlayService.end()
    }.runOnQueue(Queues.MAIN)

    // The page is paused but still to be seen: the last moment at which the system lets a service begin.
    OnActivityEntersBackground {
      notification?.let {
        try {
          BackgroundPlayService.begin(context, it)
        } catch (refusal: IllegalStateException) {
          Log.w("BackgroundPlay", "The system refused the service", refusal)
        }
      }
    }

    OnActivityEntersForeground { BackgroundPlayService.end() }
    OnDestroy { BackgroundPlayService.end() }
  }
}
