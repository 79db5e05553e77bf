package app.tavio.albumplayer

import android.content.ComponentName
import android.net.Uri
import androidx.annotation.OptIn
import androidx.core.content.ContextCompat
import androidx.media3.common.MediaItem
import androidx.media3.common.MediaMetadata
import androidx.media3.common.util.UnstableApi
import androidx.media3.common.util.Util
import androidx.media3.exoplayer.ExoPlayer
import androidx.media3.session.MediaController
import androidx.media3.session.SessionToken
import com.google.common.util.concurrent.ListenableFuture
import expo.modules.kotlin.Promise
import expo.modules.kotlin.exception.CodedException
import expo.modules.kotlin.exception.Exceptions
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition
import expo.modules.kotlin.records.Field
import expo.modules.kotlin.records.Record

class Track : Record {
  /** Whatever the script wants to get back for the active track. */
  @Field val id: String = ""
  @Field val url: String = ""
  @Field val title: String = ""
  @Field val artist: String = ""
  @Field val artwork: String = ""

  fun toMediaItem(): MediaItem {
    val metadata = MediaMetadata.Builder()
      .setTitle(title)
      .setArtist(artist)
      .setArtworkUri(Uri.parse(artwork))
      .build()
    return MediaItem.Builder().setMediaId(id).setUri(url).setMediaMetadata(metadata).build()
  }
}

private class NotConnectedException : CodedException("The album player is not connected")

@OptIn(UnstableApi::class)
class AlbumPlayerModule : Module() {
  private var connection: ListenableFuture<MediaController>? = null
  private val player: ExoPlayer
    get() = AlbumPlayerService.player ?: throw NotConnectedException()

  override fun definition() = ModuleDefinition {
    Name("AlbumPlayer")
    Events("press")

    AsyncFunction("connect") { promise: Promise ->
      val context = appContext.reactContext ?: throw Exceptions.ReactContextLost()
      val service = ComponentName(context, AlbumPlayerService::class.java)
      // The system keeps the service for as long as a controller is connected to it.
      val opening = connection
        ?: MediaController.Builder(context, SessionToken(context, service)).buildAsync()
      connection = opening
      opening.addListener(
        {
          try {
            opening.get()
            AlbumPlayerService.onPress = { control, position ->
              sendEvent("press", mapOf("control" to control, "position" to position))
            }
            promise.resolve()
          } catch (failure: Exception) {
            connection = null
            promise.reject("ERR_ALBUM_PLAYER", "The album player did not start", failure)
          }
        },
        ContextCompat.getMainExecutor(context),
      )
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("add") { tracks: List<Track> ->
      player.addMediaItems(tracks.map { it.toMediaItem() })
      player.prepare()
    }.runOnQueue(Queues.MAIN)

    // After a failure or the end of the queue it also prepares the player or starts the track anew.
    AsyncFunction<Unit>("play") { Util.handlePlayButtonAction(player) }.runOnQueue(Queues.MAIN)
    AsyncFunction<Unit>("pause") { player.pause() }.runOnQueue(Queues.MAIN)
    AsyncFunction<Unit>("skipToNext") { player.seekToNextMediaItem() }.runOnQueue(Queues.MAIN)
    AsyncFunction<Unit>("skipToPrevious") { player.seekToPreviousMediaItem() }.runOnQueue(Queues.MAIN)

    AsyncFunction("seekTo") { seconds: Double ->
      player.seekTo((seconds * 1000).toLong())
    }.runOnQueue(Queues.MAIN)

    AsyncFunction<Double>("getPosition") { player.currentPosition / 1000.0 }.runOnQueue(Queues.MAIN)
    AsyncFunction<String?>("getActiveId") { player.currentMediaItem?.mediaId }.runOnQueue(Queues.MAIN)

    AsyncFunction<Unit>("reset") { player.empty() }.runOnQueue(Queues.MAIN)

    OnDestroy {
      AlbumPlayerService.onPress = null
      connection?.let { MediaController.releaseFuture(it) }
    }
  }
}
