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

    /// <summary>The triggers, such as doorways, by name.</summary>
    public Dictionary<string, RuntimeObjectTrigger> TriggerMapping { get; } = [];

    /// <summary>The sound emitters by name.</summary>
    public Dictionary<string, RuntimeObjectFMODEventInstance> FMODEventMapping { get; } = [];

    /// <summary>The learning objects, such as animals and fruit, which say their words.</summary>
    public List<InteractableLearningRuntimeObject> InteractiveObjects { get; } = [];

    /// <summary>The interactive props, such as a slide or a guitar.</summary>
    public List<NewInteractiveRuntimeObject> NewInteractiveObjects { get; } = [];
}
