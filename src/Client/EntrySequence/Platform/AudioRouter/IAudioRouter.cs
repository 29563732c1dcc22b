namespace Client.EntrySequence.Platform.AudioRouter;

/// <summary>Routes audio to the loudspeaker on devices that would choose another output.</summary>
public interface IAudioRouter
{
    void Route();
}
