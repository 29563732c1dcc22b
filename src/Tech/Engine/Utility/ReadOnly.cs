using System;

namespace Tech.Engine.Attributes;

/// <summary>Marks a field that editor tools show but do not change. Nothing reads it at present.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ReadOnly : Attribute;
