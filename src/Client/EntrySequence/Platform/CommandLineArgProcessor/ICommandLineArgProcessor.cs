namespace Client.EntrySequence.Platform.CommandLineArgProcessor;

public interface ICommandLineArgProcessor
{
    /// <param name="desiredLanguage">The number of the language asked for, or -1.</param>
    void Process(out int desiredLanguage);
}
