using System;
using System.Collections.Generic;

namespace GameEngine;

/// <summary>The names of the 32 layers, by which cameras and ray casts select objects.</summary>
public static class Layers
{
    private static readonly string?[] Names = new string?[32];

    /// <summary>Defines the names of the layers. The content module calls this once, at the start.</summary>
    public static void Define(IEnumerable<KeyValuePair<int, string>> names)
    {
        Array.Clear(Names);
        foreach (var (layer, name) in names)
            Names[layer] = name;
    }

    /// <summary>Returns the number of a layer, or -1.</summary>
    public static int Number(string name) => Array.IndexOf(Names, name);
}
