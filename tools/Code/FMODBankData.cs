using System.Collections.Generic;

namespace WrenfoldTools.Code;

/// <summary>A node in the tree of sounds: the root, a bank, a folder or a sound.</summary>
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

    /// <summary>The name as a C# identifier.</summary>
    public string Name => UnsanitizedName.Replace(' ', '_');

    /// <summary>The names of all nodes from the bank down to this one, joined by dots.</summary>
    public string EnumName => Parent == null || Parent.IsRoot ? Name : $"{Parent.EnumName}.{Name}";

    private bool IsRoot => Parent == null;
}
