using GameEngine;

namespace Client.FMOD;

/// <summary>Plays a click when the toggle on its object is switched on. For a <see cref="UiButton"/>, use <see cref="Screens.Common.ToyButton"/>.</summary>
public sealed class WorldUISound : ToggleSound
{
    /// <summary>The sound of the click. A template can name another than the default.</summary>
    public Banks.UI.sfx.World FmodEventKey { get; set; } = Banks.UI.sfx.World.ConfirmButton;

    protected override object EventKey => FmodEventKey;

    /// <summary>Switches a toggle without its click.</summary>
    public static void SetSilently(UiToggle toggle, bool isOn)
    {
        var sound = toggle.Get<WorldUISound>()!;
        sound.Mute = true;
        toggle.IsOn = isOn;
        sound.Mute = false;
    }
}
