package app.tavio.albumplayer

import android.app.PendingIntent
import android.content.Intent
import androidx.annotation.OptIn
import androidx.media3.common.AudioAttributes
import androidx.media3.common.C
import androidx.media3.common.Player
import androidx.media3.common.util.UnstableApi
import androidx.media3.exoplayer.ExoPlayer
import androidx.media3.session.MediaSession
import androidx.media3.session.MediaSessionService

/** Ends the music and removes the notification, which is there for as long as there are tracks. */
internal fun ExoPlayer.empty() {
  pause()
  stop()
  clearMediaItems()
}

/** Holds the player, so that it plays on behind other apps, and shows its media notification. */
@OptIn(UnstableApi::class)
class AlbumPlayerService : MediaSessionService() {
  private lateinit var session: MediaSession
  private val changes = object : Player.Listener {
    override fun onEvents(player: Player, events: Player.Events) {
      val isHeard = events.containsAny(
        Player.EVENT_MEDIA_ITEM_TRANSITION,
        Player.EVENT_PLAYBACK_STATE_CHANGED,
        Player.EVENT_IS_PLAYING_CHANGED,
      )
      if (isHeard) onPlayback?.invoke(player)
    }
  }

  override fun onCreate() {
    super.onCreate()
    val music = AudioAttributes.Builder()
      .setUsage(C.USAGE_MEDIA)
      .setContentType(C.AUDIO_CONTENT_TYPE_MUSIC)
      .build()
    val newPlayer = ExoPlayer.Builder(this)
      // It gives way to calls and to other players, and goes on after a short interruption.
      .setAudioAttributes(music, true)
      .setHandleAudioBecomingNoisy(true)
      .setWakeMode(C.WAKE_MODE_LOCAL)
      .build()
    newPlayer.addListener(changes)
    val controls = MediaControls(newPlayer) { control, position -> onPress?.invoke(control, position) }
    session = MediaSession.Builder(this, controls).setId("album-player").apply {
      packageManager.getLaunchIntentForPackage(packageName)?.let { openApp ->
        val flags = PendingIntent.FLAG_IMMUTABLE
        setSessionActivity(PendingIntent.getActivity(this@AlbumPlayerService, 0, openApp, flags))
      }
    }.build()
    player = newPlayer
  }

  override fun onGetSession(controllerInfo: MediaSession.ControllerInfo): MediaSession = session

  /** Who swipes the app away ends the music. */
  override fun onTaskRemoved(rootIntent: Intent?) {
    player?.empty()
    stopSelf()
  }

  override fun onDestroy() {
    session.release()
    player?.release()
    player = null
    super.onDestroy()
  }

  /** All of it is used on the main thread only. */
  companion object {
    var player: ExoPlayer? = null
      private set
    var onPress: ((control: String, position: Double) -> Unit)? = null
    /** Hears of another active track, and of music that begins or ends. */
    var onPlayback: ((player: Player) -> Unit)? = null
  }
}
