using Client.Screens;
using GameEngine;
using Tech.FMOD;

namespace Client.FMOD;

/// <summary>A sound of the world that a control on its object sets off.</summary>
public sealed class MiscSound : ScriptComponent
{
    public Banks.World.sfx.World._Misc_ FmodEventKey { get; set; }

    public bool PlayOnAwake { get; set; }

    public bool Mute { get; set; }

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
