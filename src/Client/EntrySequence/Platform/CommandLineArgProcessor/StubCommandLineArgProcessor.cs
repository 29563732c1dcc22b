using Client.Localisation;

namespace Client.EntrySequence.Platform.CommandLineArgProcessor;

/// <summary>A command-line processor for devices that have no command line.</summary>
public sealed class StubCommandLineArgProcessor : ICommandLineArgProcessor
{
    public void Process(out int desiredLanguage) => desiredLanguage = LocalisationManager.NoChoice;
}
