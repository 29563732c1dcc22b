namespace Client.EntrySequence.Platform.AudioRouter;

/// <summary>The audio router for iOS, which needs no rerouting.</summary>
public sealed class IosSpeakerAudioRouter : IAudioRouter
{
    public void Route()
    {
    }
}
