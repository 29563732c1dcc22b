namespace Client.EntrySequence.Platform.AudioRouter;

/// <summary>An audio router that does nothing.</summary>
public sealed class StubAudioRouter : IAudioRouter
{
    public void Route()
    {
    }
}
