using Client.Screens;
using GameEngine;
using Tech.FMOD;

namespace Client.FMOD;

/// <summary>Clicks when the control on its object is switched on.</summary>
public sealed class WorldUISound : ScriptComponent
{
    /// <summary>Without one, the names of the objects above choose the click.</summary>
    public Banks.UI.sfx.World? FmodEventKey { get; set; }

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
        FmodEventKey ??= KeyByPlace();
        if (Get<UiToggle>() is { } toggle)
            toggle.Changed += Play;
    }

    protected override void Begin()
    {
        if (PlayOnAwake)
            PlayNow();
    }

    private void PlayNow() => FMODEvent.PlayOneShot(RuntimeInstance.Runtime, FmodEventKey!);

    private Banks.UI.sfx.World KeyByPlace()
    {
        for (var place = Transform; place != null; place = place.Parent)
        {
            var name = place.Name;
            if (name.Contains("Tab"))
                return Banks.UI.sfx.World.TabButton;
            if (name.Contains("Hair"))
                return Banks.UI.sfx.World.HairColourButton;
            if (name.Contains("Gender"))
                return Banks.UI.sfx.World.GenderSelectButton;
        }

        return Banks.UI.sfx.World.ConfirmButton;
    }
}
