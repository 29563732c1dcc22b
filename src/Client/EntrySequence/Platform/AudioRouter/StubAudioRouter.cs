namespace Client.EntrySequence.Platform.AudioRouter;

/// <summary>The device already does what is wanted.</summary>
public sealed class StubAudioRouter : IAudioRouter
{
    public void Route()
    {
    }
}
