namespace Client.EntrySequence.Platform.ResolutionSetter;

/// <summary>A resolution setter that does nothing.</summary>
public sealed class StubResolutionSetter : IResolutionSetter
{
    public void SetResolution()
    {
    }
}
