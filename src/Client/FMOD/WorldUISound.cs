using Client.Screens;
using GameEngine;
using Tech.FMOD;

namespace Client.FMOD;

/// <summary>Clicks when the toggle on its object is switched on. A button has its sound from <see cref="Screens.Common.ToyButton"/>.</summary>
public sealed class WorldUISound : ScriptComponent
{
    /// <summary>The click, which the template names if it is not the usual one.</summary>
    public Banks.UI.sfx.World FmodEventKey { get; set; } = Banks.UI.sfx.World.ConfirmButton;

    public bool PlayOnAwake { get; set; }

    public bool Mute { get; set; }

    /// <summary>Switches a toggle without its click.</summary>
    public static void SetSilently(UiToggle toggle, bool isOn)
    {
        var sound = toggle.Get<WorldUISound>()!;
        sound.Mute = true;
        toggle.IsOn = isOn;
        sound.Mute = false;
    }

    public void Play(bool isOn)
    {
        if (isOn && !Mute)
            PlayNow();
    }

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

    private void PlayNow() => FMODEvent.PlayOneShot(RuntimeInstance.Runtime, FmodEventKey);
}
