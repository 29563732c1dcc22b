using System.Collections.Generic;

namespace GameEngine;

/// <summary>Numbers for the paths of sprites, so that clips can hold them like all other values. 0 is the sprite that was there before.</summary>
public static class PictureNumbers
{
    private static readonly Dictionary<string, int> Numbers = [];
    private static readonly List<string> Paths = [""];

    /// <summary>The same for the same path as long as the program runs.</summary>
    public static int Of(string path)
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
