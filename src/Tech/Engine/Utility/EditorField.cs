using System;

namespace Tech.Engine;

/// <summary>Marks a tuning value for editor tools. Nothing reads it at present.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class EditorField : Attribute;
