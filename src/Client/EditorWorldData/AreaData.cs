using System;
using System.Collections.Generic;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;

namespace Client.Physicals.WorldData;

/// <summary>What the program knows about one area before it is loaded. The classes with the records are generated.</summary>
public abstract class AreaData
{
    /// <summary>Empty for an area without a scene.</summary>
    public string SceneName { get; set; } = "";

    /// <summary>The class of the area itself.</summary>
    public Type? ClassType { get; set; }

    public Dictionary<string, RuntimeObjectTrigger> TriggerMapping { get; } = [];

    public Dictionary<string, RuntimeObjectFMODEventInstance> FMODEventMapping { get; } = [];

    public List<InteractableLearningRuntimeObject> InteractiveObjects { get; } = [];

    public List<NewInteractiveRuntimeObject> NewInteractiveObjects { get; } = [];
}
