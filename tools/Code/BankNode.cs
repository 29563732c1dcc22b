using System.Collections.Generic;

namespace WrenfoldTools.Code;

/// <summary>A bank, a folder in it, or a sound.</summary>
internal sealed class BankNode
{
    public BankNode(string unsanitizedName, BankNode? parent)
    {
        UnsanitizedName = unsanitizedName;
        Parent = parent;
        parent?.Children.Add(this);
    }

    public string UnsanitizedName { get; }

    public BankNode? Parent { get; }

    public List<BankNode> Children { get; } = [];

    /// <summary>As code writes it.</summary>
    public string Name => UnsanitizedName.Replace(' ', '_');

    /// <summary>The names from the bank on, with dots between.</summary>
    public string EnumName => Parent is not { Parent: not null } ? Name : $"{Parent.EnumName}.{Name}";
}
