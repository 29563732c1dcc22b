using System;

namespace Tech.General;

/// <summary>The display text of an enumeration value. Not used at present.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class Description(string text) : Attribute
{
    public string Text { get; set; } = text;
}
