namespace Client.EntrySequence.Platform.ResolutionSetter;

/// <summary>Chooses the resolution on devices that can't draw at their full one.</summary>
public interface IResolutionSetter
{
    void SetResolution();
}
