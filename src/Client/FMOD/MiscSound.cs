namespace Client.FMOD;

/// <summary>Plays a sound of the world when the toggle on its object is switched on. Not used at present.</summary>
public sealed class MiscSound : ToggleSound
{
    public Banks.World.sfx.World._Misc_ FmodEventKey { get; set; }

    protected override object EventKey => FmodEventKey;
}
