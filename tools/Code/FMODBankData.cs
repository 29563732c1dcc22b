using System.Collections.Generic;

namespace WrenfoldTools.Code;

/// <summary>A bank, a folder in it, or a sound.</summary>
internal sealed class FMODBankData
{
    public FMODBankData(string unsanitizedName, FMODBankData? parent)
    {
        UnsanitizedName = unsanitizedName;
        Parent = parent;
        parent?.Children.Add(this);
    }

    public string UnsanitizedName { get; }

    public FMODBankData? Parent { get; }

    public List<FMODBankData> Children { get; } = [];

    /// <summary>As code writes it.</summary>
    public string Name => UnsanitizedName.Replace(' ', '_');

    /// <summary>The names from the bank on, with dots between.</summary>
    public string EnumName => Parent is not { Parent: not null } ? Name : $"{Parent.EnumName}.{Name}";
}
