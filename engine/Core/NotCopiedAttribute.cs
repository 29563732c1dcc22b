using System;

namespace GameEngine;

/// <summary>Marks an engine component's property as derived or temporary, so that clones do not copy it. Templates can still set it.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;
