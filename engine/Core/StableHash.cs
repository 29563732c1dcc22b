namespace GameEngine;

/// <summary>Computes string hashes that, unlike the runtime's, are the same in every run.</summary>
public static class StableHash
{
    /// <summary>Returns the FNV-1a hash of the characters, which is never 0.</summary>
    public static int Of(string text)
    {
        var hash = 2166136261u;
        foreach (var letter in text)
            hash = (hash ^ letter) * 16777619u;
        return hash == 0 ? 1 : (int)hash;
    }
}
