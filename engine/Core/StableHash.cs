namespace GameEngine;

/// <summary>Numbers for names that are the same in every run, unlike those of the runtime.</summary>
internal static class StableHash
{
    /// <summary>FNV-1a over the characters; never 0.</summary>
    public static int Of(string text)
    {
        var hash = 2166136261u;
        foreach (var letter in text)
            hash = (hash ^ letter) * 16777619u;
        return hash == 0 ? 1 : (int)hash;
    }
}
