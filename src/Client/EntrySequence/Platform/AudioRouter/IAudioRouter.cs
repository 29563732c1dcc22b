namespace Client.EntrySequence.Platform.AudioRouter;

/// <summary>Routes audio to the loudspeaker on devices that would choose another output. At present no device needs this.</summary>
public interface IAudioRouter
{
    void Route();
}
