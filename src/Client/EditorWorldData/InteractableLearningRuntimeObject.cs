using System.Collections.Generic;

namespace Client.EditorWorldData.RuntimeObjects;

/// <summary>A learning object, such as an animal or a fruit, that says its word when it is tapped.</summary>
public sealed class InteractableLearningRuntimeObject : RuntimeObject
{
    /// <summary>The words from which the game chooses one each time it creates the objects of the area.</summary>
    public List<string>? Words { get; set; }

    /// <summary>Not used at present.</summary>
    public string? PlayerAnimation { get; set; }
}
