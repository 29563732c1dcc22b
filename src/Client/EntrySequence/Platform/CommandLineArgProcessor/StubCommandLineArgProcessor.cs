namespace Client.EntrySequence.Platform.CommandLineArgProcessor;

/// <summary>For devices without a command line.</summary>
public sealed class StubCommandLineArgProcessor : ICommandLineArgProcessor
{
    public void Process(out int desiredLanguage) => desiredLanguage = -1;
}
