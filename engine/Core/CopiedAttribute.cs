using System;

namespace GameEngine;

/// <summary>
/// Marks a private field or a property without setter of an engine component as a setting: copies take it over, data anew and
/// references turned to the copy.
/// </summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class CopiedAttribute : Attribute;
