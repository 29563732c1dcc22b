namespace Client.EntrySequence.Platform.AudioRouter;

/// <summary>Sends the sound to the loudspeaker where a device would choose another way.</summary>
public interface IAudioRouter
{
    void Route();
}
