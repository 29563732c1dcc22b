using System;
using System.Collections.Generic;
using Client.EditorWorldData.RuntimeObjects;

namespace Client.EditorWorldData;

/// <summary>Places a learning object, such as an animal or a fruit, that says its word when it is tapped.</summary>
public sealed class InteractableLearningEditorObject : EditorObject
{
    private const string TemplateFolder = "World/Physicals/Environment/Interactables/Prefabs/";

    /// <summary>The words from which the game chooses one each time it creates the objects of the area.</summary>
    public List<string> Words { get; set; } = [];

    public override Type GetRuntimeType() => typeof(InteractableLearningRuntimeObject);

    public override void PostLoad()
    {
        base.PostLoad();
        if (Words.Count > 0)
            CustomPreviewPrefabName = TemplateFolder + Words[0];
    }
}
