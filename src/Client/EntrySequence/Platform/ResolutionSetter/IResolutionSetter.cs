namespace Client.EntrySequence.Platform.ResolutionSetter;

/// <summary>Can lower the resolution on devices that are too slow for their native one. No implementation does so at present.</summary>
public interface IResolutionSetter
{
    void SetResolution();
}
