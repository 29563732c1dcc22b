using System.Collections.Generic;

namespace GameEngine;

/// <summary>Assigns ids to sprite paths, so that clips can store sprites as numbers. The id 0 stands for the object's own sprite.</summary>
public static class SpriteIds
{
    private static readonly Dictionary<string, int> Ids = [];
    private static readonly List<string> Paths = [""];

    /// <summary>Returns the id of a path, which is valid until the program ends.</summary>
    public static int IdOf(string path)
    {
        if (path.Length == 0)
            return 0;
        lock (Paths)
        {
            if (Ids.TryGetValue(path, out var id))
                return id;
            id = Paths.Count;
            Paths.Add(path);
            Ids.Add(path, id);
            return id;
        }
    }

    public static string PathOf(int id)
    {
        lock (Paths)
            return Paths[id];
    }
}
