using System;

namespace GameEngine;

/// <summary>
/// Marks a property of an engine component that is no setting of its own but a view on others, or a state of the moment: copies
/// leave it alone. Authors can still fill it.
/// </summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class NotCopiedAttribute : Attribute;
