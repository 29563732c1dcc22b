using System;

namespace GameEngine;

/// <summary>Keeps a sound player in step with the clip of a timeline.</summary>
internal sealed class SoundClipBehaviour : TimelineBehaviour
{
    /// <summary>The drift in seconds that counts as a seek instead of frame jitter.</summary>
    private const double TooFarApart = 0.25;

    private SoundPlayer? _player;

    public SoundClipAsset Asset { get; init; } = null!;

    public override void ProcessFrame(Playable playable, FrameInfo info, object? playerData)
    {
        var target = playerData as SoundPlayer ?? (playerData as SceneObject)?.Get<SoundPlayer>();
        if (target == null || Asset.Clip == null)
            return;
        var time = playable.Time + Asset.ClipIn;
        if (_player != target)
            Begin(target, time);
        else if (target.IsPlaying && Math.Abs(target.Time - time) > TooFarApart)
            target.Time = (float)time;
        target.Volume = info.Weight;
    }

    public override void OnBehaviourPause(Playable playable, FrameInfo info) => End();

    public override void Removed(Playable playable) => End();

    private void Begin(SoundPlayer player, double time)
    {
        End();
        _player = player;
        player.Clip = Asset.Clip;
        player.Stop();
        player.Time = (float)time;
        if (time < Asset.Clip!.Length)
            player.Play();
    }

    private void End()
    {
        // Another clip of the track may have taken the player over already.
        if (_player != null && _player.Clip == Asset.Clip)
            _player.Stop();
        _player = null;
    }
}
