using System;

namespace Client.EditorWorldData;

/// <summary>Keeps a property out of the generated code unless <see cref="EditorObject.ShouldSerialize"/> accepts the condition.</summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SerializeCondition(object condition) : Attribute
{
    public readonly object Condition = condition;
}
