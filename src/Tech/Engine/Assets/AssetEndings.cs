using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Tech.Engine;

/// <summary>Lists the file extensions of each asset type.</summary>
public static class AssetEndings
{
    private static readonly string[] Data = [".asset"];

    private static readonly Dictionary<Type, string[]> Endings = new()
    {
        [typeof(ObjectTemplate)] = [".prefab"],
        [typeof(Sprite)] = [".png", ".jpg", ".asset"],
        [typeof(Texture)] = [".png", ".jpg"],
        [typeof(AudioClip)] = [".wav", ".mp3", ".ogg"],
        [typeof(TextAsset)] = [".txt", ".bytes", ".csv", ".json"],
        [typeof(Shader)] = [".shader"],
        [typeof(Material)] = [".mat"],
        [typeof(AnimatorAsset)] = [".controller"],
        [typeof(Font)] = Data,
        [typeof(AnimationClip)] = [".anim"],
    };

    /// <summary>Returns a type's extensions, the usual one first; null if its assets have no keys.</summary>
    public static IReadOnlyList<string>? Of(Type type) =>
        Endings.GetValueOrDefault(type) ?? (typeof(AuthoredAsset).IsAssignableFrom(type) ? Data : null);

    /// <summary>Returns the extensions for an asset type by its name in a pack.</summary>
    public static IReadOnlyList<string>? OfName(string type) =>
        Endings.FirstOrDefault(pair => pair.Key.Name == type).Value ?? (type == nameof(AuthoredAsset) ? Data : null);

    /// <summary>Removes a known extension from a path, leaving other dots alone.</summary>
    public static string Cut(string path, Type type)
    {
        var ending = Of(type)?.FirstOrDefault(ending => path.EndsWith(ending, StringComparison.Ordinal));
        return ending == null ? path : path[..^ending.Length];
    }
}
