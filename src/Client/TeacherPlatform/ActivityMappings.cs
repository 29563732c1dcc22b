using System;
using System.Collections.Generic;
using System.Linq;
using GameEngine;

namespace Client.TeacherPlatform;

/// <summary>The activities of the former content system, whose names the activities' icons and pictures still have.</summary>
public static partial class ActivityMappings
{
    /// <summary>The activities by ids that are derived from their names, in place of the unknown former ids. Not used at present.</summary>
    public static readonly IReadOnlyDictionary<Guid, ContentSystemActivity> Mapping =
        Enum.GetValues<ContentSystemActivity>().ToDictionary(static activity => NameGuid.From($"activity/{activity}"));
}
