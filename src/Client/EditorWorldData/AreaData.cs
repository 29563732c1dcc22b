using System;
using System.Collections.Generic;
using Client.EditorWorldData;
using Client.EditorWorldData.RuntimeObjects;

namespace Client.Physicals.WorldData;

/// <summary>The placement records of an area, which are available before the area is loaded. The subclasses are generated.</summary>
public abstract class AreaData
{
    /// <summary>The name of the area's scene; empty for an area without one.</summary>
    public string SceneName { get; set; } = "";

    /// <summary>The class that implements the area.</summary>
    public Type? ClassType { get; set; }

    public Dictionary<string, RuntimeObjectTrigger> TriggerMapping { get; } = [];

    public Dictionary<string, RuntimeObjectFMODEventInstance> FMODEventMapping { get; } = [];

    public List<InteractableLearningRuntimeObject> InteractiveObjects { get; } = [];

    public List<NewInteractiveRuntimeObject> NewInteractiveObjects { get; } = [];
}
