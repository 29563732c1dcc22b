namespace Client.EntrySequence.Platform.CommandLineArgProcessor;

public interface ICommandLineArgProcessor
{
    /// <param name="desiredLanguage">The requested language's number, or -1.</param>
    void Process(out int desiredLanguage);
}
