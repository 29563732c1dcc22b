using System;
using Client.Activities;
using Client.Learning;

namespace Client.Entities.ActivityLauncher;

/// <summary>Describes one kind of activity.</summary>
public abstract class ActivityConfiguration
{
    public abstract EngineActivityType Type { get; }

    /// <summary>The class of data that the activity wants, exactly.</summary>
    public virtual Type ActivityDataType => typeof(ActivityData);

    /// <summary>Null if the activity is the same everywhere.</summary>
    public virtual ActivityVariationExecutor? CreateActivityVariationExecutor() => null;
}
