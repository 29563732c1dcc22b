using System;

namespace GameEngine;

/// <summary>Marks a private field or read-only property of an engine component as a setting that clones copy.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class CopiedAttribute : Attribute;
