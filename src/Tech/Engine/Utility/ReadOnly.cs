using System;

namespace Tech.Engine.Attributes;

/// <summary>Marks a field that tools show but don't change.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class ReadOnly : Attribute;
