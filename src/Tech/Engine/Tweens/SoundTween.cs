/*
 * Begin finds the player and records the start and end values, which Apply then needs to write the
 * interpolated volume and pitch.
 */
using GameEngine;

namespace Tech.Engine.Tweens;

/// <summary>Changes "volume" and "pitch" of "audiosource", or of the sound player on the object.</summary>
internal sealed class SoundTween(Glidex tween) : TweenKind(tween)
{
    private SoundPlayer _player = null!;
    private float _startVolume;
    private float _startPitch;
    private float _endVolume;
    private float _endPitch;

    /// <summary>
    /// StabTween shares this lookup, in which an explicit "audiosource" wins over the object's own
    /// player.
    /// </summary>
    public static SoundPlayer? PlayerOf(SceneObject sceneObject, TweenArguments arguments) =>
        (SoundPlayer?)arguments.Value("audiosource") ?? sceneObject.Get<SoundPlayer>();

    public override void Begin()
    {
        if (PlayerOf(Tween.Target, Arguments) is not { } player)
        {
            Tween.Fail("Glidex Error: AudioTo requires an audio source!");
            return;
        }

        _player = player;
        _startVolume = player.Volume;
        _startPitch = player.Pitch;
        // Without its argument a property ends where it starts, so Apply holds it at the starting
        // value.
        _endVolume = Arguments.Number("volume") ?? _startVolume;
        _endPitch = Arguments.Number("pitch") ?? _startPitch;
    }

    public override void Apply()
    {
        _player.Volume = Tween.Between(_startVolume, _endVolume);
        _player.Pitch = Tween.Between(_startPitch, _endPitch);
    }
}
