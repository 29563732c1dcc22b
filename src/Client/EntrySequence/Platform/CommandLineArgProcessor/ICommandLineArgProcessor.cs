using Client.Localisation;

namespace Client.EntrySequence.Platform.CommandLineArgProcessor;

/// <summary>Reads the platform's command-line arguments.</summary>
public interface ICommandLineArgProcessor
{
    /// <param name="desiredLanguage">The requested language's number, or <see cref="LocalisationManager.NoChoice"/>.</param>
    void Process(out int desiredLanguage);
}
