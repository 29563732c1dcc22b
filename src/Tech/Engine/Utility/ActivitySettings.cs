using System;

namespace Tech.Engine;

/// <summary>Marks tuning values of an activity for the editor tools. Not used at present.</summary>
[AttributeUsage(AttributeTargets.All)]
public sealed class ActivitySettings(Type activityType) : Attribute
{
    public Type ActivityType { get; } = activityType;
}
