namespace Client.EntrySequence.Platform.ResolutionSetter;

/// <summary>Leaves the resolution as it is.</summary>
public sealed class StubResolutionSetter : IResolutionSetter
{
    public void SetResolution()
    {
    }
}
