namespace Client.EntrySequence.Platform.ResolutionSetter;

/// <summary>Lowers the resolution on devices that are too slow for their native one.</summary>
public interface IResolutionSetter
{
    void SetResolution();
}
