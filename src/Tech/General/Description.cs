using System;

namespace Tech.General;

/// <summary>Gives a member of an enumeration a text to show.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class Description(string text) : Attribute
{
    public string Text { get; set; } = text;
}
