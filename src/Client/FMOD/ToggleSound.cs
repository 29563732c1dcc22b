using Client.Screens;
using GameEngine;
using Tech.FMOD;

namespace Client.FMOD;

/// <summary>The base of components that play a sound when the toggle on their object is switched on.</summary>
public abstract class ToggleSound : ScriptComponent
{
    /// <summary>Whether the sound also plays when the component starts, even if <see cref="Mute"/> is set. Not used at present.</summary>
    public bool PlayOnAwake { get; set; }

    /// <summary>Whether the toggle is silent.</summary>
    public bool Mute { get; set; }

    protected abstract object EventKey { get; }

    protected override void Wake()
    {
        if (Get<UiToggle>() is { } toggle)
            toggle.Changed += Play;
    }

    protected override void Begin()
    {
        if (PlayOnAwake)
            PlayNow();
    }

    public void Play(bool isOn)
    {
        if (isOn && !Mute)
            PlayNow();
    }

    private void PlayNow() => FMODEvent.PlayOneShot(RuntimeInstance.Runtime, EventKey);
}
