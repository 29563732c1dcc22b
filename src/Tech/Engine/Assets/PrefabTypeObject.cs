using System;
using Client;
using Tech.General;

/// <summary>Parses an asset key from its text form: the enumeration's name, a dot and the member.</summary>
public sealed class PrefabTypeObject
{
    /// <param name="name">The key's text. A file name without its extension can replace the member name.</param>
    /// <exception cref="ArgumentException">The enumeration has no such member.</exception>
    public PrefabTypeObject(string? name)
    {
        if (string.IsNullOrEmpty(name))
            return;
        Name = name;
        var dot = name.LastIndexOf('.');
        if (dot < 0)
            return;
        EnumObject = AssemblyUtil.EnumParse(typeof(AssetMappings), $"{name[..dot]}.{AssetHelper.SanitizeMemberName(name[(dot + 1)..])}");
        if (EnumObject != null)
            Name = AssemblyUtil.GetFullNameObject(EnumObject);
    }

    public string? Name { get; }

    /// <summary>The enumeration member, or null if the text does not name one.</summary>
    public object? EnumObject { get; }
}
