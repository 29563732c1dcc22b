namespace Tech.Speech.Recognizers.Sphinx;

/// <summary>The speech recogniser. It isn't started yet, so there is nothing to release.</summary>
public static class SphinxWrapper
{
    public static void Delete()
    {
    }
}
