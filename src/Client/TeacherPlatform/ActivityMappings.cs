using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Client.TeacherPlatform;

/// <summary>Maps the activity ids of the former content system to its activities.</summary>
public static partial class ActivityMappings
{
    /// <summary>The activities by their former ids. Not used at present.</summary>
    public static readonly IReadOnlyDictionary<Guid, ContentSystemActivity> Mapping =
        Enum.GetValues<ContentSystemActivity>().ToDictionary(static activity => NameGuid.From($"activity/{activity}"));
}
