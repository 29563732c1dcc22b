using System;

namespace Tech.Engine;

/// <summary>Marks a field that is tuned while the program runs.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class EditorField : Attribute;
