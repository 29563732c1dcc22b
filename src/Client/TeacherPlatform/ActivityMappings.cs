using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Client.TeacherPlatform;

/// <summary>Maps the activity ids of the former content system to its activities.</summary>
public static partial class ActivityMappings
{
    public static readonly IReadOnlyDictionary<Guid, ContentSystemActivity> Mapping =
        Enum.GetValues<ContentSystemActivity>().ToDictionary(static activity => NameGuid.From($"activity/{activity}"));
}
