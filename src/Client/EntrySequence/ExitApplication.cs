using Tech.Speech.Recognizers.Sphinx;

namespace Client.EntrySequence;

/// <summary>Releases process-wide resources when the program quits.</summary>
public sealed class ExitApplication
{
    public void CleanUp() => SphinxWrapper.Delete();
}
