namespace Client.EntrySequence.Platform.AudioRouter;

/// <summary>The device already does what is wanted.</summary>
public sealed class IosSpeakerAudioRouter : IAudioRouter
{
    public void Route()
    {
    }
}
