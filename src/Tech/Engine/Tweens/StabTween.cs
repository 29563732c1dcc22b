using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>Plays "audioclip" once, with "volume" and "pitch", and lasts as long as the clip.</summary>
/// <remarks>It uses "audiosource" or the sound player on the object, and adds a sound player if there is neither.</remarks>
internal sealed class StabTween(Glidex tween) : TweenKind(tween)
{
    private SoundPlayer _player = null!;

    public override void Begin()
    {
        _player = SoundTween.PlayerOf(Tween.Target, Arguments) ?? Tween.Target.Add<SoundPlayer>();
        _player.PlayOnStart = false;
        _player.Clip = (AudioClip?)Arguments.Value("audioclip") ?? _player.Clip;
        _player.Pitch = Arguments.Number("pitch") ?? _player.Pitch;
        _player.Volume = Arguments.Number("volume") ?? _player.Volume;
        Tween.time = (_player.Clip?.Length ?? 0) / _player.Pitch;
    }

    public override void Apply()
    {
    }

    public override void OnRunStarted()
    {
        if (_player.Clip is { } clip)
            _player.PlayOnce(clip);
    }
}
