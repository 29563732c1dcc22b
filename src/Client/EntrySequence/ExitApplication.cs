using Tech.Speech.Recognizers.Sphinx;

namespace Client.EntrySequence;

/// <summary>Lets go of what outlives the program's own objects.</summary>
public sealed class ExitApplication
{
    public void CleanUp() => SphinxWrapper.Delete();
}
