using System.Collections.Generic;

namespace Client.EditorWorldData.RuntimeObjects;

/// <summary>An animal or fruit that says its word when it is tapped.</summary>
public sealed class InteractableLearningRuntimeObject : RuntimeObject
{
    /// <summary>One of them is chosen each time the area is filled.</summary>
    public List<string>? Words { get; set; }

    public string? PlayerAnimation { get; set; }
}
