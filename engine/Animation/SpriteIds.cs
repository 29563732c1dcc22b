using System.Collections.Generic;

namespace GameEngine;

/// <summary>Assigns ids to sprite paths, so that clips can store sprites as numbers. 0 is the object's original sprite.</summary>
public static class SpriteIds
{
    private static readonly Dictionary<string, int> Numbers = [];
    private static readonly List<string> Paths = [""];

    /// <summary>Returns a path's id, which is stable while the program runs.</summary>
    public static int IdOf(string path)
    {
        if (path.Length == 0)
            return 0;
        lock (Paths)
        {
            if (Numbers.TryGetValue(path, out var number))
                return number;
            Paths.Add(path);
            return Numbers[path] = Paths.Count - 1;
        }
    }

    public static string PathOf(int number)
    {
        lock (Paths)
            return Paths[number];
    }
}
